// The characters that are hidden in the figure on the blackboard, and the strokes of which they consist.

export const strList = [
  ...'一二三亖六七十儿几八工口上兀干千土士亡川元日曰王壬亢立兰兄古旦白叶早亘舌吕克辛言兑呈吉咅音草竟竞章杲木杏呆禾山丨卜占百丿只卟巾牛午中由申火灭夹光单市亩卓桌人入大天夫不下个小未示告吊亲丁先无京吴平米来果田末半丰甲关羊',
];

/** Characters with the stroke 钩, which a flower covers until the player moves the flower. */
export const str1List = [...'儿几兀元亢兄克兑竟竞先无光'];

/**
 * The strokes of the figure, each drawn from its start to its end. The origin is the middle of the figure, with y
 * downwards.
 */
export const STROKES = {
  撇: 'M66-222C30-204-24-196-70-194',
  顶: 'M2-206V-154',
  一: 'M-92-152C-40-156 40-158 94-154',
  上竖: 'M0-152C2-130 0-112 0-94',
  左点: 'M-64-138C-58-126-52-116-46-106',
  右点: 'M66-140C60-126 54-116 44-106',
  二: 'M-146-90C-60-94 60-96 148-92',
  口顶: 'M-84-56C-30-60 30-60 86-58',
  左上: 'M-84-56C-86-40-84-24-84-10',
  右上: 'M86-58C86-40 84-24 84-10',
  口中: 'M-112-8C-50-12 30-12 84-10',
  左下: 'M-84-10C-84 8-82 22-82 38',
  右下: 'M84-10C84 8 82 22 82 38',
  中竖: 'M0-10C2 8 0 22 0 38',
  口底: 'M-82 38C-30 36 30 34 82 36',
  短竖: 'M0 38C0 56 2 70 0 88',
  三: 'M-136 90C-60 86 60 84 138 88',
  长竖: 'M0 88C2 130 0 176 0 222',
  左腿: 'M-8 96C-32 146-78 184-132 206',
  右腿: 'M8 96C32 144 70 178 112 198',
  钩: 'M112 198C140 212 166 214 174 200C178 190 176 176 172 162',
} as const;

export type Stroke = keyof typeof STROKES;

/** A stroke of a character: a stroke from `STROKES`, resized and then moved by `x` and `y`. */
export interface Moved {
  stroke: Stroke;
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
}

type Part = Stroke | Moved;

/** Resizes parts around the middle of the figure, and then moves them to the right and down. */
function move(parts: Part[], x: number, y: number, scale = 1): Moved[] {
  return parts.map((part) => {
    const before = typeof part === 'string' ? { stroke: part, x: 0, y: 0, scaleX: 1, scaleY: 1 } : part;
    return {
      stroke: before.stroke,
      x: before.x * scale + x,
      y: before.y * scale + y,
      scaleX: before.scaleX * scale,
      scaleY: before.scaleY * scale,
    };
  });
}

const down = (y: number, ...parts: Part[]) => move(parts, 0, y);
const up = (y: number, ...parts: Part[]) => move(parts, 0, -y);
/** A short horizontal stroke that begins in the middle. */
const short = (y: number): Moved => ({ stroke: '口顶', x: 36, y: y + 57, scaleX: 0.4, scaleY: 1 });

const 冂: Stroke[] = ['口顶', '左上', '左下', '右上', '右下'];
const 几: Part[] = [...冂, ...move(['钩'], -28, -160)];
const 口: Stroke[] = [...冂, '口底'];
const 日: Part[] = [...口, ...up(48, '口底')];
const 田: Part[] = [...日, '中竖', ...up(48, '中竖')];
const 巾: Part[] = [...冂, ...up(155, '长竖'), ...down(10, '短竖')];
const 十: Stroke[] = ['短竖', '三', '长竖'];
const 人: Stroke[] = ['左腿', '右腿'];
const 八: Part[] = [...move(['左腿'], -26, 0), ...move(['右腿'], 26, 0)];
const 儿: Stroke[] = [...人, '钩'];
const 小: Part[] = ['长竖', ...move(['左腿'], -32, 8), ...move(['右腿'], 32, 8)];
const 木: Stroke[] = [...十, ...人];
const 大: Stroke[] = ['短竖', '三', ...人];
const 点: Stroke[] = ['左点', '右点'];
const 上十: Stroke[] = ['顶', '一', '上竖'];
const 牛: Stroke[] = ['撇', ...上十, '二'];
const 士: Part[] = ['顶', '上竖', ...up(60, '二'), ...down(60, '一')];
const 立: Stroke[] = ['顶', '一', ...点, '二'];
const 王: Stroke[] = ['口中', '中竖', '口底', '短竖', '三'];
const 卜: Part[] = ['顶', '上竖', short(-130)];
/** The small stroke on top of 白. */
const 白撇 = move(['右点'], -50, 42);

