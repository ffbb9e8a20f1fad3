import { HeroShot } from '../../blocks/BattleEffects';

export default () => <HeroShot figure="spark" radius={14} hitEffect="hitEffect_hero_sword_1" />;
