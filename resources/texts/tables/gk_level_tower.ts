/** The tower, as the battle calls it. */
export default {
  gk_level_tower_1: ['镇妖塔', '鎮妖塔', 'Demon Suppression Tower'],
};
