// The hot paths of the engine, to be measured both in Node.js and in a browser.

import {
  countVisible,
  forever,
  inTurn,
  lineCutPolygon,
  Node,
  Picture,
  type Polygon,
  PolygonSprite,
  run,
  type SheetData,
  Sprite,
  splitPolygon,
  to,
  WHITE,
  world,
} from '../../src/engine';
import { Solid } from '../../src/gameform/script/physics/Solid';
import { Space } from '../../src/gameform/script/physics/Space';
import { Scratch_ticket, scratchLayer } from '../../src/gameform/script/scratch/Scratch_ticket';

export interface HotPath {
  name: string;
  /** The most milliseconds that a run may take. */
  limit: number;
  /**
   * Prepares the scene and returns the function to measure. If that function returns a result, it must be the same in
   * Node.js and in the browser.
   */
  prepare(): () => unknown;
}

export interface Reading {
  name: string;
  limit: number;
  milliseconds: number;
  result: unknown;
}

/** Creates a round picture with a `cover`, like the pictures that the build creates. */
function disc(width: number, height: number): Picture {
  const runs = [0];
  let wasSeen = false;
  for (let y = 0; y < height; y += 2) {
    for (let x = 0; x < width; x += 2) {
      const isSeen = Math.hypot(x / width - 0.5, y / height - 0.5) < 0.5;
      if (isSeen !== wasSeen) runs.push(0);
      runs[runs.length - 1]!++;
      wasSeen = isSeen;
    }
  }
  const sheet: SheetData = { name: 'bench', pages: [], density: 1, pictures: {} };
  const cover = runs.map((run) => run.toString(36)).join(' ');
  return new Picture('disc', sheet, { frame: [0, 0, width, height], at: [0, 0], size: [width, height], cover });
}

/** Creates a dirty layer like those of the levels, and a function that moves a tool back and forth over it. */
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

/** Creates many round things in a box. Without `gravity`, the box is seen from above, like a billiard table. */
function heap(radii: number[], gravity: number, look: object) {
  const [width, height] = [340, 420];
  const wall = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });
  const box = new Node('box').with(Solid, {
    kind: 'led',
    forms: [
      wall(0, -height / 2, width, 30),
      wall(0, height / 2, width, 30),
      wall(-width / 2, 0, 30, height),
      wall(width / 2, 0, 30, height),
    ],
  });
  const things = radii.map((radius, i) =>
    new Node('thing', { x: (i % 5) * 58 - 116, y: Math.floor(i / 5) * 62 - 150 }).with(Solid, {
      forms: [{ radius }],
      ...look,
    }),
  );
  world.open(new Node('scene').with(Space, { gravity, rate: gravity ? 60 : 240 }).add(box, ...things));
  return { box, things };
}

/** Creates a slab that was cut into sixty parts. */
function sliced() {
  const slab = [
    { x: -270, y: -130 },
    { x: 270, y: -130 },
    { x: 270, y: 130 },
    { x: -270, y: 130 },
  ];
  const lines = [
    ...[-216, -162, -108, -54, 0, 54, 108, 162, 216].map((x) => [x, -150, x + 6, 150]),
    ...[-87, -43, 0, 43, 87].map((y) => [-300, y, 300, y + 4]),
  ];
  let parts: Polygon[] = [slab];
  for (const [x1, y1, x2, y2] of lines)
    parts = parts.flatMap((part) => {
      const cut = lineCutPolygon({ x: x1!, y: y1! }, { x: x2!, y: y2! }, part);
      return cut.length ? cut : [part];
    });
  const whole = new PolygonSprite('slab', WHITE, slab);
  const nodes = parts.map((part) => whole.copyOf(part));
  world.open(new Node('scene').add(...nodes));
  return nodes;
}

const hotPaths: HotPath[] = [
  {
    // A cheap phone needs four times as long, which is a quarter of a frame.
    name: 'a cut through sixty parts, and the triangles of the new parts',
    limit: 1,
    prepare() {
      const nodes = sliced();
      return () => {
        let count = 0;
        for (const node of nodes) {
          const parts = lineCutPolygon(
            node.toLocal({ x: -300, y: -90 }),
            node.toLocal({ x: 300, y: 100 }),
            node.polygon,
          );
          for (const part of parts) count += splitPolygon(node.copyOf(part).polygon).length / 3;
        }
        return count;
      };
    },
  },
  {
    name: 'a frame of 22 fruits in a shaking bottle',
    limit: 0.75,
    prepare() {
      const { box } = heap([...Array(14).fill(23), ...Array(8).fill(42)], 1500, { grip: 0.2 });
      let frame = 0;
      return () => {
        box.x = 15 * Math.sin(++frame / 4);
        world.step(1 / 60);
      };
    },
  },
  {
    name: 'a frame of 16 rolling billiard balls',
    limit: 0.75,
    prepare() {
      const { things } = heap(Array(16).fill(17), 0, { bounce: 0.94, grip: 0, drag: 0.62, brake: 55 });
      let frame = 0;
      return () => {
        if (++frame % 90 === 1) things[frame % 16]!.getComponent(Solid)!.speed = { x: 1900, y: 700 };
        world.step(1 / 60);
      };
    },
  },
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
    name: 'counting the visible pixels of a layer of 600 x 400',
    limit: 2,
    prepare() {
      const { layer, scrub } = scrubbed();
      for (let i = 0; i < 60; i++) scrub();
      return () => countVisible(layer);
    },
  },
];

/** Measures the median time of many runs. */
function measure({ name, limit, prepare }: HotPath): Reading {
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
