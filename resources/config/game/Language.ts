import { gatherTexts } from '#config/gatherTexts';

/** Every text of the game in its three languages, gathered from `resources/texts`. */
export default gatherTexts(import.meta.glob('../../texts/**/*.ts', { eager: true, import: 'default' }));
