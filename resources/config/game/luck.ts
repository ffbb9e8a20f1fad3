import { rows } from '#config/rows';
import type { LuckColumns } from '#tables/luck_info';

/** Eleven kinds of things, each in three sizes, and once more the first. */
export default rows(34, (key): LuckColumns => {
  const size = Math.floor((key - 1) / 11);
  return {
    GetType: 2 + ((key - 1) % 11),
    GetCount: [1, 2, 3, 1][size],
    Type_pz: 2 + ((key - 1) % 5),
    Label: ['', '200%', '300%', ''][size],
  };
});
