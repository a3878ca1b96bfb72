// Shows the showcase in a real browser that imitates an upright phone, to test what only a browser can show.

import type { Browser, Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import type { Node, NodeProps, Particles, Point, Sprite } from '../src/engine';
import { browserPath, openBrowser } from '../tools/browser';

/**
 * Functions given to page.evaluate run in the browser and cannot see variables of this file. What
 * they share is therefore attached to the window of the page by the setup below.
 */
declare global {
  interface Window {
    engine: typeof import('../src/engine');
    /** Returns red, green and blue of the pixel at a position in world space. */
    colourAt(place: Point): number[];
    /** Loses the graphics context, calls `meanwhile`, and restores the context. */
    loseCard(meanwhile?: () => void): Promise<void>;
  }
}

/** Allows small differences that are not visible. */
const alike = (colour: number[]) => colour.map((value) => expect.closeTo(value, -1));

// Without an installed browser the whole group is skipped instead of failing.
describe.runIf(browserPath())('in the browser', () => {
  let server: ViteDevServer;
  let browser: Browser;
  // All tests use this one page in turn, so whatever a test changes and does not restore is still
  // there for the next one.
  let page: Page;
  // In portrait, 750 world units lie across this width, so one unit is 390 / 750 = 0.52 CSS
  // pixels.
  const WIDTH = 390;

  beforeAll(async () => {
    // Port 0 asks for any free port. Watching and hot reloading are off, so that a file saved
    // during the run cannot reload the page in the middle of a test.
    server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
    await server.listen();
    browser = await openBrowser();
    page = await browser.newPage({ viewport: { width: WIDTH, height: 844 }, hasTouch: true, isMobile: true });
    // The address can be read only now, because the server knows its port after it has begun to
    // listen.
    await page.goto(`${server.resolvedUrls!.local[0]}showcase.html?shot`);
    await page.waitForFunction(() => window.tidora?.isThere, null, { timeout: 60_000 });
    // Wait for the font: all labels are drawn again when it has loaded.
    await page.waitForFunction(() => document.fonts.size > 0, null, { timeout: 60_000 });
    await page.evaluate(() => window.tidora.step(0.5));
    // Pass the code as a string: in a function, the test runner would change the import.
    await page.evaluate("import('/src/engine/index.ts').then((engine) => void Object.assign(window, { engine }))");
    await page.evaluate(() => {
      // A canvas returns its existing context when asked again for the same type, so this is the
      // one the stage draws with.
      const gl = document.querySelector('canvas')!.getContext('webgl2')!;
      const pixel = new Uint8Array(4);
      window.colourAt = ({ x, y }) => {
        const { stage } = window.tidora;
        // Pixels can only be read right after drawing, so force a new frame.
        window.engine.world.scene.x += 1e-6;
        stage.draw();
        // In portrait, the world is rotated by 90 degrees.
        const scale = gl.drawingBufferWidth / 750;
        // Rows are counted from the bottom, hence the subtraction. With a buffer 390 pixels wide,
        // the place (100, 200) is read at column 104, 52 pixels below the top.
        gl.readPixels(y * scale, gl.drawingBufferHeight - x * scale, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
        return [...pixel.slice(0, 3)];
      };
      window.loseCard = async (meanwhile) => {
        // Must be fetched before the loss, because a lost context no longer hands out extensions.
        const card = gl.getExtension('WEBGL_lose_context')!;
        // The promise resolves one task after the event, so that the other listeners for it, such
        // as those of the renderer, have finished first.
        const hear = (type: string) =>
          new Promise((go) => gl.canvas.addEventListener(type, () => setTimeout(go), { once: true }));
        // The listener has to be in place before the context is dropped, or the event could be
        // missed.
        const lost = hear('webglcontextlost');
        card.loseContext();
        // The browser can restore the context only after it has reported the loss.
        await lost;
        meanwhile?.();
        const restored = hear('webglcontextrestored');
        card.restoreContext();
        await restored;
      };
    });
  }, 120_000);

  // If the setup failed early, the browser or the server may not exist, hence the question marks.
  afterAll(async () => {
    await browser?.close();
    await server?.close();
  });

  test('the stage draws every change immediately, and nothing without a change', async () => {
    const missed = await page.evaluate(() => {
      const { hand, stage } = window.tidora;
      const missed: string[] = [];
      for (const name of ['ball', 'text']) {
        const node = hand.find(name);
        // A copy of the node's own fields, used both as the list of fields to try and to restore
        // them afterwards.
        const before = { ...node };
        for (const [field, value] of Object.entries(before)) {
          // Numbers grow by one and booleans flip. Fields of other types have no entry and are
          // skipped, except the text, which gets a new string.
          const others: Record<string, unknown> = { number: Number(value) + 1, boolean: !value };
          const other = field === 'text' ? '好' : others[typeof value];
          if (other === undefined) continue;
          // This first call must find nothing to draw. It also proves that the change made next is
          // the sole reason for the second call to draw.
          if (stage.draw()) missed.push(`${name} is drawn again although ${field} has not changed`);
          Object.assign(node, { [field]: other });
          if (!stage.draw()) missed.push(`${name} is not drawn again after ${field} has changed`);
        }
        Object.assign(node, before);
        // Draws the restored node, so that the next one starts without a pending change.
        stage.draw();
      }
      return missed;
    });
    expect(missed).toEqual([]);
  });

  test('the stage draws nodes with their order, rotation, opacity and colour', async () => {
    /** Returns the colour at the handle of the slider. */
    const see = (change: NodeProps, angle = 0) =>
      page.evaluate(
        ([change, angle]) => {
          const handle = window.tidora.hand.find('handle');
          const usual = { active: true, opacity: 255, color: 0xffffff, zIndex: 0, x: 100 };
          handle.set({ ...usual, ...change });
          handle.parent!.angle = angle;
          // The position is taken after the changes, so the sample follows the handle when its
          // parent turns. The usual values are set again before returning, because the page is
          // shared.
          const colour = window.colourAt(handle.toWorld());
          handle.set(usual);
          handle.parent!.angle = 0;
          return colour;
        },
        [change, angle] as const,
      );
    // With the handle hidden, the same pixel shows the groove, which serves as the reference for
    // the cases below.
    const groove = await see({ active: false });
    const handle = await see({});
    expect(handle, 'the handle is above the groove').not.toEqual(alike(groove));
    expect(await see({ zIndex: -1 }), 'the handle is hidden behind the groove').toEqual(alike(groove));
    expect(await see({}, 60), 'the handle turns with the groove').toEqual(alike(handle));
    // An opacity of 128 out of 255 is about one half, so the expected colour is the average of
    // both. The comparison accepts differences below 5 per channel.
    const half = handle.map((value, i) => (value + groove[i]!) / 2);
    expect(await see({ opacity: 128 }), 'the groove is visible through a faded handle').toEqual(alike(half));
    // Tinting multiplies the channels: red is kept, green and blue become 0.
    expect(await see({ color: 0xff0000 }), 'the handle is tinted red').toEqual(alike([handle[0]!, 0, 0]));
  });

  test('a finger wipes off mud and paints a picture, even while the layer moves', async () => {
    const [board, mud, wiped, shaken, painted] = await page.evaluate(() => {
      const { hand, step } = window.tidora;
      const [erase, paint] = ['erase', 'paint'].map((name) => hand.find(name)) as [Node, Node];
      const see = (easel: Node) => window.colourAt(easel.toWorld());
      // Strokes 120 units across the middle of the easel, where the colour is read, and then lets
      // a tenth of a second pass.
      const rub = (easel: Node) => {
        const { x, y } = easel.toWorld();
        hand.drag({ x: x - 60, y }, { x: x + 60, y });
        step(0.1);
      };
      // The easel for painting is still empty and shows the bare board, the other one shows mud.
      // The order must match the names that receive the result.
      const before = [see(paint), see(erase)];
      rub(erase);
      rub(paint);
      const after = see(erase);
      // Moves the layer by one unit to and fro and draws after each move. Nine moves leave it one
      // unit to the left, so the wiped spot has to survive both the repeated drawing and the
      // shift.
      for (let i = 0; i < 9; i++) {
        erase.find('picture')!.x += i % 2 ? 1 : -1;
        see(erase);
      }
      return [...before, after, see(erase), see(paint)];
    });
    expect(mud, 'there is mud on the board').not.toEqual(alike(board));
    expect(wiped, 'the board under the mud').toEqual(alike(board));
    expect(shaken, 'the board under moving mud').toEqual(alike(board));
    expect(painted, 'a picture on the board').not.toEqual(alike(board));
  });

  test('the stage draws particles at their positions', async () => {
    const seen = await page.evaluate(() => {
      const { hand, step } = window.tidora;
      const cheer = hand.find('view').find('cheer') as Particles;
      cheer.active = true;
      step(0.3);
      // The positions are kept, so that the same pixels can be compared with and without the
      // particles.
      const places = cheer.emitter.particles.slice(0, 8).map((spark) => cheer.toWorld(spark));
      const look = () => places.map((place) => String(window.colourAt(place)));
      const sparks = look();
      cheer.active = false;
      // A colour that changes when the particles are hidden proves that a spark was drawn there. A
      // few of the eight may fail to differ, which is why more than five is enough.
      return look().filter((colour, i) => colour !== sparks[i]).length;
    });
    expect(seen, 'number of visible sparks out of eight').toBeGreaterThan(5);
  });

  test('the stage draws a part of a cut picture, and a photograph of a node', async () => {
    const { wall, upper, lower, thing, photo } = await page.evaluate(() => {
      const { PolygonSprite, photograph, Sprite, worldBox } = window.engine;
      const view = window.tidora.hand.find('view');
      const cake = window.tidora.hand.find('cake') as Sprite;
      const [x, y] = [300, 200];
      const see = (up = 0) => window.colourAt(view.toWorld({ x, y: y + up }));
      // The bare wall is read before anything is added at this position.
      const wall = see(20);

      // The corners are (-50, -50), (50, -50), (50, 0) and (-50, 0), so 20 units above the middle
      // lies outside the part and 20 below lies inside it.
      const lowerHalf = [-50, 50, 50, -50].map((x, i) => ({ x, y: i < 2 ? -50 : 0 }));
      const part = new PolygonSprite('part', cake.picture!, lowerHalf, {}, { x, y });
      view.add(part);
      const [upper, lower] = [see(20), see(-20)];
      // The part must go before the photograph appears at the same position, or both would be in
      // the picture.
      part.destroy();

      const print = new Sprite('print', photograph([cake], worldBox(cake)), { x, y });
      view.add(print);
      const photo = see();
      print.destroy();
      return { wall, upper, lower, thing: window.colourAt(cake.toWorld()), photo };
    });
    expect(upper, 'the wall where the upper half was').toEqual(alike(wall));
    expect(lower, 'the lower half').not.toEqual(alike(wall));
    expect(photo, 'a photograph of the cake').toEqual(alike(thing));
  });

  test('the stage uploads large pictures completely, even in several parts with a lost context in between', async () => {
    // Pass the code as a string: in a function, the test runner would change the import.
    const wrong = await page.evaluate(`(async () => {
      const { uploaded, uploadedInTurns } = await import('/src/stage/upload.ts');
      const [width, height] = [500, 1500];
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      const pen = canvas.getContext('2d');
      const colour = (y) => [y % 256, y >> 8, 99, 255];
      for (let y = 0; y < height; y++) {
        pen.fillStyle = 'rgb(' + colour(y).slice(0, 3) + ')';
        pen.fillRect(0, y, width, 1);
      }
      const { renderer } = tidora.stage;
      const { gl } = renderer;
      const check = (source) => {
        const { texture } = renderer.texture.getGlSource(source);
        const frame = gl.createFramebuffer();
        gl.bindFramebuffer(gl.FRAMEBUFFER, frame);
        gl.framebufferTexture2D(gl.FRAMEBUFFER, gl.COLOR_ATTACHMENT0, gl.TEXTURE_2D, texture, 0);
        const pixels = new Uint8Array(height * 4);
        gl.readPixels(width - 1, 0, 1, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
        gl.bindFramebuffer(gl.FRAMEBUFFER, null);
        gl.deleteFramebuffer(frame);
        return pixels.findIndex((value, i) => value !== colour(i >> 2)[i & 3]);
      };
      const wrong = [check(uploaded(canvas, renderer))];
      // Let the clock jump at each call, so that each upload turn has time for only one portion.
      const { now } = performance;
      let late = 0;
      performance.now = () => now.call(performance) + (late += 5);
      const { setTimeout } = window;
      let goOn;
      window.setTimeout = (run) => (goOn = run);
      const coming = uploadedInTurns(canvas, renderer);
      window.setTimeout = setTimeout;
      await loseCard();
      goOn();
      wrong.push(check(await coming), check(await uploadedInTurns(canvas, renderer)));
      performance.now = now;
      return wrong;
    })()`);
    // Each row of the test picture has its own colour: row 300 is 300 % 256 = 44 and 300 >> 8 = 1.
    // A row that is missing or shifted gives the index of its first wrong byte, and -1 means none.
    // The three checks are a single upload, one in turns with a loss in between, and one in turns
    // without.
    expect(wrong).toEqual([-1, -1, -1]);
  });

  test('the canvas fits the window after the phone is turned or the page is zoomed', async () => {
    const window = await page.context().newCDPSession(page);
    // The result is polled, because the page learns of its new size some time after the command.
    // The CSS size must equal the window, and the canvas must have as many pixels across as the
    // device.
    const see = async (width: number, height: number, deviceScaleFactor: number) => {
      await window.send('Emulation.setDeviceMetricsOverride', { width, height, deviceScaleFactor, mobile: true });
      const look = () =>
        page.evaluate(async () => {
          // The page notices its new size in the next frame.
          await new Promise(requestAnimationFrame);
          const canvas = document.querySelector('canvas')!;
          const { width, height } = canvas.getBoundingClientRect();
          return [width, height, canvas.width];
        });
      await expect
        .poll(look, { message: 'the canvas fills the window' })
        .toEqual([width, height, Math.round(width * deviceScaleFactor)]);
    };
    await see(844, WIDTH, 1);
    await see(WIDTH, 844, 1);
    // The same number of device pixels, but fewer CSS pixels.
    await see(312, 675, 1.25);
    // Back to the size from the setup, on which the scale in the next tests is based.
    await see(WIDTH, 844, 1);
  });

  test('touches hit the correct node when the picture is rotated', async () => {
    const place = await page.evaluate(() => window.tidora.hand.find('teddy').toWorld());
    const scale = WIDTH / 750;
    // The picture is turned, so the world's y runs across the phone and its x runs down from the
    // top.
    await page.touchscreen.tap(place.y * scale, place.x * scale);
    const worn = await page.evaluate(() => (window.tidora.hand.find('toy') as Sprite).picture?.name);
    expect(worn).toBe('teddy');
  });

  test('an item goes home when a phone call interrupts the touch', async () => {
    const [home, held, after] = await page.evaluate(() => {
      const { hand, step } = window.tidora;
      const ball = hand.find('ball');
      // Read once, before the touch, so that the three events are placed relative to the ball's
      // home and not to where it has moved.
      const { x, y } = ball.toWorld();
      const scale = window.innerWidth / 750;
      const touch = (type: string, up = 0) => {
        // Upwards in the world is to the right on the phone: 200 units move the finger by 104 CSS
        // pixels. The same pointer number makes the events belong to one finger.
        const place = { clientX: (y + up) * scale, clientY: x * scale };
        document.querySelector('canvas')!.dispatchEvent(new PointerEvent(type, { pointerId: 9, ...place }));
        step(0.5);
        return Math.round(ball.y);
      };
      // The entries are evaluated in order, which makes them one touch: down, move, then cancelled
      // by the system instead of released.
      return [touch('pointerdown'), touch('pointermove', 200), touch('pointercancel', 200)];
    });
    expect(held).toBe(home! + 200);
    expect(after).toBe(home);
  });

  test('the stage draws the same picture after the graphics context was lost', async () => {
    await page.evaluate(() => {
      const { hand, step } = window.tidora;
      const easel = hand.find('erase').toWorld();
      // Wipes a slanting stroke first, so that the picture to be restored includes something made
      // by a finger.
      hand.drag({ x: easel.x - 90, y: easel.y }, { x: easel.x + 90, y: easel.y + 40 });
      step(0.1);
    });
    const before = await page.screenshot();
    // Drawing while the context is gone must not throw, or this call would fail.
    await page.evaluate(() => window.loseCard(() => window.tidora.stage.draw()));
    const isBack = async () => {
      await page.evaluate(() => window.tidora.stage.draw());
      // Compares the screenshots byte by byte, so a single different pixel counts. It is repeated
      // for up to 20 seconds, since the picture may need several frames to return.
      return before.equals(await page.screenshot());
    };
    await expect.poll(isBack, { timeout: 20_000 }).toBe(true);
  }, 30_000);

  test('the stage draws all labels again after a lost context, even on a phone that needs several frames for them', async () => {
    const faults: string[] = [];
    // Errors in the browser's console do not fail a test by themselves, so they are collected here
    // and checked at the end.
    page.on('console', (message) => void (message.type() === 'error' && faults.push(message.text())));
    const drawn = await page.evaluate(async () => {
      const { hand, stage, step } = window.tidora;
      const cheer = hand.find('view').find('cheer') as Particles;
      const frames = async (count: number) => {
        for (let i = 0; i < count; i++) await new Promise(requestAnimationFrame);
      };
      // Wait until some sparks are flying and others have disappeared.
      cheer.active = true;
      step(1.2);
      // Keeps the real clock, bound to its object, because the replacement below calls it and must
      // not call itself.
      const now = performance.now.bind(performance);
      let late = 0;
      // The clock gains 5 milliseconds at each call, so work that watches its time seems slow and
      // is spread over several frames.
      performance.now = () => now() + (late += 5);
      stage.run();
      await frames(3);
      await window.loseCard();
      await new Promise((go) => setTimeout(go, 500));
      await frames(30);
      // The true clock returns before the pixels are read.
      performance.now = now;
      const text = hand.find('text');
      // 24 points, 4 units apart, from -48 to 44 along the middle of the label, so that some of
      // them hit a letter.
      const places = Array.from({ length: 24 }, (_, i) => text.toWorld({ x: i * 4 - 48, y: 0 }));
      const look = () => String(places.map(window.colourAt));
      const written = look();
      text.active = false;
      // Hiding the label must change at least one of these colours; if it changes none, the label
      // was not visible before.
      return look() !== written;
    });
    expect(faults).toEqual([]);
    expect(drawn, 'the label is visible again').toBe(true);
  }, 30_000);
});
