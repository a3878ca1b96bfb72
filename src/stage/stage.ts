// The screen: it draws the engine's tree and brings it touches and time.

import 'pixi.js/browser';
import { family, url } from 'virtual:letters';
import { Container, type ImageSource, type Renderer, WebGLRenderer } from 'pixi.js';
import { log, type SheetData, world } from '../engine';
import { sharpness } from './labelArt';
import { watchPointers } from './pointers';
import { dropSheet, loadSheet } from './sheets';
import { Views } from './view';
import { Fit } from './window';

/** Finer pixels cost a phone more than an eye gains. */
const FINEST = 2;
const BACKGROUND = 0xfff1da;

async function loadLetters() {
  try {
    document.fonts.add(await new FontFace(family, `url(${url})`).load());
  } catch (error) {
    log.error('the letters cannot be loaded', error);
  }
}

export class Stage {
  private readonly root = new Container();
  private readonly fit = new Fit();
  private readonly views: Views;
  private readonly pauses = new Set<(isPaused: boolean) => void>();
  private holds = 0;
  private last = 0;
  private isStale = true;

  static async open(): Promise<Stage> {
    const renderer = new WebGLRenderer() as Renderer;
    const options = { antialias: true, autoDensity: true, backgroundColor: BACKGROUND, clearBeforeRender: true };
    const resolution = Math.min(FINEST, window.devicePixelRatio);
    await Promise.all([renderer.init({ ...options, resolution } as Parameters<Renderer['init']>[0]), loadLetters()]);
    document.body.append(renderer.canvas as HTMLCanvasElement);
    return new Stage(renderer);
  }

  private constructor(private readonly renderer: Renderer) {
    this.views = new Views(renderer);
    window.addEventListener('resize', () => this.resize());
    this.resize();
    watchPointers(renderer.canvas as HTMLCanvasElement, (point) => this.fit.toWorld(point));
    document.addEventListener('visibilitychange', () => this.tellPause());
    renderer.runners.contextChange.add({ contextChange: () => this.redraw() });
  }

  // ---- window

  private resize() {
    const { fit, renderer, root } = this;
    fit.update();
    renderer.resize(fit.width, fit.height);
    root.scale.set(fit.scale);
    root.angle = fit.isUpright ? 90 : 0;
    root.position.set(0, fit.isUpright ? 0 : fit.height);
    sharpness.value = Math.max(1, fit.scale * renderer.resolution);
    this.redraw();
  }

  private redraw() {
    this.isStale = true;
  }

  // ---- time

  /** Plays in real time from now on. */
  run() {
    const frame = (now: number) => {
      const seconds = (now - this.last) / 1000;
      this.last = now;
      if (!this.isPaused) this.step(seconds);
      requestAnimationFrame(frame);
    };
    requestAnimationFrame((now) => {
      this.last = now;
      frame(now);
    });
  }

  /** One frame of the game, drawn. */
  step(seconds: number) {
    world.step(seconds);
    this.draw(seconds);
  }

  /** Draws what has changed since the last time; nothing is done when nothing has. */
  draw(seconds: number) {
    this.views.frame++;
    const scene = this.views.of(world.scene);
    const isOther = this.root.children[0] !== scene.container;
    if (isOther) {
      this.root.removeChildren();
      this.root.addChild(scene.container);
    }
    const hasChanged = scene.update(seconds);
    if (!hasChanged && !isOther && !this.isStale) return;
    this.isStale = false;
    this.renderer.render(this.root);
  }

  get isPaused() {
    return this.holds > 0 || document.hidden;
  }

  /** Play waits, and touches with it, until what this answers is called. */
  hold(): () => void {
    this.holds++;
    world.fingers.cancelAll();
    this.tellPause();
    let isHeld = true;
    return () => {
      if (!isHeld) return;
      isHeld = false;
      this.holds--;
      this.tellPause();
    };
  }

  /** Told when play stops and when it goes on. */
  onPause(run: (isPaused: boolean) => void) {
    this.pauses.add(run);
  }

  private tellPause() {
    for (const run of this.pauses) run(this.isPaused);
  }

  // ---- pictures

  /** A sheet is on the graphics card before it is shown, so that no frame waits for it. */
  readonly sheets = {
    load: (sheet: SheetData) => loadSheet(sheet, (source: ImageSource) => this.renderer.texture.initSource(source)),
    drop: dropSheet,
  };
}
