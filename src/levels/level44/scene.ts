// The corner shop.

import { type Effect, Label, Mask, Node, Particles, pictures, Sprite } from '../../engine';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { customers } from '../../gameform/script/shop/scene';
import { speech } from '../../gameform/script/shop/speech';
import { catFigure } from '../../resources/cat/figure';
import { button } from '../../resources/ui';
import type art from './art';
import sheet from './art?sheet';
import { type Cargo, MONEY, type Money, PRICES } from './goods';
import hint from './hint.webp';
import { BAG, BAGS, CAT, COUNTER, DISH, DISPLAY, DRAWER, KEY, REGISTER, SCANNER, SLOTS, STREET } from './places';
import { levelMap44 } from './rules';
import sounds from './sounds';

const pic = pictures<typeof art>(sheet);

const RAIN: Effect = {
  pictures: [pic('drop')],
  rate: 40,
  life: [0.7, 0.9],
  area: [900, 10],
  direction: [264, 264],
  speed: [520, 640],
  size: [[0.6, 1.1], 1],
  fade: [0.6, 0.5, 0.4],
};

function level44() {
  const { people, queue } = customers(['girl', 'gentleman', 'star'], pic, { counter: COUNTER, feet: -140, scale: 1.6 });
  const names = [...Object.keys(PRICES), ...Object.keys(MONEY)] as (Cargo | Money)[];
  const shelf = new Node('shelf').add(...names.map((name) => new Sprite(name, pic(name))));
  const drawer = new Sprite('收银柜', pic('drawer'), { x: DRAWER.x, y: DRAWER.y }).add(
    ...Object.entries(SLOTS).map(([name, place]) => new Node(name, place)),
  );
  const price = { x: DISPLAY.x + 32, y: DISPLAY.y, width: DISPLAY.width - 70, height: DISPLAY.height };
  const cargopiece = new Label('cargopiece', '', { ...price, fontSize: 58, color: 0xa8ffd6 });
  const btnMoney = button('收银按键', { face: 'honey', text: '收银', fontSize: 44, ...KEY });
  const cat = catFigure('cat', 'home', { ...CAT, scale: 0.58 });
  cat.play('wave', 0);
  cat.add(new Sprite('coin', pic('coin'), { x: 0, y: 92, zIndex: 2 }));
  const changeArea = new Sprite('changeArea', pic('dish'), DISH);
  const laser = new Sprite('laser', pic('scan'), { x: SCANNER.x, y: SCANNER.y });
  const activeArea = new Node('activeArea', SCANNER);
  const polybag = new Sprite('polybag', pic('bag'), BAG);
  const btnPolybag = new Sprite('btnPolybag', pic('bags'), BAGS);
  const bubble = speech({ x: 284, y: 84 });
  const parts = levelParts(pic('room'), {
    scenery: [new Mask('street', STREET).add(new Particles('rain', RAIN, { y: STREET.height / 2 + 20 }))],
    behind: [
      queue,
      drawer,
      new Sprite('register', pic('register'), REGISTER),
      cargopiece,
      btnMoney,
      cat,
      activeArea,
      laser,
      btnPolybag,
      changeArea,
      shelf,
    ],
    front: [polybag, bubble],
  });
  return levelRoot(44, parts).with(levelMap44, {
    ...parts,
    people,
    speech: bubble,
    shelf,
    activeArea,
    laser,
    cargopiece,
    btnMoney,
    drawer,
    changeArea,
    polybag,
    btnPolybag,
    cat,
  });
}

export default levelBundle(44, { map: level44, sheet, hint, sounds });
