import type { JsonTable } from '#engine/services/JsonTables';

type Row = Record<string, any>;

/** Where the names in the columns of a table lead. A path with "#" is an animation of a figure. */
const columns: [table: string, columns: RegExp, leadsTo: (name: string, row: Row) => string | string[]][] = [
  ['box_weapon', /^Icon$/, name => `Texture/SweepBox/${name}`],
  ['box_weapon', /^Box_icon$/, name => `Texture/PropIcon/${name}`],
  ['daoism', /^Icon/, (name, row) => spoken(row, `/DaoismIcon/${name}`)],
  ['dialogue', /^Music$/, name => `audios/sfx/${name}`],
  ['equip_fl_cz', /^Icon$/, name => `Texture/RoleEquip/AttachQuickIcon/${name}`],
  ['equip_icon', /^Type_zb_/, name => `Texture/EquipIcon/${name}`],
  ['genius', /^Icon$/, name => `Texture/RoleGeniusIcon/${name}`],
  ['genius_wq', /^AnimName$/, name => `spine/Role/Hero/hero_1#${name}`],
  ['gk_buff', /^Buff_icon$/, name => `Texture/LevelSelection/${name}`],
  ['gk_level', /^Map_zjm$/, name => `Prefab/BG/${name}`],
  ['gk_level', /^Boss$/, name => `Prefab/Role/EnemyAnim/${name}`],
  ['gk_level_jade', /^MapPrefab$/, name => `Prefab/SecretLevel/${name}`],
  ['gk_level_map', /^MapPrefab$/, name => `Prefab/Level/${name}`],
  ['gk_level_tower', /^MapPrefab$/, name => `Prefab/TowerLevel/${name}`],
  ['jade', /^icon/, name => `Texture/GemCompound/GemIcon/${name}`],
  [
    'lock_t',
    /^Icon$/,
    (name, row) => (row.Icon_Tyoe === 1 ? spoken(row, `/DaoismIcon/${name}`) : row.Icon_path + name),
  ],
  ['monster_ty', /^Prefab$/, name => `Prefab/Role/Enemy/${name}`],
  ['monster_ty', /Audio/, name => `audios/sfx/${name}`],
  ['monster_ty', /^BulletPrefab$/, name => `Prefab/Bullet/${name}`],
  ['pet_tj', /^Pet_DH$/, name => `Prefab/Role/Pet/${name}`],
  ['pet_tj', /^Icon$/, name => `Texture/PropIcon/${name}`],
  ['pet_tj', /Audio/, name => `audios/sfx/${name}`],
  ['pet_tj', /^bullet$/, name => `Prefab/Bullet/${name}`],
  ['pet_tj_skill', /^Icon$/, name => `Texture/PetSkillIcon/${name}`],
  ['prop', /^Icon$/, name => `Texture/TownTower/${name}`],
  ['prop_dj', /^Icon$/, (name, row) => spoken(row, `/PropIcon/${name}`)],
  ['role', /^Prefab$/, name => [`Prefab/Role/Hero/${name}`, `Prefab/Role/HeroD/${name}`]],
  ['role', /^Icon$/, name => `Texture/PropIcon/${name}`],
  ['skill_buff', /^ICON$/, name => `Texture/BattleBuffIcon/${name}`],
  ['skin_skill', /^Icon$/, name => `Texture/${/skin/.test(name) ? 'Skin/SkinSkill' : 'PropIcon'}/${name}`],
  ['tower_buff', /^Buff_icon$/, name => `Texture/BossSkillIcon/${name}`],
  ['treasure', /^icon$/, name => `Texture/TreasureHunt/Collection/${name}`],
  ['tutorial', /^Music$/, name => `audios/yy/${name}`],
  ['weapon', /^Type_icon_/, name => `Texture/WeaponIcon/${name}`],
];

/** Pictures with words in them exist once for each language. */
const spoken = (row: Row, path: string): string[] =>
  (row.Icon_Tyoe === 1 ? ['Texture', 'Texture_zh_tw', 'Texture_en'] : ['Texture']).map(folder => folder + path);

/** Every resource that the design tables name, with the place that names it. */
export function namedByTables(tables: Record<string, JsonTable>): Map<string, string> {
  const named = new Map<string, string>();
  for (const [table, wanted, leadsTo] of columns) {
    for (const [key, row] of Object.entries(tables[table])) {
      for (const [column, name] of Object.entries(row)) {
        // Empty, "0" and -1 all say "none".
        if (!wanted.test(column) || typeof name !== 'string' || !/[a-z]/i.test(name)) continue;
        for (const path of [leadsTo(name, row)].flat()) named.set(path, `${table} ${key}, ${column}`);
      }
    }
  }
  return named;
}
