// The poem that appears at the end: "one burner of incense", "a whole night of good dreams".

export const VERSE = ['一炉香', '一夜好梦'] as const;
