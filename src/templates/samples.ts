// Sample data for looking at the template screens. Screens that are missing here need no data.

import type { DataOfForm, FormName } from '../script/framework/ui/UIForm';

export const samples: { [Name in FormName]?: DataOfForm<Name> } = {
  endBase: { isWin: true },
  gameBase: { level: 6 },
  totalForm: { isWin: true },
};
