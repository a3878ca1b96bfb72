import type { Plays } from '../../play/hand';
import { FILLINGS, INGREDIENTS, MAT, PLATE, TOPPINGS } from './places';

const ON_EDGE = ['招财猫', '酱油瓶', '醋瓶', '清酒', '盆栽'];
const ON_TRAY = ['茶杯', '味噌汤', '筷子', '酱油碟', '姜碟', '芥末', '毛巾'];

export default {
  async win(hand) {
    const mat = hand.at(MAT.x, MAT.y);
    const plate = hand.at(PLATE.x, PLATE.y);
    hand.inVain('刀', '小旗');
    await hand.mark('1 三文鱼 (→124,154)');
    for (const thing of INGREDIENTS) hand.put(thing);
    hand.wait(0.5);
    await hand.mark('2 海苔 (→-98,-62)');
    hand.drag('海苔', mat);
    hand.wait(0.3);
    hand.inVain(() => hand.drag('蟹肉条', mat));
    await hand.mark('3 米饭 (→-98,-62)');
    hand.drag('米饭', mat);
    hand.wait(0.3);
    await hand.mark('4 蟹肉条 (→-98,-62)');
    for (const filling of FILLINGS.slice(1)) hand.drag(filling, mat);
    hand.wait(0.1);
    hand.drag(FILLINGS[0], mat);
    hand.wait(0.6);
    await hand.mark('rolls');
    hand.wait(2.2);
    await hand.mark('5 刀 (→-98,-62)');
    hand.put('刀');
    hand.wait(2);
    await hand.mark('6 寿司 (→354,-28)');
    for (const thing of [...ON_EDGE, ...ON_TRAY, '小旗']) hand.put(thing);
    for (let i = 0; i < 6; i++) hand.drag('寿司', plate);
    hand.wait(0.1);
    await hand.mark('7 鱼籽 (→354,-28)');
    await hand.mark('card 372,-40,390');
    hand.drag(TOPPINGS[0], plate);
    hand.wait(0.3);
    hand.drag(TOPPINGS[1], plate);
    await hand.mark('hint');
    hand.wait(2);
    await hand.mark('served to the guest');
  },

  gone: ['米饭', '帘卷', '海苔', '黄瓜条', '蟹肉条', '玉子条'],
  seen: ['竹叶', '竹帘', '寿司', '鱼籽', '青鱼籽'],
} satisfies Plays;
