import { HeroBomb } from '../../blocks/BattleEffects';

export default () => <HeroBomb figure="fireBall" radius={26} blast={135} />;
