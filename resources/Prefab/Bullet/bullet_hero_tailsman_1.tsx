import { HeroShot } from '../../blocks/BattleEffects';

export default () => <HeroShot figure="paperShot" radius={20} hitEffect="hitEffect_hero_paper" />;
