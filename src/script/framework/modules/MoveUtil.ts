// The hub's place for moves that belong to no node; it is told of every frame.

export class MoveUtil {
  onUpdate(_dt: number) {}
}
