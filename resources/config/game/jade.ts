import { numbered } from '#config/rows';
import type { GemColumns } from '#tables/jade_info';

/** A gem gives its value once for each quality. `picture` opens the name of its eight icons. */
const gem = (key: number, EffectType: number, value: string, picture: string): GemColumns => ({
  Name: `jade_${key}`,
  EffectType,
  Des: `jade_${15 + key}`,
  EffectParam0: value,
  ...numbered('Type', 8, quality => quality),
  ...numbered('icon', 8, quality => `${picture}_icon_${quality}`),
});

export default {
  1: gem(1, 1, '0.06', 'gjbs'),
  2: gem(2, 2, '0.06', 'fybs'),
  3: gem(3, 3, '0.06', 'smbs'),
  4: gem(4, 4, '0.02', 'jzbs'),
  5: gem(5, 5, '0.02', 'fqbs'),
  6: gem(6, 7, '0.03', 'dsbs'),
  7: gem(7, 8, '0.03', 'jxbs'),
  8: gem(8, 9, '0.03', 'mxbs'),
  9: gem(9, 10, '0.03', 'sxbs'),
  10: gem(10, 11, '0.03', 'hxbs'),
  11: gem(11, 12, '0.03', 'txbs'),
  12: gem(12, 13, '0.01', 'bjbs'),
  13: gem(13, 14, '0.02', 'bsbs'),
  14: gem(14, 15, '0.005', 'sbbs'),
  15: gem(15, 16, '0.01', 'gdbs'),
};
