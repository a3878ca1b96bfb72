// The hub's place for requests to servers of the game's own.

import { PlainModule } from './BaseModule';

export class HttpRequest extends PlainModule {}
