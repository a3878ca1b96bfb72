// Base classes of the hub's modules.

import { Component } from '../../../engine';

/** For modules that are components of scene nodes. */
export class BaseModule extends Component {}

/** For modules that are plain objects. This type hides everything that needs a node, such as timers. */
export const PlainModule: new () => object = BaseModule;
