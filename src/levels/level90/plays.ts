import { isMoving } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import type { levelMap90 } from './rules';

/** Stirs in circles until the step is done. */
const stir =
  (says = '') =>
  async (hand: Hand<levelMap90>) => {
    const [job] = hand.map.jobs;
    const tool = hand.find(job!.work.tool!);
    const [bowl] = hand.map.named('碗');
    const grip = hand.hold(tool);
    for (let i = 0; i < 60 && hand.map.jobs[0] === job; i++) {
      grip.go(bowl!.toWorld({ x: Math.cos(i) * 110, y: Math.sin(i) * 110 }));
      if (i === 8) await hand.mark(`${hand.map.itemNumCur} ${tool.name}${says}`);
    }
    grip.release();
  };

async function roll(hand: Hand<levelMap90>) {
  const [job] = hand.map.jobs;
  const pin = hand.find('擀面杖_6');
  const [range] = hand.map.named('擀面杖范围');
  const grip = hand.hold(pin);
  for (let i = 0; i < 14 && hand.map.jobs[0] === job; i++) {
    grip.go(hand.aim(range!.toWorld({ x: i % 2 ? 170 : -170, y: 0 }), { width: 40, height: 40 }));
    if (i === 4) await hand.mark(`${hand.map.itemNumCur} 擀面杖_6`);
  }
  grip.release();
}

/** Moves the dry brush over the upper row of cakes, away from the oil. The cakes must not shine yet. */
function glazeDry(hand: Hand<levelMap90>) {
  hand.until(() => !isMoving(hand.map.part));
  const [left, right] = [-180, 180].map((x) => hand.find('烤盘').toWorld({ x, y: 70 }));
  const grip = hand.hold(hand.find('刷子1_8'));
  for (const end of [right!, left!, right!]) grip.go(end);
  grip.release();
  hand.gone('油光');
}

/** Carries an item to a free place. If `says` is given, the hint shows this step with that text. */
async function put(hand: Hand, name: string, place: string, says = '') {
  const item = hand.find(name);
  const spot = hand.findAll(place).find(({ state }) => !state.lock);
  if (says) await hand.mark(`${hand.map.itemNumCur} ${name} (→${place}) "${says}"`);
  const grip = hand.hold(item);
  grip.go(hand.aim(spot!.toWorld(), { width: 50, height: 50 }));
  grip.release();
}

export default {
  async win(hand) {
    await hand.mark('0 油_1 (→碗) "倒入油和蛋黄"');
    await work(
      hand,
      {
        1: stir(),
        3: stir(' "倒面粉，再拌匀"'),
        4: roll,
        async 切(hand) {
          hand.wait(0.7);
          await hand.mark('cut');
          hand.until(() => !hand.map.isAt('切'));
        },
        async 填馅(hand) {
          for (const [i, kind] of [0, 1, 2, 2, 0, 1].entries())
            await put(hand, `馅料${kind}`, '馅位', i === 3 ? '每个放一份馅' : '');
        },
        async 9(hand) {
          hand.wait(1);
          await hand.mark('9 旋钮');
          hand.tap('旋钮');
        },
        async 烤(hand) {
          hand.wait(1.3);
          await hand.mark('baking');
          await hand.mark('card 玻璃');
          hand.until(() => !hand.map.isAt('烤'));
        },
        async 装盒(hand) {
          hand.wait(0.6);
          await hand.mark('packing');
          await hand.inVain(
            () => put(hand, '礼盒', '装盒/礼盒'),
            () => put(hand, '月饼盒', '装盒/月饼盒'),
          );
          await put(hand, '抹茶月饼', '空位', '装满礼盒');
          hand.wait(0.3);
          await put(hand, '礼盒', '装盒/礼盒', '礼盒放红布上');
          await put(hand, '月饼盒', '装盒/月饼盒', '再放蓝罐');
          await hand.mark('packed');
          hand.wait(2.8);
          await hand.mark('hint');
        },
      },
      { 7: '', 8: '' },
      { 8: glazeDry },
    );
  },

  /** Pours the flour before anything else. */
  lose: misuse('面粉_2', '碗'),

  gone: ['大碗', '糖油', '面粉', '面团', '面条', '面剂'],
  seen: ['月亮', '礼物', '点心', '夜'],
} satisfies Plays<levelMap90>;
