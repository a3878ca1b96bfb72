// The faint shapes that show where items belong. They are part of the room. A shape is hidden when its place is filled,
// and as long as its item still waits for something else.

import { Component, type Node, run, stop, to } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import type { levelItem } from '../item/levelItem';

declare module '../../../engine/node' {
  interface NodeState {
    /** The place to which the shape belongs. */
    place?: Node;
    /** Whether to show the shape even while its item waits for others, for example behind a closed glass door. */
    isEarly?: boolean;
    /** Hide the shape until these places are filled. */
    after?: Node[];
  }
}

const isAwaited = (place: Node, things: levelItem[], isEarly = false) =>
  !place.state.lock &&
  things.some(
    (thing) => thing.data.targetNodeArr?.includes(place) && !thing.isPutOver && (isEarly || !thing.firstMissing()),
  );

/** Shows the shapes of places that wait for an item, and hides the others. The node's children are the shapes. */
export class Outlines extends Component {
  override onEnable() {
    this.shown.clear();
    for (const shape of this.node.children) if (shape.state.place) shape.opacity = 0;
    this.schedule(this.look, 0.1);
  }

  private readonly look = () => {
    const things = Lite.myGame.map!.things.flatMap(({ state }) => state.tss ?? []);
    for (const shape of this.node.children) {
      const { place, after = [], isEarly } = shape.state;
      if (place) this.show(shape, isAwaited(place, things, isEarly) && after.every(({ state }) => state.lock));
    }
  };

  private readonly shown = new Set<Node>();

  private show(shape: Node, isShown: boolean) {
    if (this.shown.has(shape) === isShown) return;
    if (isShown) this.shown.add(shape);
    else this.shown.delete(shape);
    stop(shape);
    run(shape, to(isShown ? 0.3 : 0.1, { opacity: isShown ? 255 : 0 }));
  }
}
