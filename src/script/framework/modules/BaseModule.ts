// Bases of the hub's modules.

import { Component } from '../../../engine';

/** Of those that sit on nodes of the scene. */
export class BaseModule extends Component {}

/** Of those that are plain objects. They have no node, so nothing that needs one, like a timer, can be called on them. */
export const PlainModule: new () => object = BaseModule;
