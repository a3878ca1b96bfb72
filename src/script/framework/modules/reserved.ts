// Modules of the hub that are reserved for future games. This game does not use them.

import { PlainModule } from './BaseModule';

/** Settings that players cannot change. */
export class AppConfig extends PlainModule {
  /** The page of advertisements after a result. */
  readonly site04 = 'site04';
}

/** For requests to the game's own servers. */
export class HttpRequest extends PlainModule {}

/** For movements that belong to no node. `onUpdate` is called once per frame. */
export class MoveUtil {
  onUpdate(_dt: number) {}
}
