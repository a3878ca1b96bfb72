// The names of all bundles except those of the levels.

export const Bundles = {
  resources: 'resources',
  homeform: 'homeform',
  gameform: 'gameform',
  endform: 'endform',
  catHouse: 'catHouse',
} as const;
