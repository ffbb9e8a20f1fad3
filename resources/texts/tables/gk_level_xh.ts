/** The endless levels: their names come before a number. */
export default {
  gk_level_xh_1: ['湮灭', '湮滅', 'Annihilation'],
  gk_level_xh_2: ['终焉', '終焉', 'Terminal'],
  gk_level_xh_3: ['【九阶神话】', '【九階神話】', '[9th Rank Mythology]'],
  gk_level_xh_4: ['从本难度起，开始掉落{0}', '從本難度起，開始掉落{0}', 'Starting from this difficulty level and above, {0} will begin to drop '],
};
