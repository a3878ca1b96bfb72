// The porch with the fan, the crate in which parts are cleaned, and a cat that has melted in the heat.

import { tipOf } from '../../art/tools/tips';
import {
  by,
  type Effect,
  forever,
  inTurn,
  Node,
  Particles,
  type Picture,
  type Point,
  run,
  type Size,
  Sprite,
  set,
  sineIn,
  sineInOut,
  to,
  wait,
} from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { tool } from '../../gameform/script/bench/scene';
import { loosePlug, plugHolder, wallSocket } from '../../gameform/script/item/plugHolder';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import { catFigure } from '../../resources/cat/figure';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BODY, BUTTONS, CABLE, CAGE, CAT, CHIME, CRATE, FAN, HEAD, HEAT, MELON, SCREWS } from './places';
import { Plug } from './plug';
import { levelMap59 } from './rules';
import sounds from './sounds';

type Spot = Point & { size: number };
/** Creates a layer that shows the same picture at each of the `spots`, in the size of the spot. */
const layer = (name: string, picture: Picture, place: Point & Size, spots: Spot[], color = 0xffffff) =>
  scratchLayer(
    new Node(name, place),
    true,
    ...spots.map(({ x, y, size }) => new Sprite('画', picture, { x, y, width: size, height: size, color })),
  );

const RUSTY_FOAM = 0xffe0b0;
const layersFor = (place: Point & Size, spots: Spot[], rust: Picture, grease?: Picture) => [
  ...(grease ? [layer('油', grease, place, spots)] : []),
  layer('锈', rust, place, spots),
  layer('除锈沫', pic('泡沫'), place, spots, RUSTY_FOAM),
  ...(grease ? [layer('清洁沫', pic('泡沫'), place, spots)] : []),
];

// ---- the fan

const dirty = (name: '外壳' | '内壳' | '扇叶', soil: Picture) =>
  new Sprite(name, pic(name), HEAD).add(new Sprite('脏', soil, { opacity: 220 }));

function fan(buttons: Sprite[]) {
  const place = { x: 0, y: BODY.y, width: 300, height: 620 };
  const spots = [
    { x: HEAD.x, y: HEAD.y - BODY.y, size: 220 },
    { x: -100, y: -256, size: 90 },
    { x: 96, y: -256, size: 90 },
    { x: 0, y: -70, size: 34 },
    { x: 0, y: -128, size: 34 },
  ];
  return new Node('电风扇', { ...FAN, width: 430, height: 640 }).add(
    new Sprite('机身', pic('机身'), BODY),
    ...buttons,
    ...layersFor(place, spots, pic('锈'), pic('油')),
    dirty('内壳', pic('内壳锈')),
    dirty('扇叶', pic('扇叶锈')).add(new Sprite('整瓜', pic('整瓜'), { active: false })),
    dirty('外壳', pic('外壳灰')),
    ...SCREWS.map((at) => new Sprite('螺丝', pic('螺丝'), at)),
  );
}

const keys = () =>
  BUTTONS.map((at, speed) => {
    const button = new Sprite('按钮', pic('键暗'), at).add(
      new Sprite('挡', pic(`挡${speed as 0 | 1 | 2 | 3}`), { y: 6 }),
    );
    button.reach = () => 12;
    return button;
  });

// ---- the crate

/** Creates the page on which a part is cleaned. The part stands in the crate, behind its front board. */
const page = (name: '外壳' | '内壳' | '扇叶', { dust, grease }: { dust?: Picture; grease?: Picture } = {}) => {
  const size = name === '扇叶' ? 356 : CAGE;
  const at = { x: 0, y: CRATE.y + CRATE.height / 2 - 34 + size / 2 };
  const place = { ...at, width: size, height: size };
  const spots = [{ x: 0, y: 0, size }];
  return new Node(`${name}页`, { x: FAN.x }).add(
    new Sprite(name, pic(name), place),
    ...layersFor(place, spots, pic(`${name}锈`), grease),
    ...(dust ? [layer('灰', dust, place, spots)] : []),
    new Sprite('箱', pic('箱'), { y: CRATE.y }),
  );
};

