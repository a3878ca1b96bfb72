// The bar with its taps, the order, and the things to put away.

import { Animated, by, forever, inTurn, Mask, Node, Sprite, type SpriteProps, to, WHITE, wait } from '../../engine';
import { Reading } from '../../gameform/script/item/reading';
import { levelBundle, levelParts, levelRoot, strays } from '../../gameform/script/level/scene';
import { catBehind } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BACK, FAR, HERO, MAT, ORDER, RECIPE, SHELF, SILL, STEPS, stepAt, TAPS, WINDOW } from './places';
import { levelMap38 } from './rules';
import sounds from './sounds';

/** A drink in a vessel, visible from the bottom up to its `fill`. */
const liquid = (name: '葡萄茶底' | '红茶茶底' | '牛奶底' | '奶茶' | '杯子奶茶', props: SpriteProps) =>
  new Sprite(name, pic(name), { mode: 'filled', fillFrom: 'bottom', fill: 0, active: false, ...props });

const tick = (name: string, x: number, y: number, scale = 1) =>
  new Node(name, { x, y, active: false }).add(new Sprite('勾', pic('勾'), { scale }));

/** A line of the order, with a tick for each dose. */
const line = (name: '少糖' | '半糖' | '少冰' | '正常冰', y: number, ...doses: number[]) =>
  new Sprite(name, pic(name), { y }).add(...doses.map((x) => tick('勾', x, -12, 0.8)));

/** The order. A large copy is printed first, and a smaller one stays on the wall. */
const slip = (name: string) =>
  new Sprite(name, pic('小票')).add(
    line('少糖', 13, 34),
    line('半糖', 13, 14, 52),
    line('少冰', -47, 34),
    line('正常冰', -47, 24, 58),
  );

const BLINKS = forever(
  inTurn(
    wait(1.1),
    to(0.08, { scaleY: 0.1 }),
    to(0.08, { scaleY: 1 }),
    by(0.3, { x: -52 }),
    wait(0.5),
    by(0.3, { x: 52 }),
  ),
);

/** Covers the shop until it opens, so that nothing can be touched. */
const closed = () =>
  new Node('frontLayer', { width: 1800, height: 1000, zIndex: 60 }).add(
    new Sprite('bg', WHITE, { width: 3600, height: 1000, color: 0x5a2a24 }),
    new Sprite('眼', pic('眼'), { x: 330, y: -92 }).with(Animated, { actions: [BLINKS] }),
    new Sprite('top', pic('帘'), { y: 234, mode: 'wide' }).add(
      new Sprite('来单', pic('来单'), { x: -350, y: -60, angle: 4 }),
    ),
    new Mask('纸', { y: -18, anchorY: 0, width: 400, height: 520 }).add(slip('xiaopiao').set({ y: -150, scale: 1.36 })),
    new Sprite('bottom', pic('板'), { y: -372, mode: 'wide' }).add(new Sprite('打印机', pic('打印机'), { y: 296 })),
  );

