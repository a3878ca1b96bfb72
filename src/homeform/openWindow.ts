// Opens the windows of the home screen.

import { UIForms } from '../script/config/UIForms';
import type { EntityData, EntityName } from '../script/framework/entity/EntityLogic';
import { Lite } from '../script/framework/Lite';
import { bringWindows } from './pictures';

/** Shows a window over the home screen, unless it is already open: two fingers may tap its button at the same time. */
export function openWindow<Name extends EntityName>(name: Name, data: EntityData<Name>) {
  bringWindows();
  const home = Lite.ui.getUIForm(UIForms.HomeForm);
  if (home && !Lite.entity.getAllEntity(name).length) Lite.entity.showEntity(name, home.node, data);
}
