// Settings of the program that are not the player's.

import { BaseModule } from '../modules/BaseModule';

export class AppConfig extends BaseModule {}