function level38() {
  const on = (name: Parameters<typeof pic>[0], floor = BACK) => floor + pic(name).height / 2;
  const { things, places, shapes } = strays(
    {
      牛奶: { from: [-492, -238, 6], to: [336, on('牛奶')] },
      奶油: { from: [-392, -232, -8], to: [416, on('奶油')] },
      雪克杯: { from: [-270, -230, 5], to: [-MAT.apart, MAT.y + HERO * 80] },
      黄色茶冻: { from: [-150, -282], to: [462, on('黄色茶冻', SHELF.y)] },
      碧根果: { from: [-50, -280], to: [282, on('碧根果', SHELF.y)] },
      奶油有盖: { from: [50, -270], to: [552, on('奶油有盖', SHELF.y)] },
      红色茶冻: { from: [150, -282], to: [372, on('红色茶冻', SHELF.y)] },
      茶杯2: { from: [262, -234, -5], to: [MAT.apart, MAT.y + HERO * 76] },
      葡萄糖: { from: [374, -226, -7], to: [246, on('葡萄糖')] },
      制冰机: { from: [500, -226], to: [538, on('制冰机')] },
    },
    pic,
  );
  // The shaker and the cup are enlarged in their places, because the player works with them there.
  for (const name of ['雪克杯', '茶杯2']) shapes[places.findIndex((place) => place.name === name)]!.scale = HERO;
  const thing = (name: string) => things.find((one) => one.name === name)!;
  thing('雪克杯').add(
    liquid('牛奶底', { y: -9 }),
    liquid('红茶茶底', { y: -9 }),
    liquid('葡萄茶底', { y: -9 }),
    liquid('奶茶', { y: -9 }),
    new Sprite('冰块底', pic('冰块底'), { x: -2, y: -42, active: false }),
    new Sprite('冰块底1', pic('冰块底'), { x: 2, y: -20, scaleX: -1, active: false }),
    new Sprite('光', pic('杯光')),
    new Sprite('盖', pic('杯盖'), { y: 82 }),
  );
  thing('茶杯2').add(
    new Sprite('吸管', pic('吸管'), { x: 22, y: 96, angle: -12, active: false }),
    liquid('杯子奶茶', { y: -8 }),
    new Sprite('冰块底', pic('冰块底'), { x: -2, y: -50, scale: 0.9, active: false }),
    new Sprite('冰块底1', pic('冰块底'), { x: 2, y: -50, scaleX: -0.9, scaleY: 0.9, active: false }),
    new Sprite('奶油成品', pic('奶油成品'), { y: 46, anchorY: 0, active: false }),
    new Sprite('naiyouAndBi', pic('果'), { x: 2, y: 106, active: false }),
    new Sprite('光', pic('杯光2')),
  );
  thing('葡萄糖').add(new Sprite('挤压盖', pic('挤压盖'), { x: -15, y: 61, zIndex: -1 }));
  thing('制冰机').add(new Sprite('份', pic('冰'), { active: false }));
  thing('碧根果').add(new Sprite('份', pic('果'), { active: false }));
  for (const name of ['碧根果', '红色茶冻', '黄色茶冻']) thing(name).add(new Sprite('盖', pic('盖子'), { y: 24 }));

  const order = slip('小票').set(ORDER);
  order.add(new Sprite('钉子', pic('钉子'), { y: 110 }));
  const button = new Sprite('btnPeiFang', pic('配方'), RECIPE).add(
    new Sprite('钉子', pic('钉子'), { y: 52, scale: 0.7 }),
  );
  const recipe = new Sprite('配方2', pic('配方2'), { ...RECIPE, scale: 0.2, active: false }).add(
    ...STEPS.map((step, i) => {
      const { x, y } = stepAt(i);
      return tick(step, x + 26, y - 24);
    }),
  );
  const front = closed();

  const [guest, ...paws] = catBehind(0, 0, 0.52);
  const sill = { x: WINDOW.x, y: SILL };
  const bubble = new Sprite('好喝', pic('好喝'), { x: 212, y: 196, active: false });
  const parts = levelParts(pic('room'), {
    scenery: [
      new Mask('窗', { ...WINDOW, width: 2 * WINDOW.r, height: 2 * WINDOW.r, shape: 'ellipse' }).add(
        new Node('客人', { y: SILL - WINDOW.y }).add(guest!),
      ),
      new Sprite('窗台', pic('窗台'), { ...sill, y: sill.y - 8 }),
      new Node('爪', sill).add(...paws),
    ],
    shapes,
    behind: [
      ...Object.entries(TAPS).map(([name, x]) =>
        // The area reaches from the drip tray up to the tank, because the player may bring the shaker to either.
        new Node(name, { x, y: BACK + FAR * 80, width: 116, height: 375, anchorY: 1 / 3 }).add(
          new Node('罐', { y: 196, width: 90, height: 110 }),
        ),
      ),
      order,
      button,
      recipe,
    ],
    places,
    things,
    front: [bubble, front],
  });
  return levelRoot(38, parts)
    .with(levelMap38, {
      ...parts,
      order,
      recipe,
      button,
      front,
      bubble,
      guest: guest as levelMap38['guest'],
    })
    .with(Reading);
}

export default levelBundle(38, { map: level38, sheet, hint, sounds });
