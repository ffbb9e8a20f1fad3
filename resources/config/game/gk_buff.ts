import type { LevelBuffColumns } from '#tables/gk_buff_info';

/**
 * The nine helps in order of `LevelBuffType`, each in three strengths. Only attack, defence and experience ever open (see
 * `lock_t`); the others wait for a rule.
 */
const kinds: { seat: 1 | 2; values: string[]; battles: number[]; icon: string; texts: [name: number, des: number] }[] =
  [
    { seat: 1, values: ['0.1', '0.2', '0.3'], battles: [2, 2, 2], icon: 'gqxz_icon_11', texts: [1, 4] },
    { seat: 1, values: ['0.1', '0.2', '0.3'], battles: [2, 2, 2], icon: 'gqxz_icon_14', texts: [2, 5] },
    { seat: 2, values: ['0.5', '0.75', '1'], battles: [2, 2, 1], icon: 'gqxz_icon_17', texts: [7, 13] },
    { seat: 2, values: ['0.5', '0.75', '1'], battles: [2, 2, 1], icon: 'gqxz_icon_8', texts: [8, 14] },
    { seat: 1, values: ['0.5', '0.75', '1'], battles: [2, 2, 1], icon: 'gqxz_icon_10', texts: [9, 15] },
    { seat: 1, values: ['0.1', '0.15', '0.2'], battles: [2, 2, 1], icon: 'gqxz_icon_9', texts: [10, 16] },
    { seat: 1, values: ['0.02', '0.03', '0.05'], battles: [2, 2, 2], icon: 'gqxz_icon_16', texts: [11, 17] },
    { seat: 2, values: ['0.1', '0.2', '0.3'], battles: [2, 2, 1], icon: 'gqxz_icon_13', texts: [12, 18] },
    { seat: 2, values: ['0.5', '0.75', '1'], battles: [2, 2, 2], icon: 'gqxz_icon_12', texts: [3, 6] },
  ];

const buffs = kinds.flatMap(({ seat, values, battles, icon, texts: [name, des] }, kind) =>
  values.map(
    (value, strength): LevelBuffColumns => ({
      Name: `gk_buff_${name}`,
      Button: '',
      Seat: seat,
      Type: kind + 1,
      AD_1: 0,
      AD_2: 0,
      Time_level: battles[strength],
      Time: 600,
      Des: `gk_buff_${des}`,
      Param1: value,
      Param2: '',
      Param3: '',
      Type_dk: 2 + 2 * strength,
      Buff_icon: icon,
    }),
  ),
);

export default Object.fromEntries(buffs.map((buff, i) => [i + 1, buff]));
