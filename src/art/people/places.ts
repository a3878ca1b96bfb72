// Where things are in a face, from the middle between its eyes, y upwards, as a scene takes them. A head is 400 wide,
// its chin lies 215 below, and clothes go on to 700 below. Nothing is drawn here, so that scenes may read it too.

export const FACE = {
  eyeLeft: { x: -78, y: 0 },
  eyeRight: { x: 78, y: 0 },
  forehead: { x: 0, y: 110 },
  nose: { x: 0, y: -56 },
  cheekLeft: { x: -118, y: -68 },
  cheekRight: { x: 118, y: -68 },
  mouth: { x: 0, y: -130 },
  chin: { x: 0, y: -200 },
  earLeft: { x: -198, y: -28 },
  earRight: { x: 198, y: -28 },
} as const;
