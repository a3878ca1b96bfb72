// People, close up. Every part is drawn around the middle between the eyes (`people/places.ts` says what lies where), so
// that parts fit each other: a whole head stands in a room, what a level moves or hides is a picture of its own there.
//
//   room({ ... }, at(0, 60, person({ age: 'woman', cut: 'bob', mood: 'happy' })))
//   眼皮: layer(eyelids('fair'))   嘴: layer(mouth('ah'))      both at 0, 60 as well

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
