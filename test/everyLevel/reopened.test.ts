// Hiding and showing a node never starts its movements a second time.

import { expect, test } from 'vitest';
import type { Node } from '../../src/engine';
import { pass } from '../../src/play/grip';
import { Lite } from '../../src/script/framework/Lite';
import { enter, levels } from '../support/levels';

const allIn = (node: Node): Node[] => [node, ...node.children.flatMap(allIn)];

test.each(levels)('no movement starts twice when a node is hidden and shown in level %i', async (level) => {
  await enter(level, 1);
  pass(3);
  const doubled = new Set<string>();
  for (const node of allIn(Lite.myGame.map!.node)) {
    // The list was made before the loop, so an earlier toggle may have changed this node. Hidden
    // nodes are skipped because the toggle would leave them shown.
    if (!node.isValid || !node.active) continue;
    // Counts the whole subtree, since toggling a node can also affect its descendants.
    const before = new Map(allIn(node).map((one) => [one, one.tasks.length]));
    node.active = false;
    node.active = true;
    // Only a rise counts: 2 tasks becoming 3 is reported, 2 becoming 1 is not.
    for (const [one, tasks] of before) if (one.tasks.length > tasks) doubled.add(one.path);
  }
  expect([...doubled], 'nodes whose movements have started twice').toEqual([]);
});
