import { expect, test } from 'vitest';
import { Button } from '#engine/controls/Button';
import { Toggle } from '#engine/controls/Toggle';
import type { Node } from '#engine/Node';
import { Random } from '#engine/services/Random';
import { UIID } from '#frame/screens/UIID';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import { GuideManager } from '#guides/GuideManager';
import type { HeadlessGame } from '#headless';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { prop_dj_info } from '#tables/prop_dj_info';
import { tapBeside } from '#tests/player';
import { enterHub } from './hubGame';

const TAPS = 500;
/** Screens of which one is seen at a time. */
const PLACES = [
  ...[UIID.UIMain, UIID.UIBattle, UIID.UILevelSelection, UIID.UITreasureHunt, UIID.UITownTowerMain, UIID.UIChasm],
  ...[UIID.UISkin, UIID.UIRoleGenius, UIID.UIPet, UIID.UISignPopup, UIID.UITaskPopup],
];
/** Warnings about second taps, and about icons that come back after a battle. */
const EXPECTED = /重复加载|直接删除回收的对象|指定父节点无效或已销毁/;

/** Somebody who can afford everything, and for whom everything is open. */
function earlier(): void {
  Object.assign(GameDataManager.getInstance().Data, { level: 90 });
  Object.assign(HistoryDataManager.getInstance().Data, { battleCount: 300 });
  for (const manager of [GameDataManager, HistoryDataManager]) manager.getInstance<{ Save(): void }>().Save();
  GuideManager.instance.completeAllGuide();
  const items = GameItemManager.instance;
  const give = (type: GameItemType, id: number, count: number) => items.AddGameItem(GameItemData.of(type, id, count));
  give(GameItemType.Gold, 0, 1e7);
  give(GameItemType.Diamond, 0, 1e5);
  for (const { ID, Bag } of prop_dj_info.getAll()) if (Bag === 1) give(GameItemType.Prop, ID, 40);
  for (let quality = 1; quality <= 8; quality++) {
    for (let i = 0; i < 4; i++) items.AddGameItem(items.GetWeaponOrMagicByQuality(quality));
    items.AddGameItem(items.GetEquipByQualityStageLevel(quality, 0, 1));
    items.AddGameItem(items.GetGemByQuality(quality, 9));
  }
}

/** What a finger could press now; the way to the developers' panel is no player's. */
function buttons({ root, engine: { touches } }: HeadlessGame): Node[] {
  const controls = [...root.getComponentsInChildren(Button), ...root.getComponentsInChildren(Toggle)];
  return controls.flatMap(({ node }) => {
    if (!node.activeInTree || node.name === 'gm' || !root.contains(node.middle)) return [];
    const taker = touches.targets(node.middle)[0];
    return taker && [...node.walk()].includes(taker) ? node : [];
  });
}

test.each([1, 2, 3])(
  'whoever taps everywhere, fast and twice, is never stuck and never in two places (%i)',
  async seed => {
    const game = await enterHub({ earlier });
    const chance = new Random(seed);
    const pick = <T>(list: readonly T[]) => list[chance.getRandomInt(0, list.length)];
    const tapped = new Map<Node, number>();
    for (let i = 0, waited = 0; i < TAPS; i++) {
      const choice = buttons(game);
      const rarest = Math.min(...choice.map(node => tapped.get(node) ?? 0));
      const node = pick(choice.filter(node => (tapped.get(node) ?? 0) === rarest));
      waited = node ? 0 : waited + 1;
      expect(waited, 'seconds without a button').toBeLessThan(30);
      if (!node || chance.fraction() < 0.15) tapBeside(game);
      else {
        tapped.set(node, rarest + 1);
        game.host.videos = pick(['watched', 'watched', 'left', 'failed']);
        game.press(node);
        const { touches } = game.engine;
        if (chance.fraction() < 0.3) touches.start(0, node.middle);
        touches.end(0, node.middle);
      }
      await game.run(node ? pick([0.05, 0.3, 1]) : 1);
      if (i % 10 > 0) continue;
      do await game.run(1);
      while (vell.gui.has(UIID.UISwitch));
      expect(PLACES.filter(place => vell.gui.has(place)).map(place => UIID[place])).toHaveLength(1);
      expect(game.complaints.filter(complaint => !EXPECTED.test(complaint))).toEqual([]);
    }
  },
);
