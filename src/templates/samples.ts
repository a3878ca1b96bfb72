// What the template screens are shown with when one looks at them; the others need nothing.

export const samples: Record<string, object | undefined> = {
  endBase: { isWin: true },
  gameBase: { level: 6 },
  totalForm: { isWin: true },
};
