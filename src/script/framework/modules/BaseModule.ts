// Base of the hub's modules. Some sit on nodes of the scene, some are plain objects.

import { Component } from '../../../engine';

export class BaseModule extends Component {}
