import { Flash } from '../../../blocks/BattleEffects';

export default () => <Flash figure="flash_effect" />;
