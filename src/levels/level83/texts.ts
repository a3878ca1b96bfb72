// The words that a finger has written into the dust on the glass: "wash me".

export const WISH = '洗我';
