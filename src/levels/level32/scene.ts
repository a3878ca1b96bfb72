// The cart, the cat and the camel behind it, and the things on it: the table with the tub, the freezer and the plate.

import {
  Animated,
  by,
  type Figure,
  forever,
  inTurn,
  Label,
  Mask,
  type Motion,
  Node,
  Sprite,
  sineInOut,
  to,
  wait,
} from '../../engine';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { catBehind, catFigure, Idle } from '../../resources/cat/figure';
import { holds } from '../../resources/cat/motions';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import {
  BAR,
  CAT,
  CHAMBER,
  COUNTER,
  DIAL,
  dosesOf,
  FREEZER,
  ICE,
  JAR,
  markAt,
  NAMES,
  PLATE,
  SEAL,
  STAGE,
  STICK,
  standsIn,
  TAG,
  TILL,
  TUB,
} from './places';
import { levelMap32 } from './rules';
import sounds from './sounds';

const hidden = { active: false };
const foot = COUNTER.far - 22 - STAGE.y;

/** The camel always chews. */
const CHEWS = forever(
  inTurn(
    to(0.3, { x: 7, y: 58 }, sineInOut),
    to(0.3, { x: -7, y: 52 }, sineInOut),
    to(0.3, { x: 0, y: 57 }),
    wait(0.1),
  ),
);

/** The small waves on the mixture. */
const SWAYS = forever(inTurn(by(0.9, { x: 8 }, sineInOut), by(0.9, { x: -8 }, sineInOut)));

const table = () => {
  const scale = { x: 0, y: foot + 43 };
  return new Node('料理台').add(
    new Sprite('秤', pic('秤'), scale).add(new Label('labNum', '0', { y: -10, fontSize: 34, color: 0xb9f5c8 })),
    new Node('盆', { y: foot + 86 + TUB.height / 2 }).add(
      new Sprite('后', pic('盆后')),
      new Sprite('棍', pic('搅拌棍'), hidden),
      new Sprite('奶油', pic('料'), { y: 3, mode: 'filled', fillFrom: 'bottom', fill: 0, ...hidden }),
      new Sprite('波', pic('波'), { y: -60, ...hidden }).with(Animated, { actions: [SWAYS] }),
      new Node('浮', { y: -60 }).add(
        ...NAMES.map(
          (name, i) => new Sprite(name, pic('团'), { x: ((i * 3) % 8) * 36 - 126, y: (i % 3) * -8, ...hidden }),
        ),
      ),
      new Sprite('旋', pic('旋'), hidden),
      new Sprite('前', pic('盆前')),
    ),
    new Node('托盘', { y: foot + 86 + TUB.height / 2, width: TUB.width, height: TUB.height + 90 }),
  );
};

const freezer = () => {
  const { x, y, width, height } = CHAMBER;
  const left = x - width / 2;
  return new Node('冰柜', { y: foot + FREEZER.height / 2 }).add(
    new Sprite('柜', pic('冰柜')),
    new Mask('柜内', { x, y: y - 2, width, height: height - 14 }).add(
      ...[-98, 0, 98].map((at) => new Sprite('冻', pic('冻着'), { x: at, y: -52 })),
      new Node('冰猫', { y: -148, ...hidden }).add(
        catFigure('猫', 'home', { scale: 0.72, color: 0xd0ecff }).with(Idle),
        new Sprite('冰柱', pic('冰柱'), { y: 204 }),
      ),
    ),
    new Sprite('开门', pic('开门'), { x: left - 26, y: y - 8 }),
    // The touch area includes the whole open door.
    new Node('打开冰柜', { x: x - 20, y, width: width + 100, height: height + 26 }),
    new Sprite('关闭冰柜', pic('关门'), { x: left - 8, y: y - 2, anchorX: 0, ...hidden }),
    new Sprite('表盘', pic('表盘'), DIAL).add(
      new Sprite('时针', pic('时针'), { anchorY: 0.14, angle: 60 }),
      new Sprite('分针', pic('分针'), { anchorY: 0.12 }),
    ),
  );
};

const plate = () =>
  new Node('盘子', { y: PLATE.y }).add(
    new Sprite('盘', pic('盘子')),
    new Sprite('印章', pic('印章'), { ...SEAL, scale: 0.88, ...hidden }),
    new Sprite('雪糕', pic('雪糕'), BAR),
    new Sprite('模具', pic('模具'), { x: BAR.x, y: 19 }),
    layer('霜', pic('霜')).set({ x: BAR.x, y: 18 }),
  );

