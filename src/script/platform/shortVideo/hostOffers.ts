// Services of the short-video host: favourites, desktop shortcuts, and following the game's account. On other
// platforms, these functions do nothing.

import { log } from '../../../engine';
import { shortVideo } from '../../../host';
import { Lite } from '../../framework/Lite';

export const isOnShortVideo = () => shortVideo() !== undefined;

export function followTTCount() {
  const { myGame, data } = Lite;
  if (!myGame.isOpenTTWwitch || myGame.isHasFollowTT) return;
  shortVideo()?.openAwemeUserProfile({
    success: () => {
      myGame.isHasFollowTT = true;
      if (data.getHasFollowTT()) return;
      data.addPower(3, true);
      data.setHasFollowTT();
    },
  });
}

export function onCollection(done?: (isFavorited: boolean) => void) {
  shortVideo()?.showFavoriteGuide({
    type: 'customize',
    success: ({ isFavorited }) => {
      log.info('isFavorited', isFavorited);
      done?.(isFavorited);
    },
    fail: () => log.info('自定义弹窗展示失败'),
  });
}

export function addToZM() {
  shortVideo()?.addShortcut({
    success: () => {
      log.info('添加成功');
      Lite.ui.showToast('添加桌面成功');
    },
    fail: (error) => {
      Lite.ui.showToast('添加桌面失败');
      log.info('添加失败', error);
    },
  });
}

/** Reports whether there is a shortcut on the desktop. If the host does not know, the answer is true. */
export function findShortcut(tell: (exists: boolean) => void) {
  shortVideo()?.checkShortcut({
    success: ({ status }) => {
      log.info('检查快捷方式', status);
      tell(status === undefined || Number(status.exist) !== 0);
    },
    fail: ({ errMsg }) => {
      log.info('检查快捷方式失败', errMsg);
      tell(true);
    },
  });
}
