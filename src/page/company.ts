// Messages in the page while the game loads, with a button if the player can do something.

const STILL_SHORT_MS = 5000;

let timer: ReturnType<typeof setTimeout>;

export function tell(words: string, act?: () => void) {
  clearTimeout(timer);
  const wait = document.getElementById('wait');
  const button = wait?.querySelector('button');
  if (!wait || !button) return;
  wait.querySelector('span')!.textContent = words;
  button.hidden = !act;
  button.onclick = act ?? null;
}

/** Shows that the game is loading. After a while, a button lets the player restart stalled downloads with `hurry`. */
export function keepCompany(hurry: () => void) {
  tell('小猫正在赶来...');
  const act = () => {
    hurry();
    keepCompany(hurry);
  };
  timer = setTimeout(() => tell('小猫还在路上，请再等一等...', act), STILL_SHORT_MS);
}
