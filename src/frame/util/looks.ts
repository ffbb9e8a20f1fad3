import { perGame } from '#engine/perGame';
import { Random } from '#engine/services/Random';

/** Chance for what is only seen: a prettier spark must not change a battle. The rules draw from `vell.random`. */
export const looks = (): Random => perGame(looks, () => new Random(1));
