// The browser side of the engine: draws the scene, and forwards touches and time.

import { faces } from 'virtual:letters';
import { Container, type Renderer } from 'pixi.js';
import { log, photos, type SheetData, typing, world } from '../engine';
import { openCard } from './card';
import { Darkroom } from './darkroom';
import { forgetDiscs } from './disc';
import { Fineness } from './fineness';
import { writing } from './labelArt';
import { watchCard } from './loss';
import { watchKeys, watchPointers } from './pointers';
import { changes, dropSheet, loadSheet, reloadSheets } from './sheets';
import { Typing } from './typing';
import { Views } from './view';
import { Fit, watchWindow } from './window';

const BACKGROUND = 0xfff1da;
const FRAME = 1 / 30;
/**
 * In each frame, labels are drawn for this time, or for this share of the previous frame's duration if that is longer.
 * With only the fixed time, the texts of a new window would appear one by one on a phone with slow frames.
 */
const LABELS_MS = 3;
const LABELS_SHARE = 0.2;

/** After this time, a new resolution no longer waits until the picture stands still. */
const RESTLESS_MS = 5000;

/**
 * If the font has not loaded after this time, labels use a fallback font. This is also the pause before the first retry
 * of a failed download. Each further pause is twice as long.
 */
const LETTERS_LATE_MS = 3000;

/**
 * Loads one part of the font, with a timeout. A retry uses a different URL, because browsers do not request a URL again
 * while the first request is pending.
 */
function loadFace({ family, url }: (typeof faces)[number], pause: number) {
  const address = pause > LETTERS_LATE_MS ? `${url}?${pause}` : url;
  const silence = new Promise<never>((_, giveUp) => {
    setTimeout(() => giveUp(new Error(`${address} does not answer`)), pause * 4);
  });
  return Promise.race([new FontFace(family, `url(${address})`).load(), silence]);
}

/** Loads the parts of the font one after the other. After each part, all labels are drawn again. */
async function loadLetters([face, ...rest] = faces) {
  if (!face) return;
  const standIn = () => {
    writing.hasLetters = true;
  };
  setTimeout(standIn, LETTERS_LATE_MS);
  for (let pause = LETTERS_LATE_MS; ; pause *= 2) {
    try {
      document.fonts.add(await loadFace(face, pause));
      break;
    } catch (error) {
      log.warn('the font cannot be loaded', error);
      standIn();
      await new Promise((goOn) => setTimeout(goOn, pause));
    }
  }
  standIn();
  writing.edition++;
  if (rest.length) setTimeout(() => loadLetters(rest), LETTERS_LATE_MS);
}

export class Stage {
  private readonly root = new Container();
  private readonly fit = new Fit();
  private readonly fineness = new Fineness(() => {
    this.refitSince = performance.now();
  });
  private readonly views: Views;
  private readonly typing: Typing;
  /** Called with true when the WebGL context stays lost, and with false when the browser has restored it. */
  onBlind: (isBlind: boolean) => void = () => {};
  private holds = 0;
  private last = 0;
  private isStale = true;
  /**
   * Time at which a new resolution was chosen, or 0. Applying the resolution blocks the graphics card for a moment. So
   * `play` waits until the player touches nothing and the picture stands still. After `RESTLESS_MS`, `play` no longer
   * waits for the picture.
   */
  private refitSince = 0;
  /** Errors that were already logged. */
  private readonly told = new Set<string>();

  static async open(): Promise<Stage> {
    loadLetters();
    const renderer = await openCard(BACKGROUND);
    return new Stage(renderer, renderer.canvas as HTMLCanvasElement);
  }

  private constructor(
    private readonly renderer: Renderer,
    private readonly canvas: HTMLCanvasElement,
  ) {
    canvas.style.cssText +=
      'position:fixed;left:0;top:0;touch-action:none;-webkit-user-select:none;user-select:none;-webkit-touch-callout:none';
    document.body.append(canvas);
    this.views = new Views(renderer);
    photos.darkroom = new Darkroom(renderer, this.views);
    this.typing = typing.keyboard = new Typing(this.fit, canvas);
    watchWindow(() => {
      const { width, height } = this.fit;
      // A phone's keyboard can shrink the window. It may cover a part of the game, but must not squeeze it.
      if (!this.typing.isOpen || window.innerWidth !== width || window.innerHeight >= height) this.resize();
    });
    this.resize();
    watchPointers(canvas, (point) => this.fit.toWorld(point));
    watchKeys();
    document.addEventListener('visibilitychange', () => this.tellPause());
    renderer.runners.contextChange.add(this);
    // Pause the game while nothing can be drawn.
    let goOn = () => {};
    watchCard(canvas, {
      lost: () => {
        goOn = this.hold();
      },
      gone: () => this.onBlind(true),
      back: () => {
        this.onBlind(false);
        goOn();
      },
    });
  }

