import type { UnlockColumns } from '#tables/lock_t_info';
import daoism from './daoism.json';

/** A row that rules nothing and shows nothing: what the game has from the start, or always open. */
const open: UnlockColumns = {
  Type: '',
  Des: '',
  push: 0,
  Order: 0,
  Lock_yl: 0,
  Gift_lx: 0,
  Gift_ID: 0,
  Gift_n: 0,
  Lock: 0,
  Icon_path: '',
  Icon: '',
  Icon_Tyoe: 0,
  Preposition: 0,
  FunctionType: 0,
  Lock_lx: 0,
  daoism_ID: 0,
  Adventure: 0,
  LV: 0,
  LV_jd: 0,
  Gk: 0,
  gk_buff_ID: [],
};

/** An entry of the preview, in the order in which a player usually reaches them, with diamonds for reaching it. */
const entry = (Order: number, diamonds: number, rest: Partial<UnlockColumns>): UnlockColumns => ({
  ...open,
  Order,
  Lock_yl: 1,
  Gift_lx: 2,
  Gift_n: diamonds,
  ...rest,
});

/** A feature, with the rule that opens it. */
const feature = (
  key: number,
  hint: number,
  FunctionType: number,
  order: number,
  diamonds: number,
  rule: Partial<UnlockColumns>,
) =>
  entry(order, diamonds, {
    Type: `lock_t_${key}`,
    Des: `lock_t_${hint}`,
    Icon_path: 'Texture/Main/',
    Icon: `function_${FunctionType}`,
    FunctionType,
    ...rule,
  });

const levelPassed = (Gk: number) => ({ Lock_lx: 1, Gk });
const battlesFought = (Adventure: number) => ({ Lock_lx: 2, Adventure });
const heroLevel = (LV: number, rebirths = 0) => ({ Lock_lx: 3, LV, LV_jd: rebirths });

const spell = (id: keyof typeof daoism, order: number) =>
  entry(order, 20, {
    Type: daoism[id].Name,
    Des: `lock_t_spell_${id}`,
    Icon_path: 'Texture/DaoismIcon/',
    Icon: daoism[id].Icon,
    Icon_Tyoe: daoism[id].Icon_Tyoe,
    Lock_lx: 4,
    daoism_ID: Number(id),
  });

/** A help on the level map, in its three strengths. */
const help = (key: number, name: string, icon: string, order: number, battles: number, gk_buff_ID: number[]) =>
  entry(order, 10, {
    Type: name,
    Des: `lock_t_help_${key}`,
    Icon_path: 'Texture/LevelSelection/',
    Icon: icon,
    Lock_lx: 5,
    Adventure: battles,
    gk_buff_ID,
  });

export default {
  1: open,
  2: open,
  3: open,
  4: feature(4, 52, 1, 3, 25, levelPassed(2)),
  5: feature(5, 53, 2, 5, 25, { ...levelPassed(3), Preposition: 1 }),
  6: open,
  7: open,
  8: feature(8, 55, 3, 14, 50, levelPassed(8)),
  9: open,
  10: open,
  11: open,
  12: feature(12, 56, 4, 18, 50, levelPassed(12)),
  13: feature(13, 57, 5, 29, 50, heroLevel(1, 1)),
  14: open,
  15: feature(15, 58, 6, 10, 20, battlesFought(8)),
  16: feature(16, 59, 7, 15, 20, battlesFought(12)),
  17: open,
  18: feature(18, 60, 8, 8, 20, battlesFought(6)),
  19: open,
  20: { ...feature(20, 61, 9, 22, 50, levelPassed(19)), push: 1 },
  21: { ...feature(21, 62, 10, 6, 20, heroLevel(5)), push: 1 },
  22: { ...feature(22, 63, 11, 20, 50, levelPassed(15)), push: 1 },
  23: open,
  24: open,
  25: open,
  26: open,
  27: spell('1', 1),
  28: spell('2', 13),
  29: spell('3', 24),
  30: spell('4', 2),
  31: spell('5', 17),
  32: spell('6', 25),
  33: spell('7', 4),
  34: spell('8', 19),
  35: spell('9', 26),
  36: spell('10', 7),
  37: spell('11', 21),
  38: spell('12', 27),
  39: spell('13', 9),
  40: spell('14', 23),
  41: spell('15', 28),
  42: help(42, 'gk_buff_1', 'gqxz_icon_11', 11, 9, [1, 2, 3]),
  43: help(43, 'gk_buff_2', 'gqxz_icon_14', 16, 14, [4, 5, 6]),
  49: help(49, 'gk_buff_3', 'gqxz_icon_12', 12, 10, [25, 26, 27]),
  51: open,
} satisfies Record<number, UnlockColumns>;
