// The stall: a tablet with the reflection of its owner, the film and the tools on a tray, and the owner's paw.

import { by, forever, inTurn, Mask, Node, repeat, run, Sprite, to, WHITE, wait } from '../../engine';
import { layer, tool } from '../../gameform/script/bench/scene';
import { levelBundle, levelParts, levelRoot } from '../../gameform/script/level/scene';
import { LivingCat } from '../../resources/cat/living';
import hint from './hint.webp';
import { pic, sheet } from './pictures';
import { ARM, ROLLED, SCREEN, TABLET } from './places';
import { levelMap18 } from './rules';
import sounds from './sounds';

function tablet(haze: Node, owner: LivingCat) {
  owner.front.part('tail')!.active = false;
  owner.play('daiji');
  const fish = new Sprite('鱼', pic('鱼'), { x: 150, y: 10 });
  run(fish, forever(inTurn(by(0.3, { angle: 5 }), by(0.3, { angle: -5 }))));
  return new Node('平板', TABLET).add(
    new Sprite('壳', pic('平板'), { y: 22 }),
    new Mask('倒影', SCREEN).add(owner),
    haze,
    new Mask('鱼塘', { ...SCREEN, active: false }).add(new Sprite('水', pic('鱼塘')), fish),
    layer('爪印', pic('爪印')),
    layer('湿', pic('湿')),
    layer('水痕', pic('湿')).set({ active: false }),
    layer('毛絮', pic('毛絮')),
    layer('絮', pic('毛絮')).set({ active: false }),
    layer('气泡', pic('气泡')).set({ active: false }),
    new Sprite('膜', pic('膜'), { active: false }),
    new Sprite('新爪印', pic('新爪印'), { ...ARM.print, active: false }),
    new Sprite('角', pic('角'), { active: false }),
  );
}

const packet = (name: '酒精棉' | '擦布' | '粘纸' | '刮板', x: number, y: number, ...more: Node[]) =>
  tool(name, pic(name), x, y, [0, 0, 100, 80], ...more).set({ scale: 0.88 });

function level18() {
  const haze = new Sprite('暗', WHITE, { ...SCREEN, color: 0x262b42, opacity: 205 });
  const owner = new LivingCat('主人', { x: 30, y: -330, scale: 1.35 });
  const roleNode = tablet(haze, owner);
  const arm = new Sprite('猫爪', pic('猫爪'), ARM.waits);
  run(arm, forever(inTurn(wait(1.3), repeat(3, inTurn(to(0.08, { angle: 183 }), to(0.1, { angle: 180 }))))));
  const things = [
    new Sprite('盘', pic('盘'), { x: 504, y: -14 }),
    packet('酒精棉', 440, 118),
    packet('擦布', 568, 118),
    packet('粘纸', 440, -16, new Sprite('粘住', pic('粘住'), { active: false })),
    new Sprite('手膜', pic('手膜'), { x: 568, y: -16, scale: ROLLED }).add(new Sprite('签', pic('签'))),
    packet('刮板', 504, -146),
  ];
  const parts = levelParts(pic('room'), { behind: [roleNode], things, front: [arm] });
  return levelRoot(18, parts).with(levelMap18, { ...parts, roleNode, arm, haze, owner });
}

export default levelBundle(18, { map: level18, sheet, hint, sounds });
