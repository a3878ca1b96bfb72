// Settings of the program that are not the player's.

import { PlainModule } from '../modules/BaseModule';

export class AppConfig extends PlainModule {
  /** The page of advertisements that follows a result. */
  readonly site04 = 'site04';
}
