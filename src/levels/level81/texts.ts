// The lines of the drama, and the other texts.

export const TITLE = '本宫是猫';
export const CAPTIONS = ['后宫三千喵', '鱼干只一条', '金句共六条'];

export const LINES = [
  '那条鱼干终究是错付给狗了',
  '臣妾只是路过没偷吃鱼',
  '拖下去洗个澡',
  '本宫做不到啊',
  '奏折上的爪印不是朕的',
  '本宫乏了要晒太阳',
];

/** All characters that appear in the lines. */
export const LETTERS = [...new Set(LINES.join(''))];

/** How the cats say each line: the vowels of each syllable, and its tone. 5 is the neutral tone. */
export const SPOKEN = [
  'a4 iau2 u2 a1 o1 iu1 i4 uo4 u4 ei3 ou3 e5',
  'e2 ie4 i3 i4 u4 uo4 ei2 ou1 i1 u2',
  'uo1 ia4 u4 i3 e4 au3',
  'e3 o1 uo4 u2 au4 a5',
  'ou4 e2 a4 e5 ua3 i4 u2 i4 e4 e5',
  'e3 o1 a2 e5 iau4 ai4 ai4 ia2',
];
export const SYLLABLE_SECONDS = 0.21;

/** The text of the scroll at the end. */
export const EDICT = ['奉喵承运', '封你为', '级学者', '喵此'];
