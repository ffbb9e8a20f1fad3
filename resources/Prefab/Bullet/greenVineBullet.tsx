import { GroundBeam } from '../../blocks/BattleEffects';

export default () => <GroundBeam figure="vineLash" reach={260} height={180} />;
