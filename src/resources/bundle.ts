// The first bundle that is loaded: the tables, the toast, the consent panel and the layer that dims a screen.

import cfg from 'virtual:tables';
import { FullWindow, Label, Node, Sprite, WHITE } from '../engine';
import type { BundleContent } from '../script/framework/bundle';
import { EntityLogic } from '../script/framework/entity/EntityLogic';
import { StopPropagation } from '../script/framework/ui/StopPropagation';
import { ToastForm } from '../script/framework/ui/ToastForm';
import { click } from '../sound/shared';
import { agreementPrefab } from './agreementView';
import { interfaceSheet, pic } from './pictures';

declare module '../script/framework/entity/EntityLogic' {
  interface Entities {
    maskLayer: MaskEx;
  }
}

/** Dims everything below a form with `isMask`. */
class MaskEx extends EntityLogic<null> {}

const maskLayer = () =>
  new Sprite('maskLayer', WHITE, { color: 0x3a2010, opacity: 150 }).with(FullWindow).with(StopPropagation).with(MaskEx);

function toastForm() {
  const msgText = new Label('txtMsg', '', { fontSize: 34, color: 0xffffff, y: 2 });
  const plate = new Sprite('plate', pic('toast'), { mode: 'sliced' });
  return new Node('toastForm').add(plate, msgText).with(ToastForm, { plate, msgText });
}

export default {
  prefabs: {
    'prefab/ui/toastForm': toastForm,
    'prefab/entity/maskLayer': maskLayer,
    'prefab/entity/agreement': agreementPrefab,
  },
  sheets: [interfaceSheet],
  sounds: click,
  data: { 'data/cfg': cfg },
} satisfies BundleContent;
