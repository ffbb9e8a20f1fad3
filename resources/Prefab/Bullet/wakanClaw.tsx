import { HeroShot } from '../../blocks/BattleEffects';

export default () => <HeroShot figure="wakanClaw" radius={46} hitEffect="hitEffect_hero_spear_2" />;
