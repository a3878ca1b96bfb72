// A short cartoon instead of a rewarded video. The player can watch it, close it early, or make it fail.

import type { VideoOutcome } from '../host';

const SECONDS = 5;

/** The cat, which follows the ball in the cartoon. */
export const CAT = `<svg viewBox="0 0 120 100">
  <path d="M20 42C12 14 18 4 26 6c8 2 20 12 26 20zM100 42c8-28 2-38-6-36-8 2-20 12-26 20z" fill="#E5822F"/>
  <ellipse cx="60" cy="56" rx="50" ry="40" fill="#F7A552"/><ellipse cx="60" cy="76" rx="26" ry="16" fill="#FFF1DA"/>
  <circle cx="40" cy="52" r="7" fill="#3A2116"/><circle cx="80" cy="52" r="7" fill="#3A2116"/>
  <circle cx="38" cy="49" r="2.500" fill="#fff"/><circle cx="78" cy="49" r="2.500" fill="#fff"/>
  <path d="M54 64h12l-6 6z" fill="#FF6B5C"/><path d="M60 70c-2 8-12 6-14 2M60 70c2 8 12 6 14 2" fill="none" stroke="#8A4A24" stroke-width="3"/>
</svg>`;

export function playStandIn(parent: HTMLElement): Promise<VideoOutcome> {
  return new Promise((done) => {
    const film = document.createElement('div');
    film.className = 'host-video';
    film.innerHTML = `
      <p class="host-video-title">小猫剧场</p>
      <div class="host-video-scene"><i class="host-video-ball"></i>${CAT}</div>
      <button type="button" data-outcome="closed" aria-label="关闭">×</button>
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
