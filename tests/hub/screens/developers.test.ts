import { beforeEach, expect, test } from 'vitest';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import type { HeadlessGame } from '#headless';
import { RoleDataManager } from '#hero/RoleDataManager';
import { UITest } from '#hub/developer/UITest';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { notice, screen } from '#tests/player';
import { openGame } from './hubGame';

let game: HeadlessGame;
beforeEach(async () => {
  game = await openGame({ language: 'zh' });
  vell.gui.open(UIID.UITest);
  await game.run(0.5);
});

/** Fills the fields of a row, given by its caption, and presses its button; answers the last notice. */
async function perform(caption: string, ...typed: string[]): Promise<string | undefined> {
  const panel = screen(UITest);
  const row = panel.itemGroup.find(({ button }) => game.texts(button.node).includes(caption))!;
  const fields = [row.inputField, row.inputField2, row.inputField3];
  typed.forEach((text, i) => {
    fields[i]!.text = text;
  });
  row.button.click();
  await game.run(0.1);
  return notice(game);
}

test.each<[caption: string, typed: string[], says: string, owned: () => unknown, amount: unknown]>([
  ['添加铜钱', ['500'], '添加金币成功', () => PlayerDataManager.getInstance().Data.gold, 500],
  ['添加铜钱', ['-5'], '请输入正确的金币数量', () => PlayerDataManager.getInstance().Data.gold, 0],
  ['添加铜钱', ['many'], '请输入正确的金币数量', () => PlayerDataManager.getInstance().Data.gold, 0],
  ['添加角色等级', ['4'], '添加角色等级成功', () => RoleDataManager.getInstance().GetLevelGrowth(4), true],
  ['添加武器', ['1', '1', '20'], '添加成功', () => RoleEquipDataManager.getInstance().GetAllWeapons().length, 1],
  ['添加武器', ['2', '1', '5'], '请输入正确的装备类型', () => RoleEquipDataManager.getInstance().GetAllWeapons(), []],
  ['添加装备', ['3', '2', '0:1'], '添加成功', () => RoleEquipDataManager.getInstance().GetAllEquips().length, 1],
  ['添加装备', ['9', '2', '0:1'], '请输入正确的装备类型', () => RoleEquipDataManager.getInstance().GetAllEquips(), []],
  ['添加装备', ['3', '2', '1'], '请输入正确的装备阶级和等级，格式：阶级:等级', () => 0, 0],
  [
    '添加gameitem',
    ['9', '1', '1'],
    '请输入正确的物品类型',
    () => RoleEquipDataManager.getInstance().GetAllEquips(),
    [],
  ],
  ['添加所有伙伴', [], '添加完成', () => RoleSkinDataManager.getInstance().IsAllSkinAcquired(), true],
  ['设置百宝冢层数', ['3', '9'], '添加深渊层数成功', () => ChasmDataManager.getInstance().Data.currentSubLevel, 5],
  ['刷新道术', [], '请在战斗中使用该功能', () => 0, 0],
  ['添加buff', ['1', '2'], '请在战斗中使用该功能', () => 0, 0],
])('%s %j: %s', async (caption, typed, says, owned, amount) => {
  expect(await perform(caption, ...typed)).toBe(says);
  expect(owned()).toEqual(amount);
});

test('whatever is done in one go closes the panel; what was refused does not', async () => {
  await perform('跳转关卡', '');
  expect(vell.gui.has(UIID.UITest)).toBe(true);
  await perform('添加所有宠物');
  expect([PetDataManager.getInstance().Data.petList.length, vell.gui.has(UIID.UITest)]).toEqual([27, false]);
});
