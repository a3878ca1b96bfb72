// Most tools, and every tray.

import type { Art } from '../define.ts';
import { TIPS } from '../tools/tips.ts';
import * as tools from '../tools.ts';

const all = new Map<string, unknown>(Object.entries(tools));

export const toolSamples: Record<string, Art> = Object.fromEntries([
  ...Object.keys(TIPS).map((name) => [`tool: ${name}`, (all.get(name) as () => Art)()]),
  ['tool: palette', tools.palette()],
  ['tool: foam', tools.foam()],
  ['tool: fileRoller', tools.fileRoller()],
  ['tool: gauze', tools.gauze()],
  ['tool: plaster', tools.plaster('')],
  ['tool: fork', tools.fork()],
  ['tool: spoon', tools.spoon()],
  ['tool: whisk', tools.whisk()],
  ['tool: rollingPin', tools.rollingPin()],
  ['tool: bowlAbove', tools.bowlAbove()],
  ['tool: potAbove', tools.potAbove()],
  ['tool: lidAbove', tools.lidAbove()],
  ...tools.TRAYS.map((material) => [`tray: ${material}`, tools.tray(224, 160, material)]),
]);
