import { addPrefabs } from './prefabs';

/** What the loading screen can do without: all other screens, figures and effects, the rules, the texts and the design tables. The page fetches it in one piece. */

addPrefabs(import.meta.glob(['/resources/Prefab/**/*.tsx', '!**/UI/Load/*'], { eager: true, import: 'default' }));

export { default as texts } from '#config/game/Language';
export { rules } from '#hub/rules';
export { toFirstScreen } from '#startup/toFirstScreen';
export { tables } from './tables';
