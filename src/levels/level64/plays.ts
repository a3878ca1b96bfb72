import type { Hand, Plays } from '../../play/hand';
import { str1List, strList } from './texts';

function write(hand: Hand, letter: string) {
  hand.tap('editBox');
  hand.type(letter);
  hand.wait(0.5);
}

export default {
  isGame: true,

  async win(hand) {
    const open = [...new Set(strList)].filter((letter) => !str1List.includes(letter));
    hand.tap('cat');
    hand.wait(1);
    await hand.mark('bubble');
    for (const letter of open.slice(-10)) write(hand, letter);
    // Wait until the last character has faded and the figure on the blackboard is no longer dimmed.
    hand.wait(1.3);
    await hand.mark('card strokes');
    await hand.mark('1 小红花 (→slate) "先把小红花放到小黑板上"');
    hand.put('小红花');
    hand.wait(1);
    await hand.mark('2 editBox (tap) "点这里，用键盘打字"');
    for (const letter of [...str1List, ...'一二三口六七十']) write(hand, letter);
    write(hand, '章');
    write(hand, '旦');
    hand.wait(1.3);
    await hand.mark('hint wide');
  },

  seen: ['米', '来', '果', '田', '末'],
} satisfies Plays;
