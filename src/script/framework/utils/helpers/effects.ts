// Opening and closing animations of forms.

import { call, type Node, run, set, to } from '../../../../engine';

export function popOpenAnim(node: Node) {
  run(node, set({ scale: 0.5 }), to(0.2, { scale: 1.1 }), to(0.1, { scale: 1 }));
}

/**
 * The steps run in order, so the promise resolves only after the node has grown briefly and then
 * shrunk to scale 0.
 */
export function popCloseAnim(node: Node): Promise<void> {
  return new Promise((done) => {
    run(
      node,
      to(0.1, { scale: 1.1 }),
      to(0.15, { scale: 0 }),
      call(() => {
        done();
      }),
    );
  });
}
