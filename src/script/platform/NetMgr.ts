// The login and networking service, as far as the game asks it.

/** Talks to the platform's account service; this one knows of none. */
export class BaseNetPlatform {
  async login(): Promise<{ userUid: string | number } | null> {
    return null;
  }

  subscribe() {}
}

export const NetPlatformFactory = { Create: () => new BaseNetPlatform() };

export class NetMgr {
  static readonly Instance = new NetMgr();
  /** Holds the player's numeric ID after a login. */
  loginData: { userUid: string | number } | null = null;
  private readonly platform = NetPlatformFactory.Create();

  async login() {
    this.loginData = await this.platform.login();
  }

  onGameSubscribe() {
    this.platform.subscribe();
  }
}