  /** Called by PixiJS when the browser has restored the WebGL context. All textures are lost. */
  contextChange() {
    forgetDiscs();
    reloadSheets(this.renderer);
    changes.count++;
    writing.firstKept = ++writing.edition;
    this.isStale = true;
  }

  // ---- window

  private resize() {
    const { canvas, fit, renderer, root } = this;
    fit.update();
    renderer.resize(fit.width, fit.height, this.fineness.value);
    // The canvas can have several pixels per CSS pixel, so its CSS size must be set separately.
    canvas.style.width = `${fit.width}px`;
    canvas.style.height = `${fit.height}px`;
    canvas.style.top = `${fit.top}px`;
    root.scale.set(fit.scale);
    root.angle = fit.isUpright ? 90 : 0;
    root.position.set(0, fit.isUpright ? 0 : fit.height);
    writing.sharpness = Math.max(1, fit.scale * renderer.resolution);
    writing.edition++;
    this.isStale = true;
    this.refitSince = 0;
    this.typing.place();
  }

  private refit(isStill: boolean) {
    if (isStill && !world.fingers.count) this.resize();
  }

  // ---- time

  /** Starts playing in real time. */
  run() {
    const frame = (now: number) => {
      // Request the next frame first, so that the game goes on after an error.
      requestAnimationFrame(frame);
      const seconds = (now - this.last) / 1000;
      this.last = now;
      if (this.isPaused) return;
      try {
        this.play(seconds, now);
      } catch (error) {
        this.isStale = true;
        this.tellOnce(error);
      }
    };
    requestAnimationFrame((now) => {
      this.last = now;
      frame(now);
    });
  }

  private play(seconds: number, now: number) {
    world.step(seconds);
    writing.left = Math.max(LABELS_MS, seconds * 1000 * LABELS_SHARE);
    const hasDrawn = this.draw();
    if (this.refitSince) this.refit(!hasDrawn || now > this.refitSince + RESTLESS_MS);
    else if (hasDrawn) this.fineness.judge(seconds);
  }

  /** Logs an error once. Most errors repeat in every frame. */
  private tellOnce(error: unknown) {
    if (this.told.has(String(error))) return;
    this.told.add(String(error));
    log.error('a picture could not be drawn:', error);
  }

  /** For tools: plays this many seconds at once, and draws the last frame. */
  step(seconds: number) {
    for (let left = seconds; left > 1e-9; left -= FRAME) world.step(Math.min(FRAME, left));
    this.draw();
  }

  /** Draws the scene if anything has changed. Returns whether the scene was drawn. */
  draw(): boolean {
    const { root } = this;
    const scene = this.views.of(world.scene);
    const isOther = root.children[0] !== scene.container;
    if (isOther) {
      root.removeChildren();
      root.addChild(scene.container);
    }
    const hasChanged = scene.update();
    if (!hasChanged && !isOther && !this.isStale) return false;
    this.isStale = false;
    this.renderer.render(root);
    return true;
  }

  get isPaused() {
    return this.holds > 0 || document.hidden;
  }

  /** Pauses the game and its touches. Returns a function that resumes it. */
  hold(): () => void {
    this.holds++;
    this.tellPause();
    let isHeld = true;
    return () => {
      if (!isHeld) return;
      isHeld = false;
      this.holds--;
      this.tellPause();
    };
  }

  private tellPause() {
    const { isPaused } = this;
    if (isPaused) {
      world.fingers.cancelAll();
      world.keys.releaseAll();
    }
    this.canvas.style.pointerEvents = isPaused ? 'none' : 'auto';
    // Do not count the pause as play time.
    this.last = performance.now();
  }

  // ---- pictures

  readonly sheets = {
    load: (sheet: SheetData) => loadSheet(sheet, this.renderer),
    drop: dropSheet,
  };
}
