// The login and the subscription to messages. Only the short-video host supports them.

import { log } from '../../../engine';
import { settings, shortVideo } from '../../../host';
import { Lite } from '../../framework/Lite';

interface LoginData {
  /** The player's ID on the host. */
  userUid: string | number;
}

class BaseNetPlatform {
  /**
   * A missing service and a reported failure both give null instead of a rejection, so
   * `NetMgr.login` then stores null in `loginData`.
   */
  login(): Promise<LoginData | null> {
    return new Promise((done) => {
      const service = shortVideo();
      if (!service?.login) return done(null);
      const fail = (error?: unknown) => {
        log.info('登录失败', error);
        done(null);
      };
      // An answer without an ID counts as a failure. Only undefined is refused, so an ID of 0
      // would pass.
      service.login({ success: ({ userUid }) => (userUid === undefined ? fail() : done({ userUid })), fail });
    });
  }

  subscribe() {
    const { newsTemplate } = settings;
    const end = (ok: boolean) => Lite.ui.showToast(ok ? '订阅成功！' : '订阅失败！');
    shortVideo()?.requestSubscribeMessage?.({
      tmplIds: [newsTemplate],
      // The request can succeed although the player declined, so the result for this template is
      // checked too.
      success: (answer) => end(answer[newsTemplate] !== 'reject'),
      fail: () => end(false),
    });
  }
}

const NetPlatformFactory = { Create: () => new BaseNetPlatform() };

export class NetMgr {
  /**
   * Created while the class is evaluated, which calls `Create` at once. `NetPlatformFactory` must
   * therefore be declared above.
   */
  static readonly Instance = new NetMgr();
  /** Set after a login. */
  loginData: LoginData | null = null;
  private readonly platform = NetPlatformFactory.Create();

  async login() {
    this.loginData = await this.platform.login();
  }

  onGameSubscribe() {
    this.platform.subscribe();
  }
}
