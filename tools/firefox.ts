// Plays the built game in Firefox, through its built-in remote control. Firefox draws nothing without a screen, so it
// runs on a virtual one.

import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { connect, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Point } from '../src/engine';
import { onPath } from './browser.ts';
import { OPEN_EYES, rest, Touches, type Touching } from './touches.ts';

const [FIREFOX, SCREEN] = [onPath('firefox-esr', 'firefox'), onPath('xvfb-run')];
export const hasFirefox = FIREFOX !== undefined && SCREEN !== undefined;

type Answer = [type: number, id: number, error: { message: string } | null, result: { value?: unknown }];

export class Firefox extends Touches {
  private count = 0;
  private readonly waiting = new Map<number, (answer: Answer) => void>();

  private constructor(
    private readonly program: ChildProcess,
    private readonly profile: string,
    private readonly socket: Socket,
  ) {
    super();
    // Each message begins with its length in bytes.
    let heard = Buffer.alloc(0);
    socket.on('data', (part) => {
      heard = Buffer.concat([heard, part]);
      for (;;) {
        const start = heard.indexOf(':') + 1;
        const end = start + Number(heard.toString('utf8', 0, start - 1));
        if (!start || heard.length < end) return;
        const message = JSON.parse(heard.toString('utf8', start, end));
        heard = heard.subarray(end);
        // The first message is a greeting, and no array.
        if (Array.isArray(message)) this.waiting.get(message[1])?.(message as Answer);
      }
    });
  }

  static async open(): Promise<Firefox> {
    const profile = await mkdtemp(join(tmpdir(), 'tidora-firefox-'));
    await writeFile(join(profile, 'user.js'), 'user_pref("marionette.port", 0);');
    const options = ['--marionette', '--no-remote', '--profile', profile, '--width', '800', '--height', '480'];
    const program = spawn(SCREEN!, ['-a', FIREFOX!, ...options], {
      env: { ...process.env, HOME: profile, LIBGL_ALWAYS_SOFTWARE: '1' },
      stdio: 'ignore',
      detached: true,
    });
    let port = '';
    while (!port) {
      if (program.exitCode !== null) throw new Error('Firefox does not start');
      await rest(100);
      port = await readFile(join(profile, 'MarionetteActivePort'), 'utf8').catch(() => '');
    }
    const firefox = new Firefox(program, profile, connect(Number(port), '127.0.0.1'));
    await firefox.send('NewSession');
    return firefox;
  }

  private async send(command: string, parameters: object = {}) {
    const id = ++this.count;
    const text = JSON.stringify([0, id, `WebDriver:${command}`, parameters]);
    const answer = new Promise<Answer>((tell) => this.waiting.set(id, tell));
    this.socket.write(`${Buffer.byteLength(text)}:${text}`);
    const [, , error, result] = await answer;
    this.waiting.delete(id);
    if (error) throw new Error(`${command}: ${error.message}`);
    return result.value;
  }

  private run(work: string, argument: unknown = null) {
    const script = `const [argument, done] = arguments; (async () => ${work})().then(done)`;
    return this.send('ExecuteAsyncScript', { script, args: [argument] });
  }

  /** Opens the game and waits until it runs. */
  async start(address: string) {
    // Run `OPEN_EYES` twice. The first time, it may only load the game's modules without finding the game. If it fails
    // both times, it came too early and disturbed the start of the game. Then reload the page.
    const look = async () => {
      await rest(1000);
      return this.run(OPEN_EYES);
    };
    do {
      await this.send('Navigate', { url: address });
      while (await this.run(`Boolean(document.getElementById('wait'))`)) await rest(100);
    } while (!(await look()) && !(await look()));
  }

  evaluate<Answer, Argument = undefined>(work: (argument: Argument) => Answer, argument?: Argument) {
    return this.run(`(${work})(argument)`, argument) as Promise<Awaited<Answer>>;
  }

  protected touch(type: Touching, at?: Point) {
    const move = at && { type: 'pointerMove', x: Math.round(at.x), y: Math.round(at.y), duration: 0 };
    const press = { touchStart: 'pointerDown', touchMove: null, touchEnd: 'pointerUp' }[type];
    const actions = [move, press && { type: press, button: 0 }].filter(Boolean);
    return this.send('PerformActions', {
      actions: [{ type: 'pointer', id: 'finger', parameters: { pointerType: 'touch' }, actions }],
    });
  }

  async close() {
    this.socket.destroy();
    const isOver = new Promise((goOn) => this.program.once('exit', goOn));
    // Also ends the virtual screen.
    process.kill(-this.program.pid!);
    await isOver;
    await rm(this.profile, { recursive: true, force: true, maxRetries: 10, retryDelay: 200 });
  }
}
