// The switch file of the short-video host turns features on and off without a new build.

import { log, type Node } from '../engine';
import { host } from '../host';
import { Lite } from '../script/framework/Lite';
import { findShortcut, isOnShortVideo } from '../script/platform/shortVideo/hostOffers';

export interface HostButtons {
  btnFocus: Node;
  btnCollection: Node;
  btnSubscribe: Node;
  btnAddDesk: Node;
  btnOpenAllLevel: Node;
}

const FLAGS = [
  'isOpenType2',
  'isShowNextBtn',
  'isOpenAllLevelLock',
  'isOpen',
  'isOpenLevelLockWindow',
  'isOpenRespawn',
] as const;

type SwitchFile = Partial<Record<(typeof FLAGS)[number], unknown>> & { closeLevelArr?: unknown[] | null };

/** Whether a response is a switch file. Some servers answer with an error page or message instead. */
function isSwitchFile(value: unknown): value is SwitchFile {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return false;
  const { closeLevelArr } = value as SwitchFile;
  return Array.isArray(closeLevelArr ?? []) && [...FLAGS, 'closeLevelArr'].some((key) => key in value);
}

/**
 * Hides the buttons that the switch file can show, then loads and applies this file. Without a valid file, the buttons
 * stay hidden and all other switches keep their values.
 */
export function readRemoteSwitches(buttons: HostButtons) {
  const { btnFocus, btnCollection, btnSubscribe, btnAddDesk, btnOpenAllLevel } = buttons;
  for (const button of [btnFocus, btnCollection, btnSubscribe, btnAddDesk, btnOpenAllLevel]) button.active = false;
  if (!isOnShortVideo()) return;
  const { contentServer, byte } = host.config;
  const address = `${contentServer}kvfo_config/${byte.version}/gmConfig.json`;
  Lite.resource.loadAsset(address, 'data', (error, file) => {
    if (!isSwitchFile(file)) return log.info('no switch file', error);
    apply(file, buttons);
    // Offer a desktop shortcut only if there is none yet.
    if (file.isOpen) findShortcut((exists) => void (btnAddDesk.active = !exists));
  });
}

function apply(file: SwitchFile, buttons: HostButtons) {
  const { myGame } = Lite;
  myGame.isOpenType2 = file.isOpenType2;
  myGame.isShowNextBtn = file.isShowNextBtn;
  myGame.isOpenAllLevelLock = file.isOpenAllLevelLock;
  myGame.isOpenTTWwitch = file.isOpen;
  myGame.isOpenLevelLockWindow = file.isOpenLevelLockWindow;
  myGame.isOpenRespawn = file.isOpenRespawn;
  buttons.btnOpenAllLevel.active = Boolean(file.isOpenAllLevelLock);
  for (const level of file.closeLevelArr ?? []) if (typeof level === 'number') Lite.data.setLevelIsOpen(level, false);
  for (const button of [buttons.btnCollection, buttons.btnSubscribe, buttons.btnFocus]) {
    button.active = Boolean(file.isOpen);
  }
}
