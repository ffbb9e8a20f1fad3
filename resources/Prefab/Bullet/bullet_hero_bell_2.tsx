import { HeroShot } from '../../blocks/BattleEffects';

export default () => <HeroShot figure="greatSoundWave" radius={66} hitEffect="hitEffect_hero_axe_2" />;
