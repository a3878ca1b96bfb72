// The names of the forms, each equal to the name of its root node.

export const UIForms = {
  HomeForm: 'homeForm',
  GameForm: 'gameForm',
  EndForm: 'endForm',
  catHouse: 'catHouse',
  // Templates for screens to come.
  BoxForm: 'boxForm',
  NativeForm: 'nativeForm',
  FinishForm: 'finishForm',
  TotalForm: 'totalForm',
} as const;

/** The curtain, from the bundle of the home screen. */
export const TRANSITION_FORM = 'transitionForm';
