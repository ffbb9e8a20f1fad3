import { HeroBomb } from '../../blocks/BattleEffects';

export default () => <HeroBomb figure="orbShot" radius={22} blast={90} />;
