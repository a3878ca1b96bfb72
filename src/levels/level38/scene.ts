// The bar with its taps, the order, and the things that stand about.

import { Mask, Node, Sprite, type SpriteProps } from '../../engine';
import { levelBundle, levelParts, levelRoot, strays } from '../../gameform/script/level/scene';
import { catBehind } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { HATCH, PRINTER, STEPS, stepAt, TAPS } from './places';
import { levelMap38 } from './rules';
import sounds from './sounds';

/** What is in a vessel shows from the bottom up. */
const liquid = (name: '葡萄茶底' | '红茶茶底' | '牛奶底' | '奶茶' | '杯子奶茶', props: SpriteProps) =>
  new Sprite(name, pic(name), { mode: 'filled', fillFrom: 'bottom', fill: 0, active: false, ...props });

const tick = (name: string, x: number, y: number, scale = 1) =>
  new Node(name, { x, y, active: false }).add(new Sprite('勾', pic('勾'), { scale }));

/** Each dose has its own tick. */
const line = (name: '少糖' | '半糖' | '少冰' | '正常冰', y: number, ...doses: number[]) =>
  new Sprite(name, pic(name), { y }).add(...doses.map((x) => tick('勾', x, -12, 0.8)));

function level38() {
  const { things, places, shapes } = strays(
    {
      牛奶: { from: [-592, -250, 6], to: [150, -37] },
      黄色茶冻: { from: [-462, -286], to: [476, -80] },
      茶杯2: { from: [-336, -250, -5], to: [-36, -36] },
      奶油: { from: [-196, -248, 10], to: [234, -33] },
      制冰机: { from: [-38, -252], to: [590, -32] },
      碧根果: { from: [118, -286], to: [312, -80] },
      雪克杯: { from: [252, -246, 6], to: [-166, -32] },
      红色茶冻: { from: [388, -286], to: [394, -80] },
      葡萄糖: { from: [514, -246, -7], to: [64, -27] },
    },
    pic,
  );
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
    liquid('杯子奶茶', { y: -8 }),
    new Sprite('奶油成品', pic('奶油成品'), { y: 46, anchorY: 0, active: false }),
    new Sprite('naiyouAndBi', pic('果'), { x: 2, y: 106, active: false }),
    new Sprite('光', pic('杯光2')),
  );
  thing('葡萄糖').add(new Sprite('挤压盖', pic('挤压盖'), { x: -15, y: 61, zIndex: -1 }));
  thing('制冰机').add(new Sprite('份', pic('冰'), { active: false }));
  thing('碧根果').add(new Sprite('份', pic('果'), { active: false }));
  for (const name of ['碧根果', '红色茶冻', '黄色茶冻']) thing(name).add(new Sprite('盖', pic('盖子'), { y: 24 }));

  const order = new Sprite('小票', pic('小票'), { y: -pic('小票').height / 2 }).add(
    line('少糖', 13, 34),
    line('半糖', 13, 14, 52),
    line('少冰', -47, 34),
    line('正常冰', -47, 24, 58),
  );
  const paper = new Mask('纸', { ...PRINTER, width: 200, height: 460 }).add(order);
  paper.anchorY = 1;

  const [guest, ...paws] = catBehind(0, 0, 0.42);
  const sill = { x: HATCH.x, y: HATCH.y - HATCH.height / 2 };
  const board = new Node('配方').add(
    ...STEPS.map((step, i) => {
      const { x, y } = stepAt(i);
      return tick(step, x + 24, y - 22);
    }),
  );
  const parts = levelParts(pic('room'), {
    scenery: [
      new Mask('窗', HATCH).add(new Node('客人', { y: -HATCH.height / 2 }).add(guest)),
      new Sprite('窗台', pic('窗台'), { ...sill, y: sill.y - 8 }),
      new Node('爪', sill).add(...paws),
      board,
    ],
    shapes,
    behind: [
      ...Object.entries(TAPS).map(([name, x]) => new Node(name, { x, y: -44, width: 116, height: 230 })),
      paper,
      new Sprite('打印机', pic('打印机'), { ...PRINTER, y: PRINTER.y + 8 }),
    ],
    places,
    things,
  });
  return levelRoot(38, parts).with(levelMap38, { ...parts, order, board, guest: guest as levelMap38['guest'] });
}

export default levelBundle(38, { map: level38, sheet, hint, sounds });
