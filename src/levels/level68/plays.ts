import { APART, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import { machines, putBack } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { ringsAt } from '../../play/steps';
import { misuse, work } from '../../play/work';
import { GEARS, type levelMap68 } from './rules';

/** The last step, in which the player also has to change gears. */
const ON_THE_CARPET = 12;
/** Where the removed parts are laid, so that none covers another. */
const ASIDE: [part: string, x: number, y: number][] = [
  ['地刷', -500, 90],
  ['滚筒', -180, -230],
  ['机头', 330, 130],
  ['滤芯', 560, -60],
  ['尘罩', 60, -250],
  ['气旋', 330, -250],
];
/** The parts that other parts cover. They have to go back first. */
const INNER = ['滚筒', '气旋', '尘罩'];
const DIRT = ['微尘', '猫毛', '瓜子壳'];

/** The steps that the hint shows. Steps 3 to 5 are left out, because they repeat steps 1 and 2 on other parts. */
const TOLD = { 1: '每件都先喷', 2: '', 6: '', 7: '', 8: '' };

export default {
  win: (hand) =>
    work(
      hand,
      {
        ...machines,
        async [APART](own) {
          await own.mark('0 滤芯 (→560,-60) "全部拆下来"');
          for (const [part, x, y] of ASIDE) own.drag(own.find(part), own.at(x, y));
          await machines[APART]!(own);
        },
        async [REBUILT](own) {
          own.wait(1);
          own.inVain(() => putBack(own, own.find('尘罩')));
          for (const part of INNER) {
            putBack(own, own.find(part));
            own.wait(0.4);
          }
          await machines[REBUILT]!(own);
          own.wait(0.6);
          await own.mark('card 脸');
          const buttons = ['电源', '吸力'].map((button) => own.find(button).toWorld());
          await own.mark(`${ON_THE_CARPET - 3} 电源${ringsAt(buttons)} "两个都点"`);
        },
        async [ON_THE_CARPET](own) {
          for (const [i, gear] of GEARS.entries()) {
            if (!own.findAll(DIRT[i]!).length) continue;
            if (i) await own.mark(`${ON_THE_CARPET} ${gear} (tap) "换档再吸"`);
            own.tap(gear);
            if (i < 2) await own.rub('吸头', DIRT[i]!, { mark: i ? 'on the carpet' : `${ON_THE_CARPET} 吸头` });
            else await own.rub('吸头', '地毯', { gap: 70 });
          }
        },
      },
      TOLD,
    ),

  /** Uses the sponge on a part that was not sprayed. */
  async lose(hand) {
    await machines[APART]!(hand);
    hand.wait(2);
    await misuse('海绵擦', '污渍')(hand);
  },

  gone: ['风管', '地刷', '滚筒', '刷壳', '机头', '滤芯'],
  seen: ['地毯'],
} satisfies Plays<levelMap68>;
