import { APART, REBUILT } from '../../gameform/script/bench/levelTakeApartMap';
import { machines, rebuildTrying } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import type { levelMap37 } from './rules';

export default {
  win: (hand) =>
    work(
      hand,
      {
        ...machines,
        async [APART](own) {
          await own.mark('card -110,10,700');
          await own.mark('4 主机盖 (→540,-230)');
          own.drag('主机盖', own.at(540, -230));
          own.wait(0.5);
          // This picture shows where all parts belong.
          await own.mark('hint large');
          await machines[APART]!(own);
        },
        [REBUILT]: rebuildTrying('CPU', '螺丝'),
        async 插电(own) {
          own.wait(1);
          await own.mark('26 插头 (→插头2) "盖子螺丝装好，再插电"');
          own.drag('插头', '插头2');
          own.wait(1);
          await own.mark('lights');
          own.wait(5.8);
          await own.mark('boots');
          own.wait(2);
        },
      },
      // Each part on the line is cleaned with two tools. The hint shows only some of these steps.
      { 0: '', 1: '', 2: '', 3: '', 5: '每件用两样工具洗', 6: '', 19: '', 20: '' },
    ),

  /** Hits the computer with the hammer. */
  lose: misuse('锤子_2', '主机盖'),

  gone: ['药水', '晾绳', '夹子', '转圈', '锤', '绳'],
  seen: ['插头', '灯带', '显示器', '桌面', '战报'],
} satisfies Plays<levelMap37>;
