import { expect, test } from 'vitest';
import { BattleManager } from '#battle/BattleManager';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { createHeadlessGame } from '#headless';
import { startUp } from '#startup/startUp';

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
