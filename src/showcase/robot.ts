// A jointed figure. Its motions are lists of times and changes.

import { Figure, type FigureData, type Keys, type NodeProps, type Picture } from '../engine';

const PARTS = ['body', 'arm', 'foot', 'head'] as const;

/** Swings out and back once. */
const sway = (seconds: number, change: number): Keys => [
  [0, 0],
  [seconds / 2, change],
  [seconds, 0],
];

export function robot(pic: (name: (typeof PARTS)[number]) => Picture, props: NodeProps) {
  const data: FigureData = {
    parts: [
      { name: 'body', picture: pic('body'), x: 0, y: 36, pivot: [0.5, 0] },
      { name: 'left foot', picture: pic('foot'), x: -24, y: 40, pivot: [0.5, 1], z: -1 },
      { name: 'right foot', picture: pic('foot'), x: 24, y: 40, pivot: [0.5, 1], z: -1 },
      { name: 'left', picture: pic('arm'), on: 'body', x: -50, y: 76, pivot: [0.5, 0.9] },
      { name: 'right', picture: pic('arm'), on: 'body', x: 50, y: 76, pivot: [0.5, 0.9] },
      { name: 'head', picture: pic('head'), on: 'body', x: 0, y: 88, pivot: [0.5, 0] },
    ],
    motions: {
      idle: {
        seconds: 2,
        parts: {
          body: {
            scaleY: [
              [0, 1],
              [1, 1.04],
              [2, 1],
            ],
          },
          left: { angle: sway(2, -14) },
          right: { angle: sway(2, 14) },
        },
      },
      wave: {
        seconds: 0.7,
        parts: {
          body: { y: sway(0.7, 34), angle: sway(0.7, 4) },
          'left foot': { y: sway(0.7, 30), angle: sway(0.7, -24) },
          'right foot': { y: sway(0.7, 30), angle: sway(0.7, 24) },
          head: { angle: sway(0.7, -10) },
          left: { angle: sway(0.7, -150) },
          right: { angle: sway(0.7, 150) },
        },
      },
    },
  };
  const figure = new Figure('robot', data, props);
  figure.play('idle', 0);
  return figure;
}
