// What the template screens are shown with when one looks at them; the others need nothing.

import type { DataOfForm, FormName } from '../script/framework/ui/UIForm';

export const samples: { [Name in FormName]?: DataOfForm<Name> } = {
  endBase: { isWin: true },
  gameBase: { level: 6 },
  totalForm: { isWin: true },
};
