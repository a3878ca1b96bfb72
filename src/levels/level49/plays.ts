import { APART } from '../../gameform/script/bench/levelTakeApartMap';
import { machines } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { misuse, type Own, work } from '../../play/work';
import { type levelMap49, WASHED } from './rules';

/** Takes the picture for the hint before the tool starts, because a single stroke finishes its work. */
const seenBefore =
  (tool: string, layer: string, says: string): Own[string] =>
  async (hand) => {
    await hand.mark(`9 ${tool} (→${layer}) "${says}"`);
    await hand.rub(tool, layer, { mark: '' });
  };

/**
 * The texts in the hint, by step. The hint shows only some of the parts, since similar parts are washed in the same
 * way.
 */
const TOLD = {
  2: '铲掉果酱',
  3: '铲掉冰霜',
  4: '',
  5: '',
  7: '',
  8: '',
  10: '每层都这样洗',
  17: '抽屉侧盒：喷、擦、冲',
};

export default {
  win: (hand) =>
    work(
      hand,
      {
        ...machines,
        /** The second page of the hint begins here: from now on, the player washes the parts. */
        async [WASHED](own) {
          await own.mark('hint');
          const [foam] = own.findAll('泡沫');
          const grip = own.hold(own.find('洗涤剂'));
          grip.go(foam!.toWorld({ x: 200, y: 0 }));
          await own.mark('7 洗涤剂');
          grip.go(foam!.toWorld({ x: -200, y: 0 }));
          grip.release();
        },
        9: seenBefore('铲子', '硬块', '铲掉硬块'),
        14: seenBefore('小刷子', '霉', '霉点换小刷子'),
        22: seenBefore('毛巾', '墙灰', '擦掉墙上的灰'),
        async 开门(own) {
          for (const [i, door] of own.findAll('门').entries()) {
            if (i === 3) await own.mark('0 门 (tap) "四扇门都点开"');
            own.tap(door);
            own.wait(0.4);
          }
          await own.mark('card');
        },
        async 扔垃圾(own) {
          const [bin] = own.findAll('垃圾桶');
          if (!bin!.state.tss!.isPutOver) {
            // Wait until the cat has left the place of the bin.
            own.wait(2);
            await own.mark('1 垃圾桶 (→-540,-236)');
            own.drag(bin!, own.at(-540, -236));
            await own.mark('1 垃圾7 (→垃圾桶) "垃圾全扔掉"');
          }
          for (let i = 1; i <= 7; i++) own.drag(`垃圾${i}`, bin!);
        },
        async [APART](own) {
          await own.mark('3 抽屉 (tap) "全部拆下来"');
          for (const piece of own.map.pieces) own.tap(piece);
        },
      },
      TOLD,
      {
        // Rubbish cannot be thrown away before the bin is in its place.
        扔垃圾: (own) => own.drag('垃圾1', '垃圾桶'),
        // The frost cannot be scraped off while the drawers are in front of it.
        [APART]: (own) => own.rub('铲子', '冰霜', { mark: '' }),
      },
    ),

  /** Uses the sponge while the doors are still closed. */
  lose: misuse('海绵擦', '门'),

  gone: ['内壁油', '水槽', '污渍', '脏', '嘴', '夜'],
  seen: ['美食'],
} satisfies Plays<levelMap49>;
