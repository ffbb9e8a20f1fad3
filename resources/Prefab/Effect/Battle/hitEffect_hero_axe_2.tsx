import { Flash } from '../../../blocks/BattleEffects';

export default () => <Flash figure="hitEffect_hero_axe_2" />;
