// What differs from one release of the game to the next. It is set when the game is built.

export const settings = {
  /** Begins the addresses of files that can change without a release; without a server of their own they lie beside the game. */
  contentServer:
    import.meta.env?.VITE_CONTENT_SERVER || new URL('.', globalThis.document?.baseURI ?? 'http://game/').href,
  /** The number under which the host knows the game's rewarded videos. */
  videoUnit: import.meta.env?.VITE_VIDEO_UNIT ?? '',
};
