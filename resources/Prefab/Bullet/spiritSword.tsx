import { SpiritSwordItem } from '../../../src/skills/spells/SpiritSwordItem';
import { HeroShot } from '../../blocks/BattleEffects';

export default () => (
  <HeroShot figure="spiritSword" radius={18} hitEffect="hitEffect_hero_sword_1" with={[SpiritSwordItem]} />
);
