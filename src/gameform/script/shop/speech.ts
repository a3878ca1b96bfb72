// A speech bubble whose tail points to the customer's mouth.

import { backOut, Component, call, Label, Node, type NodeProps, run, Sprite, stop, to, wait } from '../../../engine';
import { pic } from '../../../resources/pictures';
import { lengthOf } from '../../../resources/ui';
import { Lite } from '../../../script/framework/Lite';
import { Spoken } from '../../../script/framework/ui/Spoken';

const FONT = 36;
/** Maximum number of Chinese characters in a line. */
const LINE = 9;
/** Space around the words, and the height of the tail. */
const ROOM = { across: 44, up: 40, tail: 23 };
/** Distance from the bubble's right edge to the tip of its tail. */
const TIP = 32;

export class Speech extends Component {
  bubble!: Node;
  words!: Label;

  /** Shows a text for a while, then calls `then`. A previous text disappears, and its `then` is not called. */
  say(text: string, seconds = 2.5, then: () => void = () => {}) {
    const { node, words } = this;
    words.text = text;
    this.fit();
    Lite.audio.playAudio('btnClick');
    stop(node);
    node.set({ active: true, scale: 0 });
    run(
      node,
      to(0.3, { scale: 1 }, backOut),
      wait(seconds),
      to(0.1, { scale: 0 }),
      call(() => {
        node.active = false;
        then();
      }),
    );
  }

  hush() {
    stop(this.node);
    this.node.active = false;
  }

  /** Fits the size of the bubble to its text. The tip of the tail stays in place. */
  private fit() {
    const { bubble, words } = this;
    const length = Math.max(...words.text.split('\n').map(lengthOf));
    const lines = words.text.split('\n').reduce((sum, line) => sum + Math.ceil(lengthOf(line) / LINE), 0);
    const width = Math.min(length, LINE) * FONT + 24;
    const height = lines * FONT * words.lineHeight;
    words.size = { width, height };
    bubble.size = { width: width + ROOM.across, height: height + ROOM.up + ROOM.tail };
    bubble.position = { x: TIP - bubble.width / 2, y: bubble.height / 2 };
    words.position = { x: bubble.x, y: bubble.y + ROOM.tail / 2 };
  }
}

/** Creates a speech bubble. Its position is the tip of the tail; the speaker stands to the right. */
export function speech(props: NodeProps): Node {
  const words = new Label('words', '', { fontSize: FONT, wrap: true });
  const bubble = new Sprite('bubble', pic('bubble'), { mode: 'sliced', scaleX: -1 }).with(Spoken);
  return new Node('speech', { active: false, ...props }).add(bubble, words).with(Speech, { bubble, words });
}
