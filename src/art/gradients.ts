// Soft gradients, to be used directly as a fill: `fill="${down('#FFD978', '#FFB03B')}"`. A colour may include its
// opacity: "#FFFFFF80". The build adds the definitions of all gradients that a drawing uses.

const use =
  (kind: string) =>
  (...colours: string[]): string =>
    `url(#${kind}${colours.map((colour) => colour.replace('#', '-')).join('')})`;

/** From top to bottom. */
export const down = use('down');
export const across = use('across');
/** For round objects, lit from the top left. */
export const ball = use('ball');
/** A radial gradient, from the centre outwards. */
export const glow = use('glow');

const KINDS: Record<string, [tag: string, attributes: string]> = {
  down: ['linearGradient', 'x2="0" y2="1"'],
  across: ['linearGradient', 'x2="1" y2="0"'],
  ball: ['radialGradient', 'cx=".36" cy=".3" r=".8"'],
  glow: ['radialGradient', ''],
};

/** Returns the definition of the gradient with this id, or undefined if the id is not a gradient. */
export function gradientOf(id: string): string | undefined {
  const [kind = '', ...colours] = id.split('-');
  const [tag, attributes] = KINDS[kind] ?? [];
  if (!tag || !colours.length || !colours.every((colour) => /^([\dA-F]{3}|[\dA-F]{6}|[\dA-F]{8})$/i.test(colour)))
    return;
  const stops = colours.map((colour, at) => {
    const opacity = colour.length === 8 ? ` stop-opacity="${Number.parseInt(colour.slice(6), 16) / 255}"` : '';
    return `<stop offset="${at / Math.max(1, colours.length - 1)}" stop-color="#${colour.slice(0, 6)}"${opacity}/>`;
  });
  return `<${tag} id="${id}" ${attributes}>${stops.join('')}</${tag}>`;
}
