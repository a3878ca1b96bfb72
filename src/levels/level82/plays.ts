import type { Hand, Plays } from '../../play/hand';
import { work } from '../../play/work';
import { COSY } from './places';
import { ADMIRED, CLUTTERED, type levelMap82, MADE_COSY } from './rules';

/**
 * The texts in the hint, by step. Steps with an empty text are shown without words. The pillow is washed like the sofa,
 * so only the first of its steps is shown.
 */
const TOLD = { 0: '', 3: '', 4: '', 5: '', 6: '', 7: '填好，再用笔涂', 9: '枕头也这样洗' };

/** Holds a tool beside its goal, so that the hint shows the tool, the goal and an arrow between them. */
async function near(hand: Hand, name: string, goal: string, words: string) {
  const tool = hand.find(name);
  const grip = hand.hold(tool);
  const { x, y } = hand.find(goal).toWorld();
  grip.go({ x: x + 190, y: y - 60 });
  await hand.mark(`1 ${name} (→${goal}) "${words}"`);
  return grip;
}

export default {
  win: (hand) =>
    work(
      hand,
      {
        async 1(own) {
          const grip = await near(own, '苍蝇拍子', '蜘蛛', '拍蜘蛛');
          grip.go(own.find('蜘蛛').toWorld());
          grip.release();
          own.wait(3);
        },
        async 13(own) {
          const grip = await near(own, '海绵擦', '拍印', '擦墙、灯和地');
          grip.release();
          own.wait(0.6);
          await own.rub('海绵擦', ['地面污渍', '灯污渍', '拍印'], { mark: '' });
        },
        async [CLUTTERED](own) {
          const { clutter, vermin } = hand.map;
          await own.mark(`2 ${clutter[0]!.name} (tap) "枕头、杂物、小强全点掉"`);
          for (const [i, thing] of clutter.entries()) {
            const { x, y } = thing.toWorld();
            own.drag(thing, { x: x + (i % 2 ? 90 : -90), y: y + 40 });
            if (i === 4) await own.mark('half cleared');
          }
          own.wait(1);
          await own.mark('somebody is left');
          // One of the drags may have caught the beetle already.
          if (hand.map.isCluttered) own.tap(vermin.node);
        },
        [ADMIRED](own: Hand) {
          own.gone('蟑螂', '沙发泡沫', '沙发打磨', '破损填充');
          own.wait(2.3);
        },
        async [MADE_COSY](own) {
          own.wait(1);
          await own.mark(`15 毯子put (→${COSY.毯子put.to.slice(0, 2)})`);
          for (const name of ['枕头put1', '枕头put2', '枕头put3', '枕头put4', '枕头put5', '毯子put']) own.put(name);
          own.wait(1.3);
          await own.mark('card 沙发底');
          own.wait(1.4);
          await own.mark('in the box');
        },
      },
      TOLD,
      { 1: (own) => own.tap('枕头2') },
    ),

  gone: ['枕头2', '枕头1老鼠', '枕头4蟑螂', '枕头3', '蘑菇1', '蘑菇2'],
  seen: ['灯光'],
} satisfies Plays<levelMap82>;
