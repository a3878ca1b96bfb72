// The names of the bundles that hold a screen, and of the screens' forms.

export const Bundles = {
  resources: 'resources',
  homeform: 'homeform',
  gameform: 'gameform',
  endform: 'endform',
  catHouse: 'catHouse',
} as const;