// ---- the porch

/** The wind from the fan, with petals in it. */
const WIND: Effect = {
  pictures: [shared('streak'), pic('花瓣'), shared('puff'), pic('花瓣'), shared('streak')],
  rate: 64,
  life: [0.6, 1.1],
  area: [200, 200],
  direction: [0, 360],
  speed: [420, 900],
  size: [[0.35, 0.8], 2.6],
  fade: [0, 1, 0.2],
  turn: [0, 360],
  spin: [-200, 200],
};

function meltedCat() {
  const sweat = new Sprite('汗', pic('汗'), { x: CAT.x + 96, y: CAT.y + 150 });
  run(
    sweat,
    forever(inTurn(set({ opacity: 255, y: CAT.y + 150 }), to(0.9, { y: CAT.y + 84, opacity: 0 }, sineIn), wait(0.5))),
  );
  const cat = catFigure('猫', 'home', { ...CAT, scaleX: 0.94, scaleY: 0.34 });
  cat.play('sleep', 0);
  run(
    cat,
    forever(
      inTurn(to(1.4, { scaleX: 0.98, scaleY: 0.31 }, sineInOut), to(1.4, { scaleX: 0.94, scaleY: 0.34 }, sineInOut)),
    ),
  );
  return { cat, sweat };
}

function level59() {
  const buttons = keys();
  const machine = fan(buttons);
  const roleNode = new Node('role').add(
    machine,
    page('外壳', { dust: pic('外壳灰') }),
    page('扇叶', { grease: pic('扇叶油') }),
    page('内壳'),
  );
  const plugNode = plugHolder(
    loosePlug(CABLE.rest).with(Plug),
    { ...CABLE, plugged: pic('线1'), resting: pic('线2') },
    wallSocket(CABLE.socket),
  );

  const slip = new Sprite('纸条', pic('纸条'), { y: -68, anchorY: 1 });
  const chime = new Sprite('风铃', pic('风铃'), { ...CHIME, anchorY: 1 }).add(slip.set({ y: -118 }));
  run(slip, forever(inTurn(by(2, { angle: 3 }, sineInOut), by(2, { angle: -3 }, sineInOut))));
  const mercury = new Sprite('水银', pic('水银'), { y: -50, anchorY: 0 });
  const thermometer = new Sprite('温度计', pic('温度计'), HEAT).add(mercury);

  const { cat, sweat } = meltedCat();
  const wind = new Particles('风', WIND, { x: FAN.x + HEAD.x, y: HEAD.y, active: false });
  const melon = new Sprite('西瓜', pic('西瓜'), { ...MELON, active: false });
  const hang = (
    name: Parameters<typeof pic>[0],
    x: number,
    y: number,
    tip: Point,
    size: readonly [number, number] = [60, 60],
  ) => tool(name, pic(name), x, y, [tip.x, tip.y, ...size]);
  const things = [
    new Sprite('盘', pic('盘'), { x: 450, y: -50 }),
    hang('鸡毛掸子', 510, 86, tipOf('featherDuster'), [90, 70]),
    hang('除锈剂', 390, 86, tipOf('foamCan')),
    hang('清洁剂', 510, -106, tipOf('spray')),
    hang('钢丝球', 390, -66, { x: 0, y: 0 }, [80, 70]),
    hang('毛巾', 390, -190, { x: 0, y: 0 }, [90, 60]),
  ];
  const parts = levelParts(pic('room'), {
    behind: [chime, thermometer, plugNode, roleNode],
    things,
    front: [cat, sweat, melon, wind],
  });
  const own = { roleNode, machine, plugNode, keys: buttons, cat, sweat, mercury, wind, melon, hung: [chime, slip] };
  return levelRoot(59, parts).with(levelMap59, { ...parts, ...own });
}

export default levelBundle(59, { map: level59, sheet, hint, sounds });
