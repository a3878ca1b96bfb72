// The consent panel, and the two texts that it opens.

import { Component, forever, inTurn, Label, Mask, Node, run, Scroll, Sprite, TOUCH_END, to } from '../engine';
import { FitAcross } from '../script/framework/ui/FitAcross';
import { agreement } from './agreement';
import { catBehind } from './cat/figure';
import { pic } from './pictures';
import { PRIVACY_POLICY, USER_AGREEMENT } from './terms';
import { button, closeButton, panel, shade } from './ui';

const TEXT = { width: 800, height: 440, fontSize: 28, lineHeight: 1.45 };

/** Breaks a text after every 29 characters. A punctuation mark that follows stays on the same line. */
const broken = (text: string) => text.match(/.{1,29}[，。、；：！”]?/gu)!;

/** Stacks paragraphs in a column. */
function column(paragraphs: string[]) {
  const { width, fontSize, lineHeight } = TEXT;
  const content = new Node('content', { width, anchorY: 1, y: TEXT.height / 2 });
  for (const text of paragraphs) {
    const isHeading = !text.endsWith('。');
    const lines = broken(text);
    const height = lines.length * fontSize * lineHeight + (isHeading ? 6 : 22);
    const look = { fontSize, lineHeight, color: isHeading ? 0xff6b5c : 0x7a4526, align: 'left' } as const;
    content.add(new Label('text', lines.join('\n'), { ...look, width, height, y: -content.height - height / 2 }));
    content.height += height;
  }
  return content;
}

/** Visible while there is more text below. A tap scrolls down by almost a page. */
class MoreBelow extends Component {
  scroll!: Scroll;

  override onLoad() {
    const { scroll, node } = this;
    node.on(TOUCH_END, () => scroll.scrollTo(scroll.offset + TEXT.height * 0.8), this);
    run(node.children[0]!, forever(inTurn(to(0.4, { y: -2 }), to(0.4, { y: 6 }))));
  }

  override update() {
    const isMore = this.scroll.offset < this.scroll.range - 10;
    if (this.node.opacity !== (isMore ? 255 : 0)) this.node.opacity = isMore ? 255 : 0;
  }
}

function textPanel(name: string, heading: string, paragraphs: string[]) {
  const content = column(paragraphs);
  const { width, height } = TEXT;
  const scroll = new Mask('view', { width, height, y: -18 }).add(content).with(Scroll, { content });
  const arrow = new Sprite('arrow', pic('arrow-right'), { angle: -90 });
  const more = button('more', { face: 'honey', width: 84, height: 76, y: -height / 2 - 40 }, arrow);
  more.with(MoreBelow, { scroll: scroll.getComponent(Scroll)! });
  const btnClose = closeButton({ x: width / 2 + 48, y: height / 2 + 62 });
  const frame = panel('panel', width + 120, height + 150, heading, scroll, more, btnClose);
  return new Node(name, { width: width + 190 }).with(FitAcross).add(shade(), frame);
}

export function agreementPrefab() {
  const link = (name: string, text: string, x: number) =>
    button(name, { face: 'white', text, fontSize: 28, width: 230, height: 72, x, y: -24 });
  const btn_user = link('btnUser', '用户协议', -130);
  const btn_privacy = link('btnPrivacy', '隐私政策', 130);
  const btn_disagree = button('btnDisagree', {
    face: 'white',
    text: '不同意',
    width: 220,
    height: 92,
    x: -160,
    y: -146,
  });
  const btn_agree = button('btnAgree', { face: 'mint', text: '同意', width: 280, height: 100, x: 130, y: -142 });
  const words = '开始整理之前，请先看看下面两份说明。\n点“同意”就表示你接受它们，小猫等不及啦！';
  const text = new Label('text', words, { y: 96, width: 680, height: 120, fontSize: 32 });
  const view = panel('view', 780, 480, '欢迎', text, btn_user, btn_privacy, btn_disagree, btn_agree);
  view.set({ y: -22 }).add(...catBehind(256, 238, 0.56));
  const privacyAgreement = textPanel('privacy ScrollView', '隐私政策', PRIVACY_POLICY);
  const userAgreement = textPanel('user ScrollView', '用户协议', USER_AGREEMENT);
  return new Node('agreement')
    .add(shade(), view, privacyAgreement, userAgreement)
    .with(agreement, { view, btn_user, btn_privacy, btn_disagree, btn_agree, privacyAgreement, userAgreement });
}
