import { expect, test } from 'vitest';
import { BattleManager } from '#battle/BattleManager';
import { CollectionInfo } from '#features/tomb/CollectionInfo';
import { Axle, TreasureHuntInfo, TreasureHuntReward } from '#features/tomb/TreasureHuntInfo';
import { DataManagerBase, isPlain } from '#frame/saving/DataManagerBase';
import { StorageSecuritySimple } from '#frame/saving/StorageSecuritySimple';
import { UIID } from '#frame/screens/UIID';
import { EquipData, EquipEntryData, EquipSlotData, EquipSpiritData } from '#frame/types/EquipData';
import { GameItemData } from '#frame/types/GameItemData';
import { PetInDetailData, PetPassivitySkillData, PetSkillData } from '#frame/types/PetInDetailData';
import { SkinData, SkinSkillData } from '#frame/types/SkinData';
import { TaoistMagicData } from '#frame/types/TaoistMagicData';
import { WeaponData } from '#frame/types/WeaponData';
import { vell } from '#frame/vell';
import { GuideState } from '#guides/GuideDataManager';
import { createHeadlessGame } from '#headless';
import { LevelBuffParam } from '#modes/campaign/LevelBuffParam';
import { TowerDamageRecord } from '#modes/tower/TowerDamageRecord';
import { settings } from '#resources/settings';
import { startUp } from '#startup/startUp';
import { USER } from '#startup/user';

/**
 * Games that players of earlier versions have on their devices, a month old. Each release adds its own:
 * npm run life -- --days 30 --save tests/saves/<version>.json
 */
const saves = import.meta.glob<Record<string, string>>('./saves/*.json', { eager: true, import: 'default' });

/** Pages that show what lies in the lists of a record: gear, pets, spells, partners, talents and battles in the tower. */
const PAGES = [
  ...[UIID.UIRoleEquip, UIID.UIPet, UIID.UIPropPopup, UIID.UISkin, UIID.UIRoleGenius],
  UIID.UITownTowerMain,
];
/** What no player should read: values that are missing, and keys in place of their texts. */
const NO_WORDS = /NaN|undefined|null|\w_\d/;

/** Demons of the endless levels take the strength of the table's last row, which is told. */
const BEYOND_THE_TABLE = /^基础敌人信息信息未找到/;

test.each(Object.entries(saves))(
  '%s goes on: all it holds can be looked at, and its hero fights',
  async (_, device) => {
    const game = await createHeadlessGame({ date: '2027-01-31 20:00', device: new Map(Object.entries(device)) });
    startUp();
    await game.run(8);
    expect(vell.gui.has(UIID.UIMainPanel)).toBe(true);

    for (const page of PAGES) {
      vell.gui.open(page);
      await game.run(1);
      const words = game.texts(vell.gui.get(page)!);
      expect(words.length, UIID[page]).toBeGreaterThan(10);
      expect(
        words.filter(word => NO_WORDS.test(word)),
        UIID[page],
      ).toEqual([]);
      vell.gui.remove(page);
    }

    vell.gui.open(UIID.UILevelSelection);
    await game.run(0.5);
    game.press('beginAdventure');
    await game.run(20);
    expect(BattleManager.instance.allHarm).toBeGreaterThan(0);
    expect(game.complaints.filter(complaint => !BEYOND_THE_TABLE.test(complaint))).toEqual([]);
  },
  120_000,
);

type Manager = { getInstance(): DataManagerBase<object> };
const modules = import.meta.glob<Record<string, unknown>>('../src/**/*DataManager.ts', { eager: true });
const managers = Object.values(modules)
  .flatMap(parts => Object.values(parts))
  .filter((part): part is Manager => typeof part === 'function' && part.prototype instanceof DataManagerBase);

/** What lies inside the records. */
const parts: object[] = [
  ...[new GameItemData(), new EquipData(), new EquipEntryData(), new EquipSlotData(), new EquipSpiritData()],
  ...[new WeaponData(), new TaoistMagicData(), new SkinData(), new SkinSkillData()],
  ...[new PetInDetailData(), new PetSkillData(), new PetPassivitySkillData()],
  ...[new TreasureHuntInfo(), new TreasureHuntReward(), new Axle(), new CollectionInfo()],
  ...[new TowerDamageRecord(), new LevelBuffParam(), new GuideState()],
];

test.each(Object.entries(saves))('%s is known by all its names: whatever is renamed begins anew', async (_, device) => {
  await createHeadlessGame();
  const records = new Map<string, object>();
  for (const manager of managers) {
    const { dat, Data } = manager.getInstance();
    records.set(`${USER}_${dat}`, { ...Data, lastDay: 0, lastWeek: 0 });
  }

  const unknown: string[] = [];
  const scrambling = new StorageSecuritySimple(settings.localDataKey + settings.localDataIv);
  const texts = Object.entries(device).map(entry => entry.map(text => scrambling.decrypt(text)));
  const stored = texts.filter(([, text]) => text.startsWith('{'));
  for (const [key, text] of stored) {
    JSON.parse(text, (name, value) => {
      const fields = isPlain(value) ? Object.keys(value).filter(field => !/^\d+$/.test(field)) : [];
      const known = name === '' ? [records.get(key) ?? {}] : parts;
      if (!known.some(kind => fields.every(field => field in kind))) unknown.push(`${key} ${name}: ${fields}`);
      return value;
    });
  }
  expect(stored.length).toBeGreaterThan(20);
  expect(unknown).toEqual([]);
});
