/*
 * Hands level 84 the shared price-serving plays, one for `win` and one for `newcomer`.
 */
import { servePrices, servePricesRoughly } from '../../play/cutting';
import type { Plays } from '../../play/hand';
import type { levelMap84 } from './rules';

export default { isGame: true, win: servePrices, newcomer: servePricesRoughly } satisfies Plays<levelMap84>;
