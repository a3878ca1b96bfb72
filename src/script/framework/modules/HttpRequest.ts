// The hub's place for requests to servers of the game's own.

import { BaseModule } from './BaseModule';

export class HttpRequest extends BaseModule {}
