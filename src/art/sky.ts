// The sky of outdoor places.

import { isDark, type Light } from './light.ts';
import { cloudAt } from './outdoors.ts';
import { down, oval, rect, scatter } from './paint.ts';
import { ROOM } from './places.ts';

/** Colours at the top and at the horizon. */
export const skyOf: Record<Light, [string, string]> = {
  morning: ['#BFE3FA', '#FFF0D0'],
  noon: ['#8FD8FB', '#E6F8FF'],
  sunset: ['#FFA98A', '#FFE6B8'],
  lamp: ['#4A5796', '#9CA3D8'],
  moon: ['#33408C', '#8A97D8'],
  rain: ['#AFC2D2', '#DCE6EC'],
  neon: ['#3E2F80', '#A867BE'],
};

/** The sky in this light. `horizon`: distance from the upper edge. */
export const skyAbove = (light: Light, horizon: number) => {
  const isNight = isDark(light);
  return (
    rect(0, 0, ROOM.width, horizon, 0, down(...skyOf[light])) +
    (isNight
      ? scatter(40, ROOM.width, horizon - 80, (x, y, i) => oval(x, y, 1.5 + (i % 3), 1.5 + (i % 3), '#FFF6D8'))
      : light === 'rain'
        ? cloudAt(-300, 330, 1.4, '#DCE5EC') + cloudAt(280, 350, 1.7, '#CFDAE3')
        : cloudAt(-430, 300, 1) + cloudAt(300, 330, 0.8) + cloudAt(60, 250, 0.5))
  );
};
