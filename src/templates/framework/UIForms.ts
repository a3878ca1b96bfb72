// The names of forms: those of this game, and of four template screens.

import { UIForms as ours } from '../../script/config/UIForms';

export const UIForms = {
  ...ours,
  BoxForm: 'boxForm',
  NativeForm: 'nativeForm',
  FinishForm: 'finishForm',
  TotalForm: 'totalForm',
} as const;
