// The names of the forms, which are full screens. Each equals the name of the form's root node.

import { Bundles } from '../framework/config/Bundles';

export const UIForms = {
  HomeForm: 'homeForm',
  GameForm: 'gameForm',
  EndForm: 'endForm',
  catHouse: 'catHouse',
} as const;

/** The curtain that closes between two screens. */
export const TRANSITION_FORM = 'transitionForm';

/** The bundles of these forms. All other forms are in the `resources` bundle. */
export const BUNDLE_OF: Partial<Record<string, string>> = {
  [UIForms.HomeForm]: Bundles.homeform,
  [UIForms.GameForm]: Bundles.gameform,
  [UIForms.EndForm]: Bundles.endform,
  [UIForms.catHouse]: Bundles.catHouse,
  [TRANSITION_FORM]: Bundles.homeform,
};
