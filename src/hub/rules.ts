import type { Services } from '#frame/services/Services';
import { HeroStrength } from '#hero/stats/HeroStrength';
import { BADGES } from '#hub/badges/badges';
import { OWNERS } from '#items/owners';
import { ledger } from './ledger';

/**
 * The rules that span many features, one set for each game. The managers of these features can't import what is built on them;
 * they find it in `vell`.
 */
export const rules = (): Pick<Services, 'badges' | 'ledger' | 'owners' | 'strength'> => ({
  badges: BADGES,
  ledger,
  owners: OWNERS,
  strength: new HeroStrength(),
});
