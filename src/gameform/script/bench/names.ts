// Checks the names of layers, things and tools in the rules of a level, and reports misspelt ones.

import { log, type Node } from '../../../engine';
import type { levelStepMap } from './levelStepMap';
import { goalOf, layersOf, type Step, worksOf } from './steps';

/** Returns all names in a step that must be children of the current part. */
function namedBy(step: Step): string[] {
  const { hides = [], fades = [], shows = [] } = step;
  return [
    ...hides,
    ...fades,
    ...shows,
    ...worksOf(step).flatMap((work) => {
      const { on, along = [], hides = [], fades = [], shows = [], foam, sweeps, floods, taps, uses } = work;
      const own = [
        work.things === undefined ? on : undefined,
        typeof foam === 'string' ? foam : foam?.[0],
        sweeps,
        floods,
        taps,
        uses,
        goalOf(work)?.name,
      ].filter((name) => name !== undefined);
      return [...layersOf(work), ...along, ...hides, ...fades, ...shows, ...own];
    }),
  ];
}

export function checkNames(map: levelStepMap) {
  const { roleNode, showItemNode, boxNode, tools, brushes } = map;
  if (!roleNode)
    throw new Error(`${map.node.name}: the scene must hand over "roleNode", the node that the player works on`);
  const wrong = (name: string, where: string) => log.error(`${map.node.name}: there is no "${name}" ${where}`);
  const onTray = new Set([...showItemNode.children, ...(boxNode?.children ?? [])].map(({ name }) => name));
  const parts = new Set<Node>([roleNode]);
  const layers = new Set<string>();
  for (const steps of map.allTracks) {
    let part = roleNode;
    for (const step of steps) {
      if (step.part) part = roleNode.child(step.part) ?? wrong(step.part, 'among the parts') ?? part;
      parts.add(part);
      for (const name of new Set(namedBy(step))) if (!part.child(name)) wrong(name, `on "${part.name}"`);
      for (const name of step.tray ?? []) if (!onTray.has(name)) wrong(name, 'that could lie on the tray');
      for (const work of worksOf(step)) {
        for (const name of [...layersOf(work), ...(work.along ?? [])]) {
          layers.add(name);
          if (!brushes[name] && !map.brush) wrong(name, 'in `brushes`, and no `brush` for all layers');
        }
        if (work.into && !part.child(work.into) && !map.view.find(work.into))
          wrong(work.into, 'on the part or in the scene, for `into`');
        if (work.tool && !tools[work.tool]) wrong(work.tool, 'among the tools');
      }
    }
  }
  const isOnParts = (name: string) => [...parts].some((part) => part.child(name));
  for (const [tool, { hurts = [] }] of Object.entries(tools)) {
    if (!onTray.has(tool)) continue;
    for (const name of hurts) if (!isOnParts(name)) wrong(name, `on any part, for \`hurts\` of "${tool}"`);
  }
  for (const [layer, covers] of Object.entries(map.covered))
    for (const name of [layer, ...covers]) if (!isOnParts(name)) wrong(name, 'on any part, for `covered`');
  for (const name of Object.keys(brushes))
    if (!layers.has(name)) wrong(name, 'among the wiped and painted layers, for `brushes`');
}
