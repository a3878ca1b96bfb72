// Making mooncakes: stirring, rolling and pressing.

import { expect, test } from 'vitest';
import plays from '../../src/levels/level90/plays';
import type { levelMap90 } from '../../src/levels/level90/rules';
import { Finger, Grip } from '../../src/play/grip';
import { Hand } from '../../src/play/hand';
import { enterWithHand, play } from '../support/levels';

const start = () => enterWithHand<levelMap90>(90);

/** Pours the oil and the yolk. Either of them can come first. */
function pour(hand: Hand) {
  // The two bowls together count as a single step: the count is 1 after both are poured.
  for (const bowl of ['黄_3', '油_1']) {
    hand.drag(bowl, '碗');
    hand.wait(1.5);
  }
}

/** Moves a tool back and forth in the large bowl. */
function stir(hand: Hand, name: string, strokes = 30) {
  const tool = hand.find(name);
  const grip = new Grip(tool, tool.toWorld());
  const bowl = hand.find('碗');
  // Alternates between 120 units left and right of the middle of the bowl, beginning on the left.
  // So 30 strokes make 29 full crossings of 240 units.
  for (let i = 0; i < strokes; i++) grip.go(bowl.toWorld({ x: i % 2 ? 120 : -120, y: 0 }));
  grip.release();
  hand.wait(0.5);
}

// Without any stroke, flour is a mistake. After 4 strokes the mixing has begun, so the flour is
// refused without a penalty. In both cases the count stays at 1, for the pouring.
test.each([
  ['a mistake before the mixing', 0, 1],
  ['no mistake after too little mixing', 4, 0],
])('flour is %s', async (_, strokes, mistakes) => {
  const { hand, map } = await start();
  pour(hand);
  if (strokes) stir(hand, '捣蛋器_4', strokes);
  hand.drag('面粉_2', '碗');
  hand.wait(1.5);
  expect([map.errorStep, map.itemNumCur]).toEqual([mistakes, 1]);
});

test('a bowl that the player catches on its way home is upright, and glides on when it is let go', async () => {
  const { hand } = await start();
  const bowl = hand.find('油_1');
  const home = bowl.position;
  const pouring = new Finger(bowl.toWorld());
  pouring.glide(hand.find('碗').toWorld());
  // The bowl tilts past -45 degrees while it pours. Waiting until it is above -40 again makes sure
  // that it is caught on the way back, not before pouring.
  hand.until(() => bowl.angle < -45);
  hand.until(() => bowl.angle > -40);
  const caught = bowl.position;
  const tap = new Finger(bowl.toWorld());
  // Touching the bowl must stop it on the spot and set it upright at once, without a jump in
  // position.
  expect([bowl.position, bowl.angle]).toEqual([caught, 0]);
  tap.lift(0.1);
  expect(bowl.position).not.toEqual(home);
  hand.wait(0.2);
  expect(bowl.position).toEqual(home);
});

test('a finger that rests in the bowl does not stir, even if it trembles', async () => {
  const { hand, map } = await start();
  pour(hand);
  expect(map.itemNumCur).toBe(1);
  const whisk = hand.find('捣蛋器_4');
  const finger = new Finger(whisk.toWorld());
  const { x, y } = hand.find('碗').toWorld();
  finger.glide({ x, y });
  // The finger never leaves a strip one unit wide, yet its path adds up to 399 units. Adding up
  // the raw distance would therefore count as stirring.
  for (let i = 0; i < 400; i++) finger.glide({ x: x + (i % 2), y });
  finger.lift();
  expect(map.itemNumCur).toBe(1);
});

