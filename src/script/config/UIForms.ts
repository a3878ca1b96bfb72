// The names of the forms, each equal to the name of its root node.

import { Bundles } from '../framework/config/Bundles';

export const UIForms = {
  HomeForm: 'homeForm',
  GameForm: 'gameForm',
  EndForm: 'endForm',
  catHouse: 'catHouse',
} as const;

/** The curtain. */
export const TRANSITION_FORM = 'transitionForm';

/** The bundle that each form comes from; others come from the one that is there from the start. */
export const BUNDLE_OF: Partial<Record<string, string>> = {
  [UIForms.HomeForm]: Bundles.homeform,
  [UIForms.GameForm]: Bundles.gameform,
  [UIForms.EndForm]: Bundles.endform,
  [UIForms.catHouse]: Bundles.catHouse,
  [TRANSITION_FORM]: Bundles.homeform,
};
