import type { SpellItemColumns } from '#tables/daoism_id_info';

/** Fragments and advancement materials of the fifteen spells. */
const rows: Record<number, SpellItemColumns> = {};

for (let spell = 1; spell <= 15; spell++) {
  const material = 15 + spell;
  rows[spell] = { Name: `daoism_id_${spell}`, Type: spell, Type_n: 0, Des: 'daoism_id_31' };
  rows[material] = { Name: `daoism_id_${material}`, Type: spell, Type_n: 10, Des: 'daoism_id_32' };
}

export default rows;