const stares: Motion = {
  seconds: 1.6,
  parts: {
    armLeft: { angle: [[0, 112]] },
    armRight: { angle: [[0, -112]] },
    head: { angle: [[0, 8]] },
    eyes: { look: [[0, 'eyes/open']] },
    mouth: { look: [[0, 'mouth/sad']] },
  },
};

function level32() {
  const roleNode = new Node('role', STAGE).add(table(), freezer(), plate());
  const goods = NAMES.map((name, i) => {
    const picture = pic(name);
    const one = tool(name, picture, standsIn(i), ICE.rim - 8 + picture.height / 2, [0, 0, 60, 90]);
    if (name === '炼乳') one.add(new Sprite('盖子', pic('盖子'), { y: -70 }));
    return one;
  });
  const jar = new Sprite('罐', pic('罐'), JAR);
  const things = [
    tool('搅拌棍', pic('搅拌棍'), STICK.x, STICK.y, [0, -96, 50, 50]).set({ angle: 176 }),
    jar,
    tool(
      '喷火枪',
      pic('喷火枪'),
      JAR.x,
      JAR.y + 30,
      [-130, 48, 70, 70],
      new Sprite('火', pic('火'), { x: -134, y: 48, zIndex: -1 }),
    ),
    ...goods,
  ];
  const lights = new Node('灯').add(
    ...NAMES.flatMap((name, i) =>
      Array.from({ length: dosesOf(name) }, (_, dose) => {
        const { x, y } = markAt(name, dose);
        return new Sprite(name, pic('灯'), { x: standsIn(i) + x, y: TAG.y + y, ...hidden });
      }),
    ),
  );

  const [guest, ...paws] = catBehind(CAT.x, 0, 0.56);
  const camel = new Sprite('骆驼', pic('骆驼'), { x: -572, y: -44 }).add(
    new Sprite('嘴', pic('骆驼嘴'), { y: 56 }).with(Animated, { actions: [CHEWS] }),
    new Sprite('冰柱', pic('冰柱'), { y: 186, scale: 0.9, ...hidden }),
    new Sprite('棍', pic('棍'), { x: 66, y: 40, angle: 66, ...hidden }),
  );
  const behind = new Mask('后面', { x: 0, y: COUNTER.far + 250, width: 1800, height: 500 }).add(
    new Node('边', { y: -250 }).add(guest!, camel),
  );
  const cat = catFigure(
    '猫',
    'home',
    { x: 30, y: -150, scale: 0.9 },
    { holds: holds('eyes/happy', 'mouth/open'), stares },
  );
  const imgEnd = new Node('结尾', { y: -10, ...hidden }).add(
    cat,
    new Sprite('雪糕', pic('雪糕'), { x: -84, y: -14, scale: 0.66, angle: 50 }),
  );
  const arm = new Sprite('猫手', pic('猫手'), { y: 700, anchorY: 0, zIndex: 5, ...hidden }).add(
    new Sprite('章', pic('章'), { y: 10, zIndex: -1 }),
  );
  const labCostCoin = new Label('labCostCoin', '0元', { y: -6, fontSize: 30, color: 0xffe9a8 });
  const till = new Sprite('收银机', pic('收银机'), TILL).add(labCostCoin);
  const coins = new Label('coins', '', { fontSize: 36, color: 0xff6b5c, outline: 0xffffff, zIndex: 40, ...hidden });
  const parts = levelParts(pic('room'), {
    scenery: [behind, new Node('爪', { y: COUNTER.far }).add(...paws)],
    behind: [till, roleNode, arm, imgEnd],
    things,
    front: [
      new Sprite('车身', pic('车身'), { y: ICE.rim - 14, anchorY: 1 }),
      new Sprite('冰沿', pic('冰沿'), { y: ICE.rim + 40, anchorY: 1 }),
      new Sprite('价签', pic('价签'), { y: TAG.y }),
      lights,
      coins,
    ],
  });
  return levelRoot(32, parts).with(levelMap32, {
    ...parts,
    roleNode,
    labNum: roleNode.find('labNum') as Label,
    labCostCoin,
    till,
    coins,
    lights,
    jar,
    cat: cat as Figure,
    guest: [guest!, ...paws],
    camel,
    arm,
    imgEnd,
  });
}

export default levelBundle(32, { map: level32, sheet, hint, sounds });
