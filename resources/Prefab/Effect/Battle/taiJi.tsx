import { Sign } from '../../../blocks/BattleEffects';

export default () => <Sign figure="taiJi" />;
