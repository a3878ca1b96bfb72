// What the characters are made of. Parts of one kind are alike: the second is called "木1".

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

/** The part that "木1" stands for. */
export const kindOf = (name: string) => name.charAt(0);

/** Where a part lies in its character while another is still missing. */
export const OFFSETS: Record<string, { x: number; y: number }> = {
  木: { x: -48, y: 0 },
  厂: { x: 8, y: 4 },
  力: { x: 20, y: -14 },
  亻: { x: -52, y: 0 },
  古: { x: 0, y: 0 },
  攵: { x: 54, y: 0 },
};

/** Those for which some of these parts are made. */
export const madeWith = (kinds: string[]) =>
  Object.keys(CHARACTERS).filter((character) => {
    const left = [...CHARACTERS[character]!];
    return kinds.every((kind) => {
      const at = left.indexOf(kind);
      if (at >= 0) left.splice(at, 1);
      return at >= 0;
    });
  });
