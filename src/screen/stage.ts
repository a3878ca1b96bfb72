// temp
import { Container, type Renderer, Texture, WebGLRenderer, ImageSource } from 'pixi.js';
import { family, url } from 'virtual:letters';
import { type Node, type SheetData, world } from '../engine';
import { sources, View } from './view';

export async function openStage() {
  const font = new FontFace(family, `url(${url})`);
  document.fonts.add(await font.load());
  const renderer = new WebGLRenderer() as Renderer;
  await renderer.init({ width: innerWidth, height: innerHeight, antialias: true, background: 0xfff1da, resolution: Math.min(2, devicePixelRatio), autoDensity: true, preference: 'webgl' } as never);
  document.body.append(renderer.canvas as HTMLCanvasElement);
  const views = new WeakMap<Node, View>();
  const root = new Container();
  const stage = {
    renderer,
    scale: 1,
    view(node: Node) { let v = views.get(node); if (!v) views.set(node, (v = new View(node, stage))); return v; },
  };
  const fit = () => {
    renderer.resize(innerWidth, innerHeight);
    world.resize(innerWidth / innerHeight);
  };
  addEventListener('resize', fit);
  fit();
  const draw = (dt: number) => {
    root.removeChildren();
    const v = stage.view(world.scene);
    v.sync(dt);
    root.addChild(v.container);
    const s = innerHeight / world.view.height;
    root.scale.set(s);
    root.position.set(0, innerHeight);
    renderer.render(root);
  };
  const at = (e: PointerEvent) => ({ x: (e.clientX / innerHeight) * 750, y: 750 - (e.clientY / innerHeight) * 750 });
  const canvas = renderer.canvas as HTMLCanvasElement;
  canvas.style.touchAction = 'none';
  canvas.onpointerdown = (e) => world.fingers.start(e.pointerId, at(e));
  canvas.onpointermove = (e) => world.fingers.move(e.pointerId, at(e));
  canvas.onpointerup = (e) => world.fingers.end(e.pointerId, at(e));
  return {
    draw,
    async loadSheet(sheet: SheetData) {
      for (const page of sheet.pages) {
        if (sources.has(page)) continue;
        const blob = await (await fetch(page)).blob();
        const image = await createImageBitmap(blob, { premultiplyAlpha: 'premultiply' });
        sources.set(page, new Texture({ source: new ImageSource({ resource: image, alphaMode: 'premultiplied-alpha' }) }));
      }
    },
    dropSheet(_sheet: SheetData) {},
  };
}
