import { describe, expect, test } from 'vitest';
import { GameItemType } from '#frame/types/GameItemType';
import { Language_info } from '#tables/Language_info';
import { openGame } from '#tests/hub/screens/hubGame';

/** All design tables together: rows of one form, and whatever one table names, another has. */

type Row = Record<string, unknown>;

const byName = <T>(files: Record<string, T>, ending: RegExp) =>
  Object.fromEntries(Object.entries(files).map(([path, file]) => [path.replace(/.*\//, '').replace(ending, ''), file]));

const tables = byName(
  import.meta.glob<Record<string, Row>>('../../resources/config/game/*.{ts,json}', { eager: true, import: 'default' }),
  /\.(ts|json)$/,
);
const classes = byName(
  import.meta.glob<string>('../../src/tables/*_info.ts', { eager: true, import: 'default', query: '?raw' }),
  /_info\.ts$/,
);

/** Every value of the columns that `*` and numbers may stand for, with its place for the message. */
function values(table: string, column: string): [place: string, value: unknown][] {
  const pattern = new RegExp(`^${column.replace('*', '\\d+')}$`);
  const found = Object.entries(tables[table]).flatMap(([key, row]) =>
    Object.keys(row)
      .filter(name => pattern.test(name))
      .flatMap(name => [row[name]].flat().map((value): [string, unknown] => [`${table} ${key} ${name}`, value])),
  );
  if (found.length === 0) throw new Error(`No table has a column ${table}.${column}`);
  return found;
}

const isNone = (value: unknown) => value === 0 || value === '';

test('every table has its class, and every class its table', () => {
  expect(Object.keys(classes).sort()).toEqual(Object.keys(tables).sort());
});

test('texts are rows like all others', async () => {
  await openGame();
  const caption = Language_info.get('UIMain_1')!;
  expect([caption.id, caption.zh, caption.en]).toEqual(['UIMain_1', '商城', 'Mall']);
  expect(Language_info.getMap().get('UIMain_1')).toBe(caption);
});

test('all rows of a table have the same columns, in the same order', () => {
  for (const [name, rows] of Object.entries(tables)) {
    const forms = new Set(Object.values(rows).map(row => Object.keys(row).join(' ')));
    expect([name, forms.size]).toEqual([name, 1]);
  }
});

describe('what a column names exists', () => {
  const named: Record<string, string[]> = {
    monster_ty: [
      ...[
        'gk_level.Boss',
        'gk_level_jade.Boss',
        'gk_level_tower.Boss',
        'tower_buff.BOSS',
        'monster_skill.monster',
        'abyss.Boss',
      ],
      ...['gk_level_jade.Monster_d', 'gk_level_tower.Monster_d', 'gk_level_tower.Monster_j'],
      ...['gk_level_map.Monster_d', 'gk_level_map.Monster_j', 'gk_level_map.X_*_g', 'gk_level_map.X2_*_g'],
      ...['gk_level_map.Room1_M_*', 'gk_level_map.Room2_M_*'],
    ],
    monster_skill: ['monster_ty.SkillID'],
    monster_sx: ['gk_level_jade.NPC_lv', 'gk_level_tower.NPC_lv'],
    gk_level_map: ['gk_level.Map_ID'],
    gk_level: ['daoism.Lock_gk', 'lock_t.Gk'],
    gk_buff: ['lock_t.gk_buff_ID'],
    box_weapon: ['gk_box.Box'],
    skill_buff: ['weapon_fw.Buff', 'daoism.Buff', 'daoism_skill.Buff'],
    weapon: ['weapon_fw.weapon_ID', 'gk_list.Weapon*_id'],
    daoism: ['daoism_skill.Type', 'daoism_id.Type', 'lock_t.daoism_ID', 'gk_list.Daoism*'],
    genius: ['genius.Unlock'],
    gk_list: ['gk_list.Weapon_D', 'gk_list.Weapon_G'],
    equip_fl_cz: ['equip_fl.Prefix'],
    skin: ['skin_skill.Name'],
    pet_tj_skill: ['pet_tj.Type_Skill_ID*'],
    prop_dj: ['equip.GetType', 'equip_fl.GetType', 'equip_fl.GetType_XH', 'pet_tj.Chip_ID', 'skin.Start_ID'],
  };

  test.each(Object.entries(named))('in %s', (target, columns) => {
    const missing = columns
      .flatMap(column => values(...(column.split('.') as [string, string])))
      // A demon's code can go on with its height: d11_130.
      .filter(([, value]) => !isNone(value) && !(String(value).split('_')[0] in tables[target]));
    expect(missing).toEqual([]);
  });

  test('in the texts: every column that its class declares as one', () => {
    const missing: unknown[] = [];
    for (const [table, source] of Object.entries(classes)) {
      const columns = [
        ...[...source.matchAll(/^ {2}(\w+): (?:readonly )?(TextKey|ParameterText)/gm)].map(([, column, form]) => ({
          column,
          form,
        })),
        ...[...source.matchAll(/Numbered<'(\w+)', \d+, TextKey>/g)].map(([, name]) => ({
          column: `${name}*`,
          form: 'TextKey',
        })),
      ];
      for (const { column, form } of columns) {
        for (const [place, value] of values(table, column)) {
          const isWord = form === 'TextKey' || /^[a-z]/i.test(String(value));
          if (!isNone(value) && isWord && !(String(value) in tables.Language)) missing.push([place, value]);
        }
      }
    }
    expect(missing).toEqual([]);
  });
});

describe('gifts', () => {
  /** How the tables spell a gift: the column of its kind, then that of its id and that of its count. */
  const spellings: [kind: RegExp, id: string, count: string][] = [
    [/^Getprop(_\w+)?$/, 'GetType$1', 'GetCount$1'],
    [/^Giftprop$/, 'GiftType', 'GiftCount'],
    [/^Levelprop_1$/, 'LevelType_1', 'LevelCount_1'],
    [/^Gift_lx$/, 'Gift_ID', 'Gift_n'],
    [/^((?:AD_|Day_)?Gift)_lx$/, '$1_l', '$1_n'],
    [/^Award_(\d)_1$/, 'Award_$1_2', 'Award_$1_3'],
  ];
  const owners: Partial<Record<GameItemType, string>> = {
    [GameItemType.Prop]: 'prop_dj',
    [GameItemType.Gem]: 'jade',
    [GameItemType.Weapon]: 'weapon',
    [GameItemType.TaoistMagicFragment]: 'daoism',
    [GameItemType.Pet]: 'pet_tj',
    [GameItemType.Skin]: 'skin',
  };

  const gifts = Object.entries(tables).flatMap(([table, rows]) =>
    Object.entries(rows).flatMap(([key, row]) =>
      spellings.flatMap(([pattern, id, count]) =>
        Object.keys(row)
          .filter(column => pattern.test(column) && column.replace(pattern, id) in row)
          .map(column => ({
            place: `${table} ${key} ${column}`,
            kinds: [row[column]].flat() as number[],
            ids: [row[column.replace(pattern, id)]].flat() as number[],
            counts: row[column.replace(pattern, count)],
          })),
      ),
    ),
  );

  /** These only show what may be won: their props stand for "a gem" or "an egg", and nobody ever holds them. */
  const isPicture = (place: string) => /^((gk_level_jade|abyss) \d+ Getprop_|tower_gift \d+ Getprop_[456])/.test(place);

  test('name things that exist, and props that fit the bag; -1 stands for any', () => {
    const missing = gifts.flatMap(({ place, kinds, ids }) =>
      ids.flatMap((id, i) => {
        const kind = kinds[i] ?? kinds[0];
        const owner = owners[kind as GameItemType];
        if (kind === GameItemType.Null || id === -1) return [];
        if (!owner) return kind in GameItemType ? [] : [[place, kind, id]];
        const row = tables[owner][id];
        return row && (owner !== 'prop_dj' || row.Bag === 1 || isPicture(place)) ? [] : [[place, kind, id]];
      }),
    );
    expect(missing).toEqual([]);
  });

  test('in lists come with as many ids and counts as kinds', () => {
    const lists = gifts.filter(({ kinds, counts }) => kinds.length > 1 && Array.isArray(counts));
    expect(lists.length).toBeGreaterThan(100);
    const uneven = lists.filter(
      ({ kinds, ids, counts }) => new Set([kinds.length, ids.length, (counts as []).length]).size > 1,
    );
    expect(uneven).toEqual([]);
  });
});
