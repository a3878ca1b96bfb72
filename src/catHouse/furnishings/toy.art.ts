// The toy car with a mouse as its driver.

import { darker, down, gleam, lighter, line, oval, path, put, rect, round, soft } from '../../art/paint.ts';
import { type Furnishing, fade, ground, patch } from './worn.art.ts';

/**
 * Assembles a wind-up car from a wheel, a mouse and a body, relying on paint order for depth: what
 * is painted earlier is partly hidden by what follows. The wheel and the mouse are separate
 * helpers because each can also appear away from the car. When worn, the front wheel has come off,
 * the mouse sleeps on top, the key is gone from nothing but its fresh colour, and the whole car
 * leans.
 */
const wheel = (x: number, y: number, hub: string, size = 1) =>
  put(
    x,
    y,
    oval(0, 0, 30, 30, down('#6B5A66', '#43363F')) +
      oval(0, 0, 18, 18, soft(hub)) +
      oval(0, 0, 6, 6, '#fff') +
      line('M-22-10a24 24 0 0 1 12-12', 4, '#fff', 'opacity=".4"'),
    0,
    size,
  );

/**
 * The tail and body come before the head, so the head overlaps them. Only the eyes depend on the
 * flag: two arcs when asleep, otherwise pupils with highlights.
 */
const mouse = (fur: string, isAsleep: boolean) =>
  [
    line('M22-4c26 6 30-14 44-10', 5, '#FFB0A0'),
    oval(0, -14, 26, 24, round(fur)),
    oval(-20, -52, 15, 15, round(fur)) + oval(-20, -51, 9, 9, '#FFB0A0'),
    oval(18, -54, 15, 15, round(fur)) + oval(18, -53, 9, 9, '#FFB0A0'),
    path('M-44-24c6-18 22-26 40-24 18 0 28 10 28 22S12-6-6-6-50-12-44-24z', round(fur)),
    oval(-43, -23, 5, 4.5, '#FF7A6B'),
    isAsleep
      ? line('M-22-28q5 5 10 0M2-30q5 5 10 0', 4, '#4A2A18')
      : oval(-17, -29, 4.5, 6, '#4A2A18') +
        oval(5, -31, 4.5, 6, '#4A2A18') +
        oval(-19, -31, 1.6, 2, '#fff') +
        oval(3, -33, 1.6, 2, '#fff'),
  ].join('');

export const toy: Furnishing = (isWorn) => {
  const hue = fade(isWorn);
  // These three are faded when worn. The mouse gets a fixed fur colour in both states.
  const [paint, cream, key] = [hue('#FF7A6B'), hue('#FFF3DF'), hue('#FFC457')];
  // The driver comes before the body, so that the raised rear covers its tail. Its lowest point,
  // 10 below its origin, lands at -84 + 9.2 = -74.8, just above the dip in the body at -73. The
  // wheels come last and so stand in front of the body. In the worn state two plain ovals, a dark
  // hollow and an axle, take the place of the front wheel.
  const car = [
    // The wind-up key.
    put(
      112,
      -66,
      rect(-6, -5, 34, 10, 5, darker(key, 0.2)) +
        oval(36, -13, 14, 13, soft(key)) +
        oval(36, 13, 14, 13, soft(key)) +
        oval(36, -13, 5, 5, darker(key, 0.35)) +
        oval(36, 13, 5, 5, darker(key, 0.35)),
    ),
    isWorn ? '' : put(8, -84, mouse('#C9C3D6', false), 0, 0.92),
    path(
      'M-122-36c-2-26 12-44 44-46l26-3c6 8 14 12 26 12h54c14 0 20-8 24-22 4-12 14-18 24-12 20 10 40 30 40 70 0 12-6 18-18 18H-104c-12 0-17-5-18-17z',
      down(lighter(paint, 0.3), paint, darker(paint, 0.2)),
    ),
    // The car looks like a cat: it has ears, and a cat's mouth below its headlight.
    path('M-108-76l-2-30c0-6 6-7 10-3l18 22zM-58-84l12-26c3-5 9-3 9 3v24z', soft(paint)),
    path('M-102-80l-1-17 11 13zM-50-84l7-15v15z', '#FFB9AC'),
    oval(-98, -50, 13, 14, '#FFF9D8') + oval(-98, -50, 7, 8, '#FFE27A') + oval(-101, -54, 3, 3, '#fff'),
    line('M-118-32q9 8 18 0M-100-32q9 8 18 0', 4.5, '#8A2E22'),
    path('M-118-22h226c0 10-5 15-16 15h-194c-11 0-16-5-16-15z', soft(cream)),
    path('M-62-112c6-3 11-2 15 3l26 34h-22z', '#DDF4FFCC') + line('M-61-111l20 36M-50-110l27 35', 5, cream),
    put(50, -46, path('M0 15C-18 3-21-13-9-16-3-17 0-12 0-9c0-3 3-8 9-7C21-13 18 3 0 15z', '#fff', 'opacity=".92"')),
    gleam(-80, -74, 34, 7, 0.5) + gleam(64, -84, 26, 7, 0.45),
    isWorn ? patch(0, -44, key, 12) : '',
    wheel(68, -22, cream),
    isWorn ? oval(-66, -22, 22, 22, '#5C3A30') + oval(-66, -22, 7, 7, '#B9A99A') : wheel(-66, -22, cream),
  ].join('');
  // The wheels have a radius of 30 and a centre at -22, so with the shift of -6 they reach y 2,
  // about the floor line. The lost wheel and the sleeping mouse are added after the car, in front
  // of it, and do not lean with it.
  return [
    ground(270, 4),
    put(0, -6, car, isWorn ? 6 : 0),
    isWorn ? wheel(-126, -14, cream, 0.95) + put(2, -92, put(0, 0, mouse('#C9C3D6', true), 6), 0, 0.85) : '',
  ].join('');
};
