import { HeroShot } from '../../blocks/BattleEffects';

export default () => <HeroShot figure="soundWave" radius={40} hitEffect="hitEffect_hero_axe_1" />;
