import { APART } from '../../gameform/script/bench/levelTakeApartMap';
import { machines } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { DRAINS, type levelMap79, SHUT, SPINS } from './rules';

/** The parts in the order in which they can be removed. */
const TAPPED = ['左转固定', '左转大', '脱水盖', '固定面板', '右转固定', '右转大'];

/** The words in the hint, by step number. Steps 14 to 16 are left out, because they repeat steps 11 to 13. */
const TOLD = {
  0: '',
  1: '',
  2: '',
  4: '倒洗衣液',
  5: '刷一刷',
  6: '点左眼：开机',
  11: '',
  12: '',
  13: '下一盆也这样洗',
  17: '擦亮机箱',
};

export default {
  async win(hand) {
    await hand.mark('0 水龙头 (tap) "打开水龙头"');
    hand.tap('水龙头');
    await work(
      hand,
      {
        ...machines,
        async [APART](own) {
          // Tap the edge of the plate, since the lid of the spinner still lies in the middle.
          own.inVain(() => own.tap(own.find('固定面板').toWorld({ x: 0, y: -116 })));
          for (const part of TAPPED) {
            if (part === '固定面板') await own.mark(`3 ${part} (tap) "零件一点就下来"`);
            own.tap(part);
          }
          own.wait(0.5);
          await own.mark('hint');
          await machines[APART]!(own);
        },
        async 3(own) {
          await own.mark('3 螺丝刀 (→螺丝) "螺丝全拧下来"');
          own.use('螺丝刀', ...own.findAll('螺丝'));
        },
        async [SPINS](own) {
          own.wait(0.8);
          await own.mark('spins');
          own.wait(1.4);
        },
        async [DRAINS](own) {
          await own.mark('8 排水按钮 (tap) "点右眼：排水"');
          own.tap('排水按钮');
          own.wait(0.6);
        },
        async 10(own) {
          const [stains] = own.findAll('顽固污渍');
          const grip = own.hold(own.find('圆刷子'));
          grip.go(stains!.toWorld({ x: 160, y: 0 }));
          await own.mark('10 圆刷子 "刷掉顽固污渍"');
          grip.go(stains!.toWorld({ x: -160, y: 0 }));
          grip.release();
          await own.mark('hint "再洗这些零件"');
        },
        async [SHUT](own) {
          await own.mark('20 水龙头 (tap) "最后关水"');
          own.tap('水龙头');
          own.wait(2.6);
          await own.mark('card 机箱');
        },
      },
      TOLD,
    );
  },
  /** Uses the brush before there is foam on the lids. */
  lose: misuse('刷子', '初始盖'),

  gone: ['底部污渍', '盖泡沫', '刷子盖', '底部泡沫', '左水', '漩涡'],
} satisfies Plays<levelMap79>;
