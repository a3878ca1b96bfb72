// The counter, the customers, and the cat that sits on the counter.

import { Animated, forever, inTurn, Node, Sprite, set, sineOut, to, together, wait } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { customers } from '../../gameform/script/shop/scene';
import { speech } from '../../gameform/script/shop/speech';
import { catFigure, Idle } from '../../resources/cat/figure';
import { button } from '../../resources/ui';
import hint from './hint.webp';
import { Ladle } from './ladle';
import { pic, sheet } from './pictures';
import { CAT, COUNTER, CUSTOMER, DISHES, HOLLOWS, LADLE, PAN, PORTIONS, panX, SLIP, TRAY } from './places';
import { levelMap92 } from './rules';
import sounds from './sounds';

/** Steam rises from hot food, first after `late` seconds. */
const steams = (y: number, late: number) => {
  const rises = together(
    to(2.4, { y: y + 70, scale: 1.1 }, sineOut),
    inTurn(to(0.8, { opacity: 150 }), to(1.6, { opacity: 0 })),
  );
  return inTurn(set({ opacity: 0 }), wait(late), forever(inTurn(set({ y, scale: 0.5, opacity: 0 }), rises)));
};

function scoop(name: string, look: '菜勺' | '饭勺', rules: Partial<Ladle>) {
  const cai = new Node('cai', { x: -43, y: 8 });
  const douBtn = button('douBtn', { face: 'honey', text: '抖', fontSize: 46, width: 104, height: 96, x: 180, y: -120 });
  return new Node(name, { ...LADLE, active: false })
    .add(new Sprite('勺', pic(look)), cai, douBtn)
    .with(Ladle, { sheet, cai, douBtn, ...rules });
}

function level92() {
  const { people, queue } = customers(['boy', 'builder', 'woodcutter'], pic, {
    counter: COUNTER.y,
    feet: COUNTER.feet,
    scale: 1.5,
  });
  const hollows = HOLLOWS.map((hollow, i) => new Node(String(i + 1), hollow));
  const tray = new Sprite('餐盘', pic('餐盘'), { x: CUSTOMER, y: TRAY.y, active: false }).add(...hollows);
  const slip = new Sprite('点单', pic('点单'), { ...SLIP, active: false }).add(
    ...PORTIONS.map((place) => new Sprite('份', pic('荤'), place).add(new Sprite('tick', pic('勾'), { x: 6, y: 4 }))),
  );
  const caiLayer = new Node('caiLayer').add(
    ...DISHES.map((dish) => new Sprite(dish, pic(`盘${dish}`), { x: panX(dish), y: PAN.y })),
  );
  const steam = [-470, -340, -30, 240].map((x, i) => {
    const y = i ? -210 : 20;
    return new Sprite('热气', pic('热气'), { x, y }).with(Animated, { actions: [steams(y, i * 0.9)] });
  });
  const cat = catFigure('猫', 'home', { ...CAT, scale: 0.6 }).with(Idle);
  const supper = new Sprite('猫饭', pic('猫饭'), { x: CAT.x - 6, y: CAT.y + 18, active: false });
  const caiSao = scoop('caiShao', '菜勺', {});
  const fanSao = scoop('fanShao', '饭勺', { holds: 15, loses: 4, swing: 10 });
  const saozianim = new Sprite('saozianim', pic('菜勺'), { active: false });
  const bubble = speech({ x: CUSTOMER - 118, y: 112 });
  const parts = levelParts(pic('room'), {
    behind: [queue, cat, slip, tray, caiLayer, ...steam, supper, caiSao, fanSao, saozianim],
    front: [bubble],
  });
  return levelRoot(92, parts).with(levelMap92, {
    ...parts,
    people,
    speech: bubble,
    tray,
    hollows,
    caiLayer,
    caiSao,
    fanSao,
    saozianim,
    slip,
    portions: { meat: pic('荤'), greens: pic('素') },
    cat,
    supper,
  });
}

export default levelBundle(92, { map: level92, sheet, hint, sounds });
