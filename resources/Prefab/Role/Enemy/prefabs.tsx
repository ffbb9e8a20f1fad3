import { FightingDemon } from '#blocks/Demons';
import { demons } from '#blocks/demonBodies';

/** All demons, `enemy_<key>`. */
export default Object.fromEntries(
  Object.entries(demons).map(([key, demon]) => [`enemy_${key}`, () => <FightingDemon figure={key} {...demon} />]),
);
