import { clips } from '../../sound/clip';
import { clink, meow, scrape, snap, tap, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  螺丝刀: { ...scrape(1500, 3, 26), loud: -3 },
  拧紧: mix([clink(1900), softer(0.6, snap(1175))], { loud: -4 }),
  顶门: mix([softer(0.5, thud(150)), later(0.2, softer(0.35, tap(420)))], { loud: -6 }),
  扶正: mix([thud(170), later(0.3, clink(1500))], { loud: -4 }),
  进门: { ...meow(640, 0.6, 'miau'), loud: -4 },
});
