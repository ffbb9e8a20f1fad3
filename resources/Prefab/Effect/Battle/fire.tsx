import { BurningGround } from '../../../blocks/BattleEffects';

export default () => <BurningGround figure="fire" />;
