import { Flash } from '../../../blocks/BattleEffects';

export default () => <Flash figure="appearAcala" />;
