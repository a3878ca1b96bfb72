// Progress from the time when its keys had no prefix, in a store that all pages of a server share.

/** Written together at a player's first start. */
const FIRST = ['token', 'COIN', 'USER_SKIN', 'PET_CARRY', 'GUA_JI_TIME', 'SIGN_NUM', 'FIRST_VIDEO', 'LOCK_NEW_VIP'];
const LATER = [
  ...['AGREEMENT', 'USER_LEVEL', 'HAS_NEW_LEVEL', 'POWER', 'POWER_TIME', 'POWER_C_TIME'],
  ...['InfinitePowerVideoNum', 'InfinitePowerVideoTime', 'OPEN_ALL_LEVEL_NUM', 'OPEN_ALL_LEVEL_TIME'],
  ...['CAT_DATA', 'CAT_TIME_B', 'CAT_STONE', 'CUR_CAT_STONE', 'CAT_TOOLS', 'CAT_TOOLS_TIME', 'HAS_NEW_CAT'],
  ...['HAS_FOLLOW_TT', 'AUDIO_MUTE', 'AUDIO_MUSIC', 'AUDIO_SOUND'],
];

/**
 * What there is of it. Other pages have a "token", too: ours never came alone. Who was taken for a known player because
 * of a foreign one has a table of levels all the same.
 */
export function unprefixed(read: (key: string) => string | null): [key: string, text: string][] {
  const isWhole = FIRST.every((key) => read(key) !== null);
  if (!isWhole && !read('USER_LEVEL')?.includes('"isLock":')) return [];
  return [...LATER, ...(isWhole ? FIRST : [])].flatMap((key) => {
    const text = read(key);
    return text === null ? [] : [[key, text]];
  });
}
