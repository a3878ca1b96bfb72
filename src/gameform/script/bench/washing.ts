// The steps and tools for washing: soap, a brush that makes it foam, and water that removes the dirt.

import { by, Node, type Picture, Sprite, TOUCH_CANCEL, TOUCH_END, TOUCH_START } from '../../../engine';
import { quiver } from '../motions';
import type { levelStepMap, ToolRow } from './levelStepMap';
import { type Box, tool } from './scene';
import type { Step } from './steps';

const COATS = ['皂液', '泡沫'];

/**
 * Returns the steps that wash off this dirt, one for each of two or three tools. The last tool removes the foam and the
 * dirt. Of two tools, the first applies foam. Of three tools, the first applies soap, and the second foam.
 */
export const washed = (dirt: string, tools: string[]): Step[] => {
  const coats = COATS.slice(1 - tools.length);
  return tools.map((tool, i) => {
    const strokes = { tool, along: coats.slice(0, i).slice(-1) };
    const coat = coats[i];
    return coat ? { ...strokes, paints: [coat] } : { ...strokes, wipes: [dirt] };
  });
};

/** The picture of the bubbles for each dirt, so that each round looks different. */
const BUBBLES: Record<string, number> = { 沙: 5, 泥: 2, 果酱: 3, 茶渍: 1, 灰: 4 };

/** Like `washed`, but for a carpet: brushes and polishers also leave bubbles, and dirty water runs off. */
export const carpetWashed = (dirt: string, ...tools: string[]): Step[] =>
  washed(dirt, tools).map((step) => {
    if (step.paints)
      return WASHING_TOOLS[step.tool!]!.foam ? { ...step, foam: [step.paints[0]!, BUBBLES[dirt]!] } : step;
    return step.wipes ? { ...step, floods: `污水${dirt}` } : step;
  });

/** The opacity of the dirty water. Mud is not listed, because it makes the water opaque. */
const MURK: Record<string, number> = { 沙: 150, 果酱: 180, 茶渍: 120, 灰: 40 };

/**
 * Creates the water that runs off with each dirt. The water has the colour of the dirt. `murk` overrides the water's
 * opacity, by the name of the dirt.
 */
export const dirtyWaters = (
  picture: Picture,
  dirts: Record<string, number>,
  murk: Partial<Record<string, number>> = {},
) =>
  Object.entries(dirts).map(([dirt, color]) =>
    new Node(`污水${dirt}`, { active: false }).add(
      new Sprite('水', picture, { color, opacity: murk[dirt] ?? MURK[dirt] ?? 255 }),
    ),
  );

/** Switches to another part of the object before the first of these steps. */
export const onPart = (part: string, [first, ...others]: Step[]): Step[] => [{ ...first!, part }, ...others];

/** Lets each step bring its own tool to the tray. Steps without a tool empty the tray. */
export const oneByOne = (steps: Step[]): Step[] =>
  steps.map((step) => ({ tray: step.tool ? [step.tool] : [], ...step }));

/** The foam of brushes and polishers. `inset` keeps bubbles away from the layer's edge, which would cut them off. */
const FOAM = { type: 2, scale: 0.6, every: 0.1, inset: 46 };

export const WASHING_TOOLS: Record<string, ToolRow> = {
  清洁剂: { sound: '清洁剂', effect: 'ef_penwu', coat: 0xe4d8ff },
  打磨机: {
    sound: '打磨机',
    motions: { 盘: by(0.5, { angle: 360 }) },
    coat: 0xffffff,
    foam: FOAM,
  },
  刮水器: { angle: 90, sound: '刮水器', effect: 'ef_003', effectScale: 0.8 },
  水枪: { sound: '高压水枪', always: true, effect: 'ef_shuiqiang', effectScale: 0.8 },
  洒水壶: {
    sound: '泡沫花洒',
    effect: 'xiyifen',
    effectScale: 1,
    coat: 0xc9ecff,
  },
  清洁刷: { sound: '清洁刷', always: true, coat: 0xffe3ee, foam: FOAM },
  滚轮打沫机: {
    angle: 90,
    sound: '滚轮打磨机',
    always: true,
    effect: 'ef_007',
    coat: 0xd8fbe6,
    foam: FOAM,
  },
  小水枪: { sound: '水枪冲洗', effect: 'ef_shuiqiang', effectScale: 0.6 },
  杀菌药水: { sound: '泡沫花洒', effect: 'penwu_hong', coat: 0xffd0c4 },
  吸水机: { sound: '烘干机', always: true, effect: 'xichengqi', effectScale: 0.8 },
};

/**
 * Makes the carpet quiver when the bare finger touches it. When the finger lifts, the tool that is due demonstrates its
 * work. Does nothing during the step named `until`, in which the finger moves the carpet.
 */
export function holdsFast(map: levelStepMap, until: string) {
  const { roleNode } = map;
  const isFast = () => map.isPlaying && !map.isAt(until);
  roleNode.on(TOUCH_START, () => isFast() && quiver(roleNode));
  for (const type of [TOUCH_END, TOUCH_CANCEL] as const)
    roleNode.on(type, () => isFast() && !map.view.find('样子') && map.showDue('move'));
}

/** The tip of each tool, relative to the middle of the tool. */
const TIPS: Record<string, Box> = {
  清洁剂: [-70, 56, 50, 50],
  打磨机: [0, 0, 120, 120],
  刮水器: [0, 74, 150, 40],
  水枪: [-76, 20, 60, 60],
  洒水壶: [-84, 0, 60, 60],
  清洁刷: [0, 60, 100, 50],
  滚轮打沫机: [-8, 46, 150, 60],
  小水枪: [-76, 20, 60, 60],
  杀菌药水: [-70, 56, 50, 50],
  吸水机: [0, -60, 120, 60],
};

/** Creates the tools of a level, all at the same place beside the object. */
export const washingTools = (names: string[], pic: (name: string) => Picture, x: number, y: number, ...motor: Node[]) =>
  names.map((name) => {
    const parts = name === '打磨机' ? motor : [];
    const node = tool(name, pic(name), x, y, TIPS[name]!, ...parts);
    return node.set({ scale: 1.15 });
  });
