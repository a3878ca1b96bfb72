// Imports progress from earlier versions, whose keys had no prefix. Other pages of the same server may use the same
// keys.

/** Keys that are written together when the game first starts. */
const FIRST = ['token', 'COIN', 'USER_SKIN', 'PET_CARRY', 'GUA_JI_TIME', 'SIGN_NUM', 'FIRST_VIDEO', 'LOCK_NEW_VIP'];
const LATER = [
  ...['AGREEMENT', 'USER_LEVEL', 'HAS_NEW_LEVEL', 'POWER', 'POWER_TIME', 'POWER_C_TIME'],
  ...['InfinitePowerVideoNum', 'InfinitePowerVideoTime', 'OPEN_ALL_LEVEL_NUM', 'OPEN_ALL_LEVEL_TIME'],
  ...['CAT_DATA', 'CAT_TIME_B', 'CAT_STONE', 'CUR_CAT_STONE', 'CAT_TOOLS', 'CAT_TOOLS_TIME', 'HAS_NEW_CAT'],
  ...['HAS_FOLLOW_TT', 'AUDIO_MUTE', 'AUDIO_MUSIC', 'AUDIO_SOUND'],
];

/**
 * Returns the entries that earlier versions of this game have stored, or none if the game was never played here.
 *
 * Earlier versions wrote the keys of `FIRST` together, and only if there was no "token" yet. So if one of these keys is
 * missing, the others belong to another page. The function then returns only the entries of `LATER`, and only if levels
 * in "USER_LEVEL" prove that the game was played.
 */
export function unprefixed(read: (key: string) => string | null): [key: string, text: string][] {
  const isWhole = FIRST.every((key) => read(key) !== null);
  if (!isWhole && !read('USER_LEVEL')?.includes('"isLock":')) return [];
  return [...LATER, ...(isWhole ? FIRST : [])].flatMap((key) => {
    const text = read(key);
    return text === null ? [] : [[key, text]];
  });
}
