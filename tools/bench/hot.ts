// The engine's hot paths, ready to be measured in Node and in a browser alike.

import {
  countVisible,
  forever,
  inTurn,
  Node,
  Picture,
  run,
  type SheetData,
  Sprite,
  to,
  WHITE,
  world,
} from '../../src/engine';
import { Scratch_ticket, scratchLayer } from '../../src/gameform/script/scratch/Scratch_ticket';

export interface HotPath {
  name: string;
  /** Milliseconds that one run may take. */
  limit: number;
  /** Sets the stage; what it answers is one run, and may give a result that must be the same everywhere. */
  prepare(): () => unknown;
}

export interface Reading {
  name: string;
  limit: number;
  milliseconds: number;
  result: unknown;
}

/** A disc that fills its picture, with the coverage that the build would write for it. */
function disc(width: number, height: number): Picture {
  const columns = Math.ceil(width / 2);
  const bits = new Uint8Array(Math.ceil((columns * Math.ceil(height / 2)) / 8));
  for (let y = 0; y < height; y += 2) {
    for (let x = 0; x < width; x += 2) {
      const at = (y / 2) * columns + x / 2;
      if (Math.hypot(x / width - 0.5, y / height - 0.5) < 0.5) bits[at >> 3]! |= 1 << (at & 7);
    }
  }
  const sheet: SheetData = { name: 'bench', pages: [], density: 1, pictures: {} };
  const cover = btoa(String.fromCharCode(...bits));
  return new Picture('disc', sheet, { frame: [0, 0, width, height], at: [0, 0], size: [width, height], cover });
}

/** A dirty layer as the levels have them, with a tool that goes to and fro over it. */
function scrubbed() {
  const picture = disc(600, 400);
  const layer = scratchLayer(new Node('layer', { width: 600, height: 400 }), true, new Sprite('dirt', picture));
  world.open(new Node('scene').add(layer));
  const ticket = layer.getComponent(Scratch_ticket)!;
  ticket.onInit(50, 80);
  let step = 0;
  const scrub = () => {
    if (++step % 200 === 0) ticket.reset();
    ticket.setClearMask({ x: 260 * Math.sin(step / 7), y: ((step * 7) % 360) - 180 });
  };
  return { layer, scrub };
}

export const hotPaths: HotPath[] = [
  {
    name: 'a frame of 500 nodes, 50 of them moving',
    limit: 0.5,
    prepare() {
      const scene = new Node('scene');
      for (let i = 0; i < 50; i++) {
        const group = new Node('group');
        for (let j = 0; j < 9; j++) group.add(new Sprite('item', WHITE, { x: j * 10 }));
        scene.add(group);
      }
      world.open(scene);
      for (const group of scene.children) {
        const there = to(0.4, { x: 100, y: 50, angle: 20, scale: 1.2 });
        run(group, forever(inTurn(there, to(0.4, { x: 0, y: 0, angle: 0, scale: 1 }))));
      }
      return () => world.step(1 / 30);
    },
  },
  { name: 'a step of a scratch tool', limit: 0.2, prepare: () => scrubbed().scrub },
  {
    name: 'the pixels left of a layer of 600 x 400',
    limit: 2,
    prepare() {
      const { layer, scrub } = scrubbed();
      for (let i = 0; i < 60; i++) scrub();
      return () => countVisible(layer);
    },
  },
];

/** The middle one of many runs. */
export function measure({ name, limit, prepare }: HotPath): Reading {
  const run = prepare();
  const result = run();
  for (let i = 0; i < 300; i++) run();
  const times: number[] = [];
  for (let i = 0; i < 40; i++) {
    const start = performance.now();
    for (let j = 0; j < 10; j++) run();
    times.push((performance.now() - start) / 10);
  }
  return { name, limit, milliseconds: times.sort((a, b) => a - b)[20]!, result };
}

export const measureAll = () => hotPaths.map(measure);
