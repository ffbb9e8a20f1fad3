/** Who speaks in the tutorial. */
export default {
  UIGuide_1: ['点击继续', '點擊繼續', 'Click to continue'],
  UIGuide_n_1: ['【小师弟】', '【小師弟】', '[Junior Brother]'],
  UIGuide_n_2: ['【师姐】', '【師姐】', '[Senior Sister]'],
};
