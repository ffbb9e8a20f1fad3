/** The Abyss: thirty relics, five layers in each. */
const relics = Array.from({ length: 30 }, (_, i) => [`gk_level_jade_${i + 1}`, [`${i + 1}号遗迹`, `${i + 1}號遺跡`, `Relic No. ${i + 1}`]]);
const layers = ['一', '二', '三', '四', '五'].map((n, i) => [`gk_level_jade_${i + 31}`, [`第${n}层`, `第${n}層`, `Layer ${i + 1}`]]);

export default {
  ...Object.fromEntries([...relics, ...layers]),
  // Behind the last relic of the table: {0} is its number.
  gk_level_jade_endless: ['{0}号遗迹', '{0}号遗迹', 'Relic No. {0}'],
};
