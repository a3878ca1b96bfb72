// The parts of screens and windows: buttons, panels, badges, stars.

import {
  Edges,
  FullWindow,
  Label,
  type LabelProps,
  Node,
  type NodeProps,
  type Picture,
  Sprite,
  WHITE,
} from '../engine';
import { ButtonEx } from '../script/framework/ui/ButtonEx';
import { FitAcross } from '../script/framework/ui/FitAcross';
import { StopPropagation } from '../script/framework/ui/StopPropagation';
import { pic } from './pictures';

type Face = 'honey' | 'mint' | 'coral' | 'white' | 'sky';

const INK = 0x7a4526;

/** How far icons and texts are above the middle of their button. */
const LIFT = 4;

interface ButtonProps extends NodeProps {
  /** The colour of the button. Without it, the icon itself is the button. */
  face?: Face;
  icon?: Picture;
  text?: string;
  fontSize?: number;
}

/** Returns the width of a text, measured in Chinese characters. Other letters are about half as wide. */
export const lengthOf = (text = '') => [...text].reduce((sum, letter) => sum + (letter > '\u2e80' ? 1 : 0.56), 0);

/** A button with press feedback. It can be pressed anywhere on its face. */
export function button(name: string, props: ButtonProps, ...children: Node[]): Sprite {
  const { face, icon, text, fontSize = 34, width = icon?.width ?? 100, height = icon?.height ?? 90, ...place } = props;
  const node = face
    ? new Sprite(name, pic(`button/${face}`), { mode: 'sliced', width, height, ...place })
    : new Sprite(name, icon ?? null, { width, height, ...place });
  const iconWidth = face && icon ? icon.width : 0;
  const space = iconWidth && text ? fontSize * 0.35 : 0;
  // Centre the icon and the text together.
  const wordWidth = Math.min(lengthOf(text) * fontSize, width - 40 - iconWidth - space);
  const left = -(iconWidth + space + wordWidth) / 2;
  if (face && icon) node.add(new Sprite('icon', icon, { x: left + iconWidth / 2, y: LIFT }));
  if (text) {
    const x = left + iconWidth + space + wordWidth / 2;
    const color = face === 'coral' ? 0xffffff : INK;
    node.add(new Label('text', text, { fontSize, color, x, y: LIFT, width: wordWidth + 16, height }));
  }
  return node.add(...children).with(ButtonEx);
}

/** A text in the style of titles. */
export const title = (name: string, text: string, props: LabelProps = {}) =>
  new Label(name, text, { fontSize: 54, color: 0xff6b5c, outline: 0xffffff, outlineWidth: 12, shadow: true, ...props });

/** The frame of a window, with its title on a ribbon. */
export function panel(name: string, width: number, height: number, heading?: string, ...children: Node[]) {
  const node = new Sprite(name, pic('panel'), { mode: 'sliced', width, height });
  if (heading) {
    const ribbon = new Sprite('ribbon', pic('ribbon'), {
      mode: 'sliced',
      width: heading.length * 54 + 160,
      height: 92,
    });
    ribbon.y = height / 2 - 6;
    node.add(ribbon.add(new Label('text', heading, { fontSize: 46, color: 0xffffff, y: 8 })));
  }
  return node.add(...children);
}

/** How far the close button of a window stands out at each side. */
const CLOSE_RIM = 40;

/** A window with a title, a close button at its corner, and a shade behind it. It shrinks to fit a narrow screen. */
export function titledWindow(name: string, width: number, height: number, heading: string, ...children: Node[]) {
  const frame = panel('panel', width, height, heading);
  const btnClose = closeButton({ x: width / 2 - 12, y: height / 2 - 12 });
  const view = new Node('view').add(frame, ...children, btnClose);
  const node = new Node(name, { width: width + CLOSE_RIM * 2 }).with(FitAcross).add(shade(), view);
  return { node, view, btnClose, title: frame.child('ribbon')! };
}

export const closeButton = (props: NodeProps = {}) => button('btnClose', { icon: pic('close'), ...props });

/** The usual button of windows that offer a reward for watching a video. */
export const videoButton = (text: string, props: ButtonProps, ...children: Node[]) =>
  button('btnVideo', { face: 'honey', icon: pic('video'), text, width: 280, height: 92, ...props }, ...children);

export const videoBadge = (name: string, props: NodeProps) => new Sprite(name, pic('video-badge'), props);

export const newBadge = (props: NodeProps) => new Sprite('new', pic('new'), props);

/**
 * Three slots, "star1" to "star3", each with a "star" that `lightStars` shows or hides. `arch`: how much higher the
 * middle slot is.
 */
export function stars(name: string, size: number, gap: number, props: NodeProps = {}, arch = 0): Node {
  const slots = [1, 2, 3].map((number) => {
    const place = { width: size, height: size };
    const slot = new Sprite(`star${number}`, pic('star-slot'), { ...place, x: (number - 2) * gap });
    if (number === 2) slot.y = arch;
    return slot.add(new Sprite('star', pic('star'), place));
  });
  return new Node(name, props).add(...slots);
}

export function lightStars(starNode: Node, count = 0) {
  starNode.children.forEach((slot, i) => {
    slot.child('star')!.active = i < count;
  });
}

/** Covers and dims the whole screen, and keeps touches from the nodes below. */
export const shade = (name = 'shade') =>
  new Sprite(name, WHITE, { color: 0x4a2a16, opacity: 130 }).with(FullWindow).with(StopPropagation);

/** Attaches a node to edges of the screen. */
export const stuck = <N extends Node>(
  node: N,
  edges: { left?: number; right?: number; top?: number; bottom?: number },
) => node.with(Edges, { ofWindow: true, ...edges });
