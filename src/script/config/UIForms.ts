// The names of the forms, each equal to the name of its root node.

export const UIForms = {
  HomeForm: 'homeForm',
  GameForm: 'gameForm',
  EndForm: 'endForm',
  catHouse: 'catHouse',
} as const;

/** The curtain, from the bundle of the home screen. */
export const TRANSITION_FORM = 'transitionForm';
