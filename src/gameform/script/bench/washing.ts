// How something large is washed: a soap, a brush that makes it foam, and water that takes off one kind of dirt.
// Only the tool that is due is there, so nothing can go wrong but the time.

import type { Picture } from '../../../engine';
import { by, type Node } from '../../../engine';
import type { ToolRow } from './levelStepMap';
import { type Box, tool } from './scene';
import type { Step } from './steps';

/** The soap covers all of it, the brush paints the foam of the layer "泡沫" over that, and both go with the water. */
export const washed = (soap: string, brush: string, water: string, dirt: string): Step[] => [
  { tool: soap, paints: ['皂液'], seen: 84 },
  { tool: brush, paints: ['泡沫'], along: ['皂液'] },
  { tool: water, wipes: [dirt], left: 5, along: ['泡沫'], floods: `污水${dirt}` },
];

/** Each step brings its own tool; where none is due, none is there. */
export const oneByOne = (steps: Step[]): Step[] =>
  steps.map((step) => ({ tray: step.tool ? [step.tool] : [], ...step }));

export const WASHING_TOOLS: Record<string, ToolRow> = {
  清洁剂: { sound: '清洁剂', effect: 'ef_penwu' },
  打磨机: { sound: '打磨机', motions: { 盘: by(0.5, { angle: 360 }) } },
  刮水器: { angle: 90, sound: '刮水器', effect: 'ef_003', effectScale: 0.8 },
  水枪: { sound: '高压水枪', always: true, effect: 'ef_shuiqiang', effectScale: 0.8 },
  洒水壶: { sound: '泡沫花洒', effect: 'xiyifen', effectScale: 1 },
  清洁刷: { sound: '清洁刷', always: true },
  滚轮打沫机: {
    angle: 90,
    sound: '滚轮打磨机',
    always: true,
    effect: 'ef_007',
  },
  小水枪: { sound: '水枪冲洗', effect: 'ef_shuiqiang', effectScale: 0.6 },
  杀菌药水: { sound: '泡沫花洒', effect: 'penwu_hong' },
  吸水机: { sound: '烘干机', always: true, effect: 'xichengqi', effectScale: 0.8 },
};

/** Where each of them works, from its middle. */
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

/** The tools of a level, all at the same spot beside what is washed. */
export const washingTools = (names: string[], pic: (name: string) => Picture, x: number, y: number, ...motor: Node[]) =>
  names.map((name) => {
    const parts = name === '打磨机' ? motor : [];
    const node = tool(name, pic(name), x, y, TIPS[name]!, ...parts);
    return node.set({ scale: 1.15 });
  });
