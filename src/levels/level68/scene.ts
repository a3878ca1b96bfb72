// The living-room floor with the vacuum cleaner, a towel for its parts, and the carpet on which it is tested.

import { by, type Effect, forever, inTurn, Node, Particles, type Picture, run, Sprite, sineInOut } from '../../engine';
import { pic as shared } from '../../gameform/pictures';
import { type Box, layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { scratchLayer } from '../../gameform/script/scratch/Scratch_ticket';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { BUTTONS, CARPET, CLEANER, FACE, INNER, PARTS, TUBE } from './places';
import { levelMap68 } from './rules';
import sounds from './sounds';

// ---- the cleaner

/** The clogged machine coughs dust. */
const COUGH: Effect = {
  pictures: [shared('puff')],
  rate: 1.6,
  life: [1.2, 1.8],
  area: [40, 40],
  direction: [60, 120],
  speed: [30, 70],
  size: [[0.4, 0.7], 2],
  fade: [0, 0.6, 0],
  tints: [0xcbb9a4, 0xb5a28e],
};

/** A part inside another part, with the dirt on it. */
const inner = (name: keyof typeof INNER, dirt: Picture) =>
  new Sprite(name, pic(name), INNER[name]).add(new Sprite('脏', dirt, { opacity: 215 }));

function cleaner(face: Node) {
  const head = new Sprite('机头', pic('机头'), PARTS.机头).add(
    new Sprite('脏', pic('机头脏'), { opacity: 150 }),
    face,
    inner('滤芯', pic('滤芯脏')),
    inner('气旋', pic('气旋脏')),
    inner('尘罩', pic('尘罩脏')),
  );
  const brush = new Sprite('地刷', pic('地刷'), PARTS.地刷).add(
    new Sprite('脏', pic('地刷脏'), { opacity: 190 }),
    inner('滚筒', pic('滚筒毛')),
    new Sprite('刷壳', pic('刷壳')).add(new Sprite('脏', pic('壳毛'))),
  );
  const cough = new Particles('脏', COUGH, { x: 60, y: 40, zIndex: 70 });
  const buttons = (['电源', '吸力'] as const).map((name) => {
    const { x, y } = BUTTONS[name];
    return new Sprite(name, pic(name), { x: PARTS.机头.x + x, y: PARTS.机头.y + y, zIndex: 60, active: false });
  });
  return new Node('吸尘器', CLEANER).add(
    new Sprite('布', pic('布')),
    new Sprite('影', pic('影地刷'), PARTS.地刷),
    new Sprite('影', pic('影机头'), PARTS.机头),
    new Sprite('风管', pic('风管'), TUBE),
    brush,
    head,
    cough,
    ...buttons,
  );
}

// ---- the towel

type Thing = [name: '机头' | '尘罩' | '气旋' | '地刷' | '滚筒' | '滤芯', x: number, scale: number];

const lying = ([name, x, scale]: Thing) => new Sprite(name, pic(name), { x, scale });

/** A layer of dirt or foam on a part. */
function coat(name: string, picture: Picture, [, x, scale]: Thing) {
  const size = { width: picture.width * scale, height: picture.height * scale };
  return scratchLayer(new Node(name, { x, ...size }), true, new Sprite('画', picture, size));
}

const towel = (name: string, ...things: Node[]) =>
  new Node(name, { x: -100, y: -14 }).add(new Sprite('毛巾', pic('毛巾')), ...things);

const HEAD: Thing = ['机头', 0, 1.45];
const CUP: Thing = ['尘罩', -160, 1.55];
const CYCLONE: Thing = ['气旋', 170, 1.6];
const BRUSH: Thing = ['地刷', -110, 1.3];
const ROLLER: Thing = ['滚筒', 140, 1.5];
const FILTER: Thing = ['滤芯', 0, 2.8];

const towels = () => [
  towel('机头页', lying(HEAD), coat('污渍', pic('机头脏'), HEAD), coat('泡沫', pic('机头沫'), HEAD)),
  towel(
    '尘罩页',
    lying(CUP),
    lying(CYCLONE),
    coat('污渍', pic('尘罩脏'), CUP),
    coat('污渍', pic('气旋脏'), CYCLONE),
    coat('泡沫', pic('尘罩沫'), CUP),
    coat('泡沫', pic('气旋沫'), CYCLONE),
  ),
  towel(
    '地刷页',
    lying(BRUSH),
    lying(ROLLER),
    coat('泥', pic('地刷脏'), BRUSH),
    coat('毛团', pic('滚筒毛'), ROLLER),
    coat('泡沫', pic('地刷沫'), BRUSH),
    coat('泡沫', pic('滚筒沫'), ROLLER),
  ),
  towel('滤芯页', lying(FILTER), coat('污渍', pic('滤芯脏'), FILTER), coat('泡沫', pic('滤芯沫'), FILTER)),
];

// ---- the carpet

const SEEDS = [
  [-300, 120, 20],
  [-190, -30, 70],
  [-60, 170, -30],
  [40, 40, 10],
  [130, -150, 50],
  [250, 110, -60],
  [300, -60, 0],
  [-280, -170, -20],
  [-110, -150, 40],
] as const;

const onCarpet = (name: '微尘' | '猫毛') => {
  const { width, height } = pic(name);
  const box: Box = [CARPET.x, CARPET.y, width, height];
  return layer(name, pic(name), box);
};

function gears() {
  const ring = new Sprite('选中框', pic('选中框'), { x: -112 });
  const buttons = (['档1', '档2', '档3'] as const).map((name, i) => new Sprite(name, pic(name), { x: (i - 1) * 112 }));
  return new Node('档位', { x: 488, y: 146 }).add(...buttons, ring);
}

const carpet = (panel: Node) =>
  new Node('地毯页').add(
    new Sprite('地毯', pic('地毯'), { x: CARPET.x, y: CARPET.y }),
    new Sprite('标志', pic('标志'), { x: CARPET.x, y: CARPET.y }),
    onCarpet('微尘'),
    onCarpet('猫毛'),
    ...SEEDS.map(([x, y, angle]) => new Sprite('瓜子壳', pic('瓜子壳'), { x: CARPET.x + x, y: CARPET.y + y, angle })),
    panel,
  );

// ---- the room

const SHEDDING: Effect = {
  pictures: [pic('毛')],
  rate: 5,
  life: [1.4, 2.4],
  area: [220, 180],
  direction: [0, 360],
  speed: [50, 130],
  drag: 1,
  size: [[0.6, 1], 1],
  turn: [0, 360],
  fade: [0, 1, 0.9],
};

function sleeper() {
  const cat = new Sprite('猫', pic('猫睡'), { x: -540, y: -262, scale: 0.66 });
  cat.add(new Particles('掉毛', SHEDDING, { active: false }));
  run(cat, forever(inTurn(by(1.1, { scaleY: 0.02 }, sineInOut), by(1.1, { scaleY: -0.02 }, sineInOut))));
  return cat;
}

function level68() {
  const face = new Sprite('脸', pic('困'), { ...FACE, scale: 0.86 });
  run(
    face,
    forever(
      inTurn(by(0.5, { angle: 5 }, sineInOut), by(1, { angle: -10 }, sineInOut), by(0.5, { angle: 5 }, sineInOut)),
    ),
  );
  const machine = cleaner(face);
  const panel = gears();
  const cat = sleeper();
  const roleNode = new Node('role').add(machine, ...towels(), carpet(panel));
  const things = [
    new Sprite('盘', pic('盘'), { x: 500, y: -64 }),
    tool('海绵擦', pic('海绵擦'), 440, 80, [0, 0, 80, 50]),
    tool('清洁剂', pic('清洁剂'), 562, 50, [-46, 64, 50, 50]),
    tool('刷子', pic('刷子'), 440, -150, [0, 66, 70, 40]),
    tool('水枪', pic('水枪'), 556, -170, [-66, 20, 50, 50]),
    // The finger holds the nozzle close to its opening, so that the nozzle reaches the lower edge of the carpet.
    tool('吸头', pic('吸头'), 486, -97, [0, 93, 150, 60]).set({ anchorY: 0.61 }),
  ];
  const parts = levelParts(pic('room'), { behind: [roleNode, cat], things });
  const catLooks = { asleep: pic('猫睡'), awake: pic('猫醒') };
  const more = { roleNode, machine, cat, catLooks, face, glad: pic('笑'), panel };
  return levelRoot(68, parts).with(levelMap68, { ...parts, ...more });
}

export default levelBundle(68, { map: level68, sheet, hint, sounds });
