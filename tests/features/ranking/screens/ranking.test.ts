import { expect, it } from 'vitest';
import { RankingDataManager } from '#features/ranking/RankingDataManager';
import { RankingParam } from '#features/ranking/RankingParam';
import { RankingItem } from '#features/ranking/screens/RankingItem';
import { UIRanking } from '#features/ranking/screens/UIRanking';
import { UIRankingGenius } from '#features/ranking/screens/UIRankingGenius';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { genius_info } from '#tables/genius_info';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { GeniusLevelItem } from '#talents/screens/GeniusLevelItem';
import { openGrownGame } from '#tests/hub/screens/grownGame';
import { screen, show } from '#tests/player';

const entry = (row: number): RankingParam =>
  Object.assign(new RankingParam(), { rank: row, weaponParamId: row, propParamId: row, talentParamId: row });

it('a build can be looked at, and copied as far as the player has what it takes', async () => {
  const game = await openGrownGame();
  const items = GameItemManager.instance;
  for (const quality of [2, 4, 3]) items.AddGameItem(items.GetWeaponOrMagicByQualityAndTypeAndId(quality, 1)!);
  RoleDataManager.getInstance().SetRoleLevel(14);
  RankingDataManager.getInstance().SetRanking([entry(1), entry(30)]);
  const board = await show(game, UIRanking);
  const [first] = board.InfiniteScroll.content.getComponentsInChildren(RankingItem);

  game.press(first.talent.node);
  await game.run(0.4);
  const view = screen(UIRankingGenius);
  const lit = view.skillGroup.children.filter(cell => cell.getComponent('RankingGeniusSkillItem').fire.active);
  expect(lit).toHaveLength(12);
  const levels = view.levels.getComponentsInChildren(GeniusLevelItem).map(({ level }) => Number(level.text));
  expect(levels).toEqual([...new Set(genius_info.getAll().map(({ Level }) => Level))]);
  view.UpdateRankingTalent(entry(30));
  expect(view.skillGroup.children.some(cell => cell.getComponent('RankingGeniusSkillItem').fire.active)).toBe(false);
  game.press(view.close.node);

  game.press(first.apply.node);
  await game.run(0.2);
  const worn = RoleEquipDataManager.getInstance().GetCurrentPutOnWeapons();
  const { litGeniusList, geniusPoints } = RoleGeniusDataManager.getInstance().Data;
  expect([worn.map(({ quality }) => quality), litGeniusList, geniusPoints]).toEqual([[4], [1, 2], 0]);
  const spells = Object.values(RoleTaoistMagicDataManager.getInstance().Data.putOnTaoistMagicIds);
  expect([spells, vell.gui.has(UIID.UIRanking)]).toEqual([[1, 4, 7, 10, 13], false]);
});
