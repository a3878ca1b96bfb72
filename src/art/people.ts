// People in close-up. All parts of a head are drawn around the point between the eyes, so that they fit together. Place
// the whole head in a room; parts that the level moves or hides are separate pictures at the same position:
//
//   room({ ... }, at(0, 60, person({ age: 'woman', cut: 'bob', mood: 'happy' })))
//   眼皮: layer(eyelids('fair'))   嘴: layer(mouth('ah'))      both also at 0, 60
//
// Hands, feet, ears, teeth and backs are drawn around their own centres. `people/places.ts` has positions on them.

export * from './people/beauty.ts';
export * from './people/bigFoot.ts';
export * from './people/closeups.ts';
export * from './people/clothes.ts';
export * from './people/customers.ts';
export * from './people/face.ts';
export * from './people/features.ts';
export * from './people/hair.ts';
export * from './people/hands.ts';
export * from './people/layer.ts';
export * from './people/makeup.ts';
export * from './people/person.ts';
export * from './people/places.ts';
