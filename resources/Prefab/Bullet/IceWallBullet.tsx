import { GroundBeam } from '../../blocks/BattleEffects';

export default () => <GroundBeam figure="iceRush" reach={260} height={180} />;
