import { HeroBeam } from '../../blocks/BattleEffects';

export default () => <HeroBeam figure="woodFist" size={[130, 200]} y={70} />;
