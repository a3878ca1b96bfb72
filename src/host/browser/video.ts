// A short film of our own in the place of a rewarded video: it can be watched, closed early, or fail.

import type { VideoOutcome } from '../host';

const SECONDS = 5;

export function playStandIn(parent: HTMLElement): Promise<VideoOutcome> {
  return new Promise((done) => {
    const film = document.createElement('div');
    film.className = 'host-video';
    film.innerHTML = `
      <p class="host-video-title">小猫剧场</p>
      <div class="host-video-scene"><i class="host-video-ball"></i><i class="host-video-paw"></i></div>
      <button type="button" data-outcome="closed" aria-label="关闭">✕</button>
      <p class="host-video-left"></p>
      <button type="button" data-outcome="finished" hidden>领取奖励</button>
      <button type="button" data-outcome="failed">放不出来？</button>`;
    const left = film.querySelector<HTMLElement>('.host-video-left')!;
    const buttons = Object.fromEntries(
      [...film.querySelectorAll('button')].map((button) => [button.dataset.outcome, button]),
    );

    let seconds = SECONDS;
    const tell = () => {
      left.textContent = seconds > 0 ? `${seconds} 秒后可领取奖励` : '看完啦！';
      buttons.finished!.hidden = seconds > 0;
      buttons.closed!.hidden = buttons.failed!.hidden = seconds <= 0;
    };
    const timer = setInterval(() => {
      seconds--;
      tell();
      if (seconds <= 0) clearInterval(timer);
    }, 1000);
    tell();

    film.addEventListener('click', ({ target }) => {
      const outcome = (target as HTMLElement).dataset.outcome as VideoOutcome | undefined;
      if (!outcome) return;
      clearInterval(timer);
      film.remove();
      done(outcome);
    });
    parent.append(film);
  });
}
