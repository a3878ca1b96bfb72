// How the consent panel looks.

import { Label, Node } from '../engine';
import { agreement } from './agreement';

const button = (name: string, text: string, x: number) => new Label(name, text, { x, y: -180, width: 200, height: 70 });

const panel = (name: string) => new Node(name).add(new Label('btnClose', '关闭', { width: 100, height: 60, y: 200 }));

export function agreementPrefab() {
  const btn_user = button('btnUser', '用户协议', -300);
  const btn_privacy = button('btnPrivacy', '隐私政策', -100);
  const btn_disagree = button('btnDisagree', '不同意', 100);
  const btn_agree = button('btnAgree', '同意', 300);
  const privacyAgreement = panel('privacy ScrollView');
  const userAgreement = panel('user ScrollView');
  const view = new Node('view').add(btn_user, btn_privacy, btn_disagree, btn_agree);
  return new Node('agreement')
    .add(view, privacyAgreement, userAgreement)
    .with(agreement, { view, btn_user, btn_privacy, btn_disagree, btn_agree, privacyAgreement, userAgreement });
}
