import { addPrefabs } from './prefabs';

/** What the loading screen can do without: all other screens, figures and effects, and the design tables. The page fetches it in one piece. */

addPrefabs(import.meta.glob(['/resources/Prefab/**/*.tsx', '!**/UI/Load/*'], { eager: true, import: 'default' }));

export { tables } from './tables';