/** The strokes of the figure that form each character. */
const PARTS: Record<string, Part[]> = {
  一: ['二'],
  二: ['一', '二'],
  三: ['口中', '口底', '三'],
  亖: ['二', '口顶', '口中', '口底'],
  六: ['中竖', '口底', ...up(20, ...八)],
  七: ['口中', '左上', '左下', '口底'],
  十,
  儿: [...move(['左腿'], -26, 0), ...move(['右腿', '钩'], 26, 0)],
  几,
  八,
  工: ['口底', '短竖', '三'],
  口,
  上: [...卜, '二'],
  兀: ['三', ...儿],
  干: ['口底', ...十],
  千: ['撇', ...上十],
  土: ['中竖', '口底', '短竖', '三'],
  士,
  亡: [...down(35, '上竖', '二'), '左上', '左下', '口底'],
  川: ['左上', '左下', ...up(48, '中竖'), '中竖', '右上', '右下'],
  元: ['口底', '三', ...儿],
  日,
  曰: 日,
  王,
  壬: 牛,
  亢: [...down(15, '上竖', '二'), ...几],
  立,
  兰: [...down(84, ...点), '口中', '口底', '三'],
  兄: [...口, ...up(50, ...儿)],
  古: [...down(35, ...上十), ...口],
  旦: [...日, '三'],
  白: [...白撇, ...日],
  叶: [...move(口, -100, 0, 0.7), ...move(['短竖', ...down(50, '口底'), '长竖'], 84, -90, 0.8)],
  早: [...日, ...十],
  亘: ['二', ...日, '三'],
  舌: [...down(35, '撇', ...上十), ...口],
  吕: [...move(口, 0, -72, 0.7), ...move(口, 0, 40)],
  克: [...down(35, ...上十), ...口, ...up(50, ...儿)],
  辛: [...立, ...up(130, ...十)],
  言: ['顶', ...up(60, '二'), ...down(48, '一'), '口顶', ...up(48, '口底'), '左下', '右下', '口底'],
  兑: [...down(40, ...点), ...口, ...up(50, ...儿)],
  呈: [...move(口, 0, -75, 0.8), ...王],
  吉: [...士, ...口],
  咅: [...立, ...口],
  音: [...立, ...日],
  草: [...down(30, ...点), '二', ...日, ...十],
  竟: [...立, ...日, ...up(50, ...儿)],
  竞: [...立, ...口, ...up(50, ...儿)],
  章: [...立, ...日, ...十],
  杲: [...日, ...木],
  木,
  杏: [...move(木, 0, -245, 0.9), ...down(30, ...口)],
  呆: [...口, ...木],
  禾: [...down(238, '撇'), ...木],
  山: ['左下', ...up(48, '中竖'), '中竖', '右下', '口底'],
  丨: ['短竖', '长竖'],
  卜: ['短竖', '长竖', '右腿'],
  占: [...down(35, ...卜), ...口],
  百: [...down(42, '一'), ...白撇, ...日],
  丿: ['左腿'],
  只: [...口, ...up(40, ...八)],
  卟: [...move(口, -100, 0, 0.7), ...move(['短竖', '长竖', '右腿'], 50, -130)],
  巾,
  人,
  入: ['左腿', ...move(['右腿'], -20, -18)],
  大,
  天: ['口底', ...大],
  夫: ['中竖', '口底', ...大],
  不: ['三', '长竖', ...人],
  下: ['三', '长竖', '右腿'],
  个: [...人, ...down(20, '长竖')],
  小,
  未: ['中竖', '口底', ...木],
  示: ['口底', '三', ...小],
  告: [...牛, ...口],
  吊: [...move(口, 0, -95, 0.7), ...巾],
  亲: [...立, ...up(130, ...木)],
  丁: ['三', '长竖'],
  先: [...牛, ...up(176, ...儿)],
  无: ['口底', '短竖', '三', ...儿],
  京: ['上竖', '二', ...口, ...up(46, ...小)],
  吴: [...up(40, ...口), '口底', ...大],
  平: ['一', ...点, '二', ...up(240, '长竖')],
  米: [...down(186, ...点), ...木],
  来: [...up(16, '中竖', '口底'), ...down(176, ...点), ...木],
  果: [...田, ...木],
  田,
  末: ['中竖', ...up(50, '三'), '短竖', ...down(50, '口底'), '长竖', ...人],
  半: [...down(132, ...点), '中竖', '口底', ...十],
  丰: [...up(48, '中竖'), '口中', '中竖', '口底', ...十],
  甲: [...田, ...up(50, '长竖')],
  牛: [...牛, ...down(58, '上竖')],
  午: ['撇', '一', '上竖', '二', ...down(58, '上竖')],
  中: [...口, ...move(['长竖'], 0, -214, 1.3)],
  由: [...田, ...down(40, '上竖')],
  申: [...田, ...down(40, '上竖'), ...up(50, '长竖')],
  火: [...down(186, ...点), '短竖', ...人],
  灭: [...up(14, '口底'), ...down(186, ...点), '短竖', ...人],
  夹: [...up(16, '中竖', '口底'), ...down(176, ...点), ...大],
  光: ['上竖', ...点, '二', ...up(176, ...儿)],
  单: [...down(40, ...点), ...田, ...十],
  市: ['上竖', '二', ...巾],
  亩: ['上竖', '二', ...田],
  卓: [...down(35, ...卜), ...日, ...十],
  桌: [...down(35, ...卜), ...日, ...木],
  关: [...down(132, ...点), '口底', ...大],
  羊: [...down(84, ...点), '口中', '中竖', '口底', ...十],
};

/** Returns the strokes of a character, moved and resized so that they form a readable drawing. */
export const drawingOf = (letter: string): Moved[] => move(PARTS[letter] ?? [], 0, 0);
