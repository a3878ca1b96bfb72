// Settings of the program that are not the player's.

import { BaseModule } from '../modules/BaseModule';

export class AppConfig extends BaseModule {
  /** The page of advertisements that follows a result. */
  readonly site04 = 'site04';
}
