// Takes a photo of the level: a flash, then the print flies towards the lower right corner.

import {
  call,
  DESIGN,
  type Node,
  type Picture,
  photograph,
  run,
  Sprite,
  TOUCH_START,
  to,
  together,
  WHITE,
} from '../../engine';
import type { levelMap } from './level/levelMap';

/** Prints are shown small, so fewer pixels are enough. */
const DENSITY = 0.8;

/** Photographs the room and everything in it, without buttons and windows. */
export function photographLevel({ bg, view }: levelMap): Picture {
  const { x, y } = view.toWorld();
  const { scaleX: scale } = view;
  const [w, h] = [(DESIGN.width / 2) * scale, (DESIGN.height / 2) * scale];
  return photograph([bg, view], { left: x - w, right: x + w, bottom: y - h, top: y + h }, DENSITY / scale);
}

/** Shows the flash and the print on top of everything in `over`. The print stays until it is touched. */
export function showPrint(photo: Picture, over: Node): Node {
  const { width, height } = photo;
  const flash = new Sprite('闪光', WHITE, { width: 3 * width, height: 3 * height, zIndex: 2 });
  const print = new Sprite('照片', photo, { zIndex: 1 });
  print.on(TOUCH_START, () => print.destroy());
  over.add(print, flash);
  run(
    flash,
    to(0.1, { opacity: 0 }),
    call(() => flash.destroy()),
  );
  run(print, together(to(1, { scale: 0.3 }), to(1, { x: width / 3, y: -height / 4 })));
  return print;
}
