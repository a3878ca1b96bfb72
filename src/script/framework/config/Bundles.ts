// The names of the bundles that hold a screen, and of the screens' forms.

export const Bundles = {
  resources: 'resources',
  homeform: 'homeform',
  gameform: 'gameform',
  endform: 'endform',
  catHouse: 'catHouse',
  // Not made yet: whoever asks for one is told that there is none.
  appbox: 'appbox',
  boxform: 'boxform',
  finishform: 'finishform',
  nativeform: 'nativeform',
  ad: 'ad',
  mistouch: 'mistouch',
  tryform: 'tryform',
} as const;
