import { HeroBomb } from '../../blocks/BattleEffects';

export default () => <HeroBomb figure="greatOrb" radius={30} blast={150} />;
