// The characters, their parts, and the text in the frame. In `HEAP`, parts that look alike have numbered names, such as
// "木" and "木1".

export const CHARACTERS: Record<string, string[]> = {
  骥: ['马', '冀'],
  枥: ['木', '厂', '力'],
  志: ['士', '心'],
  千: ['十', '丿'],
  饥: ['饣', '几'],
  饿: ['饣', '我'],
  回: ['口', '口'],
  自: ['白', '口'],
  己: ['コ', '乚'],
  做: ['亻', '古', '攵'],
  横: ['木', '黄'],
  扫: ['扌', '山'],
};

/** Returns the kind of a part: 木 for "木1". */
export const kindOf = (name: string) => name.charAt(0);

/** The position of a part in a character that is still incomplete. */
export const OFFSETS: Record<string, { x: number; y: number }> = {
  木: { x: -48, y: 0 },
  厂: { x: 8, y: 4 },
  力: { x: 20, y: -14 },
  亻: { x: -52, y: 0 },
  古: { x: 0, y: 0 },
  攵: { x: 54, y: 0 },
};

/** Returns the characters that contain all of these parts. */
export const madeWith = (kinds: string[]) =>
  Object.keys(CHARACTERS).filter((character) => {
    const left = [...CHARACTERS[character]!];
    return kinds.every((kind) => {
      const at = left.indexOf(kind);
      if (at >= 0) left.splice(at, 1);
      return at >= 0;
    });
  });

/** The three rows of parts at the start. Parts that belong together are never side by side. */
export const HEAP = [
  ['木', '几', '心', '冀', '口', '攵', '丿', '我', '士'],
  ['亻', '黄', '乚', '力', '饣1', '山', '白', '厂', '口1'],
  ['马', '十', '口2', '古', 'コ', '木1', '饣', '扌'],
];

/** The text in the frame. "_" marks characters that the player has to place. All others are there from the start. */
export const LINES = [
  ['老', '_骥', '伏', '_枥', '_，', '_志', '在', '_千', '里'],
  ['_横', '_扫', '_饥', '_饿', '，', '_回', '家', '_自', '_己', '_做', '饭', '吧'],
];
