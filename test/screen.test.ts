// The showcase in a real browser, on a phone held upright: what only a browser can show.

import type { Browser, Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import type { NodeProps, Sprite } from '../src/engine';
import { browserPath, openBrowser } from '../tools/browser';

describe.runIf(browserPath())('on the screen', () => {
  let server: ViteDevServer;
  let browser: Browser;
  let page: Page;
  const WIDTH = 390;

  beforeAll(async () => {
    server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
    await server.listen();
    browser = await openBrowser();
    page = await browser.newPage({ viewport: { width: WIDTH, height: 844 }, hasTouch: true, isMobile: true });
    await page.goto(`${server.resolvedUrls!.local[0]}showcase.html?shot`);
    await page.waitForFunction(() => window.tidora?.isThere, null, { timeout: 60_000 });
    // With the letters all labels are written anew.
    await page.waitForFunction(() => document.fonts.size > 0, null, { timeout: 60_000 });
    await page.evaluate(() => window.tidora.step(0.5));
  }, 120_000);

  afterAll(async () => {
    await browser?.close();
    await server?.close();
  });

  test('nothing is drawn while nothing changes', async () => {
    const draw = () => page.evaluate(() => window.tidora.stage.draw());
    expect(await draw()).toBe(false);
    await page.evaluate(() => {
      window.tidora.hand.find('cake').x++;
    });
    expect([await draw(), await draw()]).toEqual([true, false]);
  });

  test('a thing lies on its parent, fades, and takes a colour', async () => {
    /** Red, green and blue where the slider's handle is. */
    const see = (change: NodeProps) =>
      page.evaluate((change) => {
        const { hand, stage } = window.tidora;
        const handle = hand.find('handle');
        const usual = { active: true, opacity: 255, color: 0xffffff, zIndex: 0 };
        handle.set({ ...usual, ...change });
        stage.draw();
        handle.set(usual);
        // Held upright, the phone shows the world turned by a quarter.
        const { x, y } = handle.toWorld();
        const gl = document.querySelector('canvas')!.getContext('webgl2')!;
        const scale = gl.drawingBufferWidth / 750;
        const pixel = new Uint8Array(4);
        gl.readPixels(y * scale, gl.drawingBufferHeight - x * scale, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
        return [...pixel.slice(0, 3)];
      }, change);
    const groove = await see({ active: false });
    const handle = await see({});
    expect(handle, 'the groove does not cover its handle').not.toEqual(groove);
    expect(await see({ zIndex: -1 }), 'unless the handle lies behind it').toEqual(groove);
    const half = handle.map((value, i) => expect.closeTo((value + groove[i]!) / 2, -1));
    expect(await see({ opacity: 128 }), 'the groove shines through a faded handle').toEqual(half);
    expect(await see({ color: 0xff0000 }), 'a handle that is dyed red').toEqual([handle[0], 0, 0]);
  });

  test('a large picture reaches the graphics card whole', async () => {
    // As text, for a test runner would change its import.
    const wrong = await page.evaluate(`(async () => {
      const { uploaded } = await import('/src/stage/upload.ts');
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
      const { texture } = renderer.texture.getGlSource(uploaded(canvas, renderer));
      gl.bindFramebuffer(gl.FRAMEBUFFER, gl.createFramebuffer());
      gl.framebufferTexture2D(gl.FRAMEBUFFER, gl.COLOR_ATTACHMENT0, gl.TEXTURE_2D, texture, 0);
      const pixels = new Uint8Array(height * 4);
      gl.readPixels(width - 1, 0, 1, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
      gl.bindFramebuffer(gl.FRAMEBUFFER, null);
      return pixels.findIndex((value, i) => value !== colour(i >> 2)[i & 3]);
    })()`);
    expect(wrong).toBe(-1);
  });

  test('the picture fits a phone that is turned, and a window that is zoomed', async () => {
    const window = await page.context().newCDPSession(page);
    const see = async (width: number, height: number, deviceScaleFactor: number) => {
      await window.send('Emulation.setDeviceMetricsOverride', { width, height, deviceScaleFactor, mobile: true });
      const look = () =>
        page.evaluate(async () => {
          // Pages hear of their window with the next frame.
          await new Promise(requestAnimationFrame);
          const canvas = document.querySelector('canvas')!;
          const { width, height } = canvas.getBoundingClientRect();
          return [width, height, canvas.width];
        });
      await expect
        .poll(look, { message: 'the picture fills the window' })
        .toEqual([width, height, Math.round(width * deviceScaleFactor)]);
    };
    await see(844, WIDTH, 1);
    await see(WIDTH, 844, 1);
    // As many pixels as before, and fewer units of the page.
    await see(312, 675, 1.25);
    await see(WIDTH, 844, 1);
  });

  test('a finger touches what it points at, though the picture is turned', async () => {
    const place = await page.evaluate(() => window.tidora.hand.find('teddy').toWorld());
    const scale = WIDTH / 750;
    await page.touchscreen.tap(place.y * scale, place.x * scale);
    const worn = await page.evaluate(() => (window.tidora.hand.find('toy') as Sprite).picture?.name);
    expect(worn).toBe('teddy');
  });

  test('a graphics card that was taken away draws the same picture when it comes back', async () => {
    await page.evaluate(() => {
      const { hand, step } = window.tidora;
      const easel = hand.find('erase').toWorld();
      hand.drag({ x: easel.x - 90, y: easel.y }, { x: easel.x + 90, y: easel.y + 40 });
      step(0.1);
    });
    const before = await page.screenshot();
    await page.evaluate(async () => {
      const gl = document.querySelector('canvas')!.getContext('webgl2')!;
      const card = gl.getExtension('WEBGL_lose_context')!;
      card.loseContext();
      await new Promise((go) => setTimeout(go, 50));
      window.tidora.stage.draw();
      card.restoreContext();
    });
    const isBack = async () => {
      await page.evaluate(() => window.tidora.stage.draw());
      return before.equals(await page.screenshot());
    };
    await expect.poll(isBack, { timeout: 20_000 }).toBe(true);
  }, 30_000);
});