test('the rolling pin only works from left to right, and the game shows this after a wrong move', async () => {
  const { hand, map } = await start();
  pour(hand);
  stir(hand, '捣蛋器_4');
  hand.drag('面粉_2', '碗');
  hand.wait(1.5);
  stir(hand, '刷子_5');
  hand.wait(1.2);
  // Four steps are done by now: pouring, mixing, flour and the work with 刷子_5. Rolling is the
  // fifth.
  expect(map.itemNumCur).toBe(4);
  const pin = hand.find('擀面杖_6');
  const range = hand.find('擀面杖范围');
  // `from` is the x at which the pin comes down on the dough, and it leaves at `-from`. So -170
  // rolls to the right and 170 to the left.
  const roll = (from: number) => {
    const grip = new Grip(pin, pin.toWorld());
    // Come and leave from above, so that the pin crosses the dough in only one direction.
    grip.go(range.toWorld({ x: from, y: 330 }));
    grip.go(range.toWorld({ x: from, y: 0 }));
    grip.go(range.toWorld({ x: -from, y: 0 }));
    grip.go(range.toWorld({ x: -from, y: 330 }));
    grip.release();
  };
  const isShown = () => map.showItemNode.child('样子') !== null;
  // Three good rolls are not enough to finish, and they must not bring up the demonstration.
  for (let i = 0; i < 3; i++) roll(-170);
  hand.wait(1);
  expect([map.itemNumCur, isShown()]).toEqual([4, false]);
  roll(170);
  expect([map.itemNumCur, isShown()]).toEqual([4, true]);
  // One more good roll finishes the step although three did not before, so the wrong roll has not
  // erased the earlier progress.
  roll(-170);
  expect(map.itemNumCur).toBeGreaterThan(4);
});

test('the mould presses only the piece over which it is let go, and from the second time on also the nearest other one', async () => {
  const pressed: boolean[][] = [];
  const hand: Hand<levelMap90> = new Hand((moment) => {
    // The callback is called at many moments of the recorded play. It acts only when the mould's
    // turn begins, and the play then has to win from whatever state it leaves.
    if (!moment.startsWith('7 磨具_7')) return;
    const cakes = hand.map.named('月饼');
    const look = () => pressed.push(cakes.map(({ active }) => active));
    const mould = hand.find('磨具_7');
    const grip = new Grip(mould, mould.toWorld());
    // Passes over the pieces 2, 1 and 0 without letting go, so the first look must find nothing
    // pressed, and the release concerns piece 0 alone.
    for (const cake of [2, 1, 0]) grip.go(cakes[cake]!.toWorld());
    look();
    grip.release();
    hand.wait(1);
    look();
    hand.drag(mould, cakes[5]!);
    hand.wait(1);
    look();
  });
  expect(await play(90, hand, plays.win)).toBe(true);
  const [yes, no] = [true, false];
  // Three looks: nothing while the mould is held, piece 0 after the first release, and then 5
  // together with 4, its nearest neighbour.
  expect(pressed).toEqual([Array(6).fill(no), [yes, no, no, no, no, no], [yes, no, no, no, yes, yes]]);
});

test('a tap on the mould on its way home presses the piece below', async () => {
  const looks: boolean[][] = [];
  const hand: Hand<levelMap90> = new Hand((moment) => {
    if (!moment.startsWith('7 磨具_7')) return;
    const [cakes, dough] = ['月饼', '面剂'].map((name) => hand.map.named(name));
    const mould = hand.find('磨具_7');
    const finger = hand.press(mould);
    finger.glide(cakes![0]!.toWorld());
    finger.lift(0);
    // On its way home, the mould passes the other pieces of its row.
    while (mould.toWorld().x < cakes![1]!.toWorld().x) hand.wait(1 / 30);
    hand.tap(mould);
    hand.wait(1);
    looks.push(...cakes!.map(({ active }, i) => [active, dough![i]!.active]));
  });
  expect(await play(90, hand, plays.win)).toBe(true);
  expect(looks.filter(([cake]) => cake).length).toBeGreaterThan(1);
  // At each place either the finished cake or the raw dough is visible, not both and not neither,
  // even after the interrupted flight.
  expect(looks.every(([cake, dough]) => cake !== dough)).toBe(true);
});

test('the player can take the mould again while it glides home', async () => {
  let pressed = 0;
  const hand: Hand<levelMap90> = new Hand((moment) => {
    if (!moment.startsWith('7 磨具_7')) return;
    const cakes = hand.map.named('月饼');
    const mould = hand.find('磨具_7');
    const home = mould.position;
    for (const cake of [0, 5]) {
      const finger = new Finger(mould.toWorld());
      finger.glide(cakes[cake]!.toWorld());
      // The mould is still on its way when the finger has been lifted for this short time. The
      // next round therefore grips it during the glide, not at home.
      finger.lift(0.2);
      expect(mould.position).not.toEqual(home);
    }
    hand.wait(1);
    expect(mould.position).toEqual(home);
    pressed = cakes.filter(({ active }) => active).length;
  });
  expect(await play(90, hand, plays.win)).toBe(true);
  // The first drop presses one piece and the second one two, the target and its neighbour: 1 + 2 =
  // 3.
  expect(pressed).toBe(3);
});
