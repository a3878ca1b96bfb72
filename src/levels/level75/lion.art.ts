// The customer: a lion who is unhappy with his hair.

import { type AnimalMood, eyesFor } from '../../art/animals.ts';
import { svg } from '../../art/define.ts';
import { COLOURS, down, glow, line, oval, path, put, rect, soft } from '../../art/rooms.ts';

const FUR = ['#FFD98C', '#F2A94E'] as const;

const ear = (side: -1 | 1) =>
  put(
    170 + side * 118,
    66,
    oval(0, 0, 46, 44, down(...FUR)) +
      oval(side * -3, 6, 27, 26, down('#FFB9A0', '#F08F78')) +
      line(`M${side * -16} 26q${side * 12}-22 ${side * 22}-24`, 7, '#FFE7B8'),
  );

/** The head without eyes and mouth. */
export const head = svg(
  340,
  320,
  [
    ear(-1),
    ear(1),
    path(
      'M170 34C256 34 314 82 318 160C320 232 268 306 170 306S20 232 22 160C26 82 84 34 170 34z',
      down('#FFDF98', '#F0A64C'),
    ),
    oval(116, 92, 92, 44, glow('#FFFFFF66', '#FFFFFF00')),
    path('M170 40C184 40 190 60 186 120H154C150 60 156 40 170 40z', '#E08F3A', 'opacity=".35"'),
    line('M132 62l8 22M208 62l-8 22', 8, '#E08F3A', 'opacity=".4"'),
    oval(66, 200, 30, 20, glow('#FF8B7ACC', '#FF8B7A00')) + oval(274, 200, 30, 20, glow('#FF8B7ACC', '#FF8B7A00')),
    // The muzzle and the chin.
    oval(170, 272, 42, 30, down('#FFF4DF', '#F6D9AE')),
    oval(128, 228, 56, 44, down('#FFFBF0', '#FFE6C2')),
    oval(212, 228, 56, 44, down('#FFFBF0', '#FFE6C2')),
    path('M132 176C132 160 208 160 208 176C208 196 186 212 170 212S132 196 132 176z', down('#B9634E', '#7F3A30')),
    oval(156, 174, 14, 6, '#fff', 'opacity=".5"'),
    [104, 118, 108, 236, 222, 232].map((x, i) => oval(x, 222 + (i % 3) * 13, 3.6, 3.6, '#B9814A')).join(''),
    line('M88 226l-62-10M90 242l-60 8M252 226l62-10M250 242l60 8', 4, '#FFFFFF', 'opacity=".9"'),
  ].join(''),
  { density: 1.1 },
);

const mouths = {
  sad: line('M170 212v14M146 252c8-18 40-18 48 0', 7, '#7A3A24'),
  flat: line('M170 212v12M148 240q11-10 22 0t22 0', 7, '#7A3A24'),
  proud:
    path('M128 226C150 238 190 238 212 226C212 272 194 290 170 290S128 272 128 226z', '#8F3028') +
    path('M146 270C152 256 188 256 194 270C188 284 180 288 170 288S152 284 146 270z', '#FF9C8A') +
    path('M138 230l13 4-5 14zM202 230l-13 4 5 14z', '#fff') +
    line('M170 212v16M170 228c-10 10-34 10-44-4M170 228c10 10 34 10 44-4', 7, '#7A3A24'),
};

const face = (mood: AnimalMood, mouth: keyof typeof mouths) =>
  svg(340, 320, put(170, 146, put(-210, -168, eyesFor(mood)), 0, 1.3) + mouths[mouth]);

export const looks = {
  愁: face('sad', 'sad'),
  闭: face('asleep', 'flat'),
  惊: face('calm', 'flat'),
  笑: face('happy', 'proud'),
};

/** The barber's cape. It continues below the screen. */
export const cape = svg(
  600,
  420,
  [
    path(
      'M300 0C170 10 60 70 24 180C4 260 0 340 0 420H600C600 340 596 260 576 180C540 70 430 10 300 0z',
      down('#7FDCD0', '#3FA79E'),
    ),
    [60, 150, 240, 360, 450, 540]
      .map((x) =>
        path(
          `M${300 + (x - 300) * 0.5} 20Q${300 + (x - 300) * 0.98} 130 ${x - 14} 420h28Q${306 + (x - 300) * 1.02} 130 ${308 + (x - 300) * 0.5} 20z`,
          '#FFFFFF',
          'opacity=".45"',
        ),
      )
      .join(''),
    path('M170 60C210 120 390 120 430 60L410 30H190z', soft('#FFFDF5')),
    oval(300, 168, 15, 15, soft(COLOURS.coral)) + oval(300, 250, 15, 15, soft(COLOURS.coral)),
    line('M80 200C66 280 62 340 62 420M520 200C534 280 538 340 538 420', 7, '#2C7F78', 'opacity=".35"'),
  ].join(''),
  { density: 0.6 },
);

// ---- his ornaments

const loops = (light: string, deep: string) =>
  path('M80 52C50 6 4 2 6 46C4 92 50 90 80 56z', down(light, deep)) +
  path('M80 52C110 6 156 2 154 46C156 92 110 90 80 56z', down(light, deep)) +
  line('M64 46C46 32 30 30 20 36M96 46C114 32 130 30 140 36', 5, '#fff', 'opacity=".55"');

/** The old bow, tied by his aunt. */
export const oldBow = svg(
  160,
  108,
  path('M72 58L44 104L64 98L76 108L84 62zM88 58L116 104L96 98L84 108L76 62z', soft('#F48FB1')) +
    loops('#FFC1D6', '#F0749F') +
    [28, 50, 112, 134].map((x, i) => oval(x, 52 + (i % 2) * 14, 6, 6, '#fff', 'opacity=".8"')).join('') +
    oval(80, 54, 17, 16, soft('#F0749F')),
  { shadow: 'lift' },
);

/** The new bow, for evenings. */
export const newBow = svg(
  160,
  100,
  loops('#5F7FD9', '#2F3F9C') +
    put(80, 53, rect(-15, -18, 30, 36, 10, soft('#FFC94F')) + oval(-4, -6, 4, 6, '#fff', 'opacity=".8"')),
  { shadow: 'lift' },
);

const petal = (turn: number) =>
  put(
    0,
    0,
    path('M0-6C-34-22-34-66-8-70C-2-62 2-62 8-70C34-66 34-22 0-6z', down('#FF6F8F', '#E83A5E')) +
      line('M0-16V-54', 4, '#B81F46', 'opacity=".5"'),
    turn,
  );

export const flower = svg(
  150,
  150,
  put(
    75,
    78,
    put(0, 0, path('M0 0C30 10 56 44 62 66C30 66 4 40 0 0z', soft('#6DBE6A')), 40) +
      [0, 72, 144, 216, 288].map(petal).join('') +
      oval(0, 0, 13, 13, '#B81F46') +
      line('M0 0L18-30', 6, '#FFD25F') +
      [0, 1, 2].map((i) => oval(14 + i * 4, -28 - i * 5, 5, 5, '#FFE98A')).join(''),
  ),
  { shadow: 'lift' },
);
