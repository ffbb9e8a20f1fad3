import { HeroBomb } from '../../blocks/BattleEffects';

export default () => <HeroBomb figure="fireTalisman" radius={26} blast={200} />;
