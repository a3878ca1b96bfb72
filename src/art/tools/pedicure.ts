// Tools for feet and toenails.

import { type Art, svg } from '../define.ts';
import { COLOURS, darker, down, gleam, heart, lighter, line, oval, path, put, rect, repeated, soft } from '../paint.ts';
import { CHROME, DARK, grip, lift, STEEL } from './parts.ts';

/** Nail clippers with the jaws at the top. `shut`: whether the jaws are closed. */
export const nailClippers = (colour = COLOURS.honey, shut = false): Art =>
  svg(
    64,
    150,
    [
      path(shut ? 'M14 8C22 2 42 2 50 8L46 30H18z' : 'M8 4C20 16 44 16 56 4L48 34H16z', STEEL),
      path('M14 28H50L44 142C42 150 22 150 20 142z', CHROME),
      put(
        32,
        34,
        path('M-13-2H13L17 92C18 106-18 106-17 92z', soft(colour)) +
          line('M-7 14L-9 84', 5, '#fff', 'opacity=".5"') +
          put(2, 76, heart('#fff', 'opacity=".75"'), 0, 0.42),
        shut ? 0 : 7,
      ),
      oval(32, 36, 8, 8, DARK),
      oval(30, 34, 2.6, 2.6, '#fff', 'opacity=".7"'),
    ].join(''),
    lift,
  );

/** A small hook for cleaning under nails. */
export const nailHook = (colour = COLOURS.lilac): Art =>
  svg(
    44,
    168,
    [
      line('M22 88V34C22 14 8 8 8 20', 6.5, '#A9B8C6'),
      line('M20.500 84V36C20 22 14 16 11 16', 2, '#fff', 'opacity=".8"'),
      grip(11, 82, 22, 86, colour),
      [96, 104, 112].map((y) => line(`M15 ${y}h14`, 3.5, darker(colour, 0.3), 'opacity=".5"')).join(''),
    ].join(''),
    lift,
  );

/** The handle of an electric foot file. Its roller is a separate picture, `fileRoller`, 62 above the centre. */
export const footFile = (colour = COLOURS.rose): Art =>
  svg(
    86,
    160,
    [
      path('M8 22C8 8 18 4 26 4H60C68 4 78 8 78 22L66 56H20z', soft(darker(colour, 0.18))),
      path('M18 50H68C74 80 66 104 62 138C60 164 26 164 24 138C20 104 12 80 18 50z', soft(colour)),
      rect(34, 72, 18, 30, 9, darker(colour, 0.3)),
      oval(43, 80, 6.5, 6.5, '#FFF6E6'),
      line('M26 66C24 88 28 108 31 130', 5, '#fff', 'opacity=".5"'),
      line('M36 120h14M37 129h12', 4, darker(colour, 0.25), 'opacity=".6"'),
    ].join(''),
    lift,
  );

export const fileRoller = (): Art =>
  svg(
    74,
    34,
    rect(0, 0, 74, 34, 15, down('#B9C4D2', '#76839A')) +
      `<g opacity=".7">${repeated(74, 34, [9, 9], '<circle cx="3" cy="3" r="2" fill="#F4F8FB"/>', 45).replace(/<rect [^>]*fill="(url[^"]+)"[^>]*>/, '<rect width="74" height="34" rx="15" fill="$1"/>')}</g>` +
      gleam(10, 4, 54, 6, 0.5),
  );

export const gauze = (colour = COLOURS.coral): Art =>
  svg(
    92,
    84,
    [
      path('M50 66H88V82H50z', down('#FFFFFF', '#E9E1DA')),
      oval(42, 42, 42, 41, down('#FFFFFF', '#E5DCD4')),
      ...[32, 23, 14].map((r) => oval(42, 42, r, r, 'none', 'stroke="#CFC3BA" stroke-width="3" opacity=".8"')),
      oval(42, 42, 7, 7, darker('#E5DCD4', 0.4)),
      put(76, 74, heart(colour), 0, 0.34),
      put(24, 20, oval(0, 0, 11, 5, '#fff'), 35),
    ].join(''),
    lift,
  );

/** A large plaster, 170 wide. `picture` is drawn on its pad. */
export const plaster = (picture: string, colour = '#F6C49A'): Art =>
  svg(
    170,
    84,
    rect(0, 0, 170, 84, 40, soft(colour)) +
      [18, 32, 138, 152]
        .map((x) => [26, 42, 58].map((y) => oval(x, y, 3, 3, darker(colour, 0.35), 'opacity=".5"')).join(''))
        .join('') +
      rect(46, 7, 78, 70, 14, down('#FFFDF6', lighter(colour, 0.55))) +
      put(85, 42, picture) +
      gleam(30, 6, 100, 5, 0.6),
    lift,
  );
