// The poem in the smoke: "one burner of incense", "a whole night of good dreams".

export const VERSE = ['一炉香', '一夜好梦'] as const;
