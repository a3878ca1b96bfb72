// What somebody wrote into the dust on the glass: "wash me".

export const WISH = '洗我';
