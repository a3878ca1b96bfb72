// Positions of the phone and of the parts in it.

export const PHONE = { x: 0, y: 28, width: 236, height: 486 };
/** The row of parts on the table. */
export const ROW = { x: 0, y: -302, width: 1270, height: 138 };
export const TABLE = -216;

export interface PartPlace {
  /** Position in the open phone, measured from its middle. */
  at: [x: number, y: number];
  /** How much larger the part is in the phone than in the row. */
  grows?: number;
  /** The parts that have to be in the phone first. */
  after?: string[];
}

/** The parts inside the phone, from the lowest layer to the topmost. */
export const PARTS = {
  前壳: { at: [0, 0], grows: 4 },
  主板: { at: [0, 52], grows: 2 },
  天线: { at: [-74, 78], after: ['前壳', '主板'] },
  摄像头: { at: [66, 84], after: ['前壳', '主板'] },
  听筒: { at: [0, 146], after: ['前壳', '主板'] },
  屏蔽罩: { at: [-6, 80], grows: 2, after: ['前壳', '主板'] },
  马达: { at: [-60, 2], after: ['前壳', '主板'] },
  喇叭: { at: [56, 4], after: ['前壳', '主板'] },
  触点: { at: [0, -50], after: ['前壳', '主板'] },
  电池: { at: [0, -140], grows: 2, after: ['前壳', '主板', '触点'] },
} satisfies Record<string, PartPlace>;

export type PartName = keyof typeof PARTS;

/** The order of the parts in the row at the start. */
export const ORDER = [
  '听筒',
  '电池',
  '前壳',
  '小鱼干',
  '马达',
  '主板',
  '摄像头',
  '触点',
  '电话卡',
  '天线',
  '屏蔽罩',
  '喇叭',
] as const;

/** Where the player drops the SIM card: beside the slot in the side of the phone. */
export const CARD = { x: PHONE.width / 2 + 50, y: PHONE.y + 62 };

export const SCREEN = { x: 0, y: 84, width: 190, height: 168 };
/** The keys, measured from the middle of the phone. */
export const KEYS = {
  btn1: [-70, -52, 64, 62],
  btn2: [0, -52, 64, 62],
  btn3: [70, -52, 64, 62],
  btn4: [-52, -126, 96, 60],
  btn5: [52, -126, 96, 60],
} as const;

/** Scale of the finished phone. */
export const NEAR = 1.2;
