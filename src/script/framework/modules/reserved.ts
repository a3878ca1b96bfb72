// What the hub holds ready for games to come. This one asks for none of it.

import { PlainModule } from './BaseModule';

/** Settings of the program that are not the player's. */
export class AppConfig extends PlainModule {
  /** The page of advertisements that follows a result. */
  readonly site04 = 'site04';
}

/** For requests to servers of the game's own. */
export class HttpRequest extends PlainModule {}

/** For moves that belong to no node; it is told of every frame. */
export class MoveUtil {
  onUpdate(_dt: number) {}
}
