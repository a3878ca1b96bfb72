// Reports every touch on the event bus, whatever node receives it.

import {
  Component,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  type TouchType,
  world,
} from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../utils/FrameworkEvent';

declare module '../../../host/bus' {
  interface Payloads {
    TOUCH_DOWN: Touch;
    TOUCH_MOVE: Touch;
    TOUCH_UP: Touch;
  }
}

const EVENTS: Record<TouchType, 'TOUCH_DOWN' | 'TOUCH_MOVE' | 'TOUCH_UP'> = {
  [TOUCH_START]: FrameworkEvent.TOUCH_DOWN,
  [TOUCH_MOVE]: FrameworkEvent.TOUCH_MOVE,
  [TOUCH_END]: FrameworkEvent.TOUCH_UP,
  [TOUCH_CANCEL]: FrameworkEvent.TOUCH_UP,
};

export class TouchManager extends Component {
  override onLoad() {
    world.fingers.onTouch = (type, touch) => bus.sendEventImmediately(EVENTS[type], touch);
  }
}
