import { expect, it } from 'vitest';
import { EquipType } from '#frame/types/EquipData';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { fightLevel } from '#tools/sim/fightLevel';
import { openBattles } from '#tools/sim/openBattles';

const seeds = [1, 2, 3, 4, 5];

it('nobody survives his first battle, but everybody gets far enough to come back stronger', async () => {
  for (const seed of seeds) {
    const { won, kills } = await fightLevel(await openBattles({ seed }), 1);
    expect(won).toBe(false);
    expect(kills).toBeGreaterThanOrEqual(4);
  }
});

it('with one more level and a glove the second battle is won', async () => {
  for (const seed of seeds) {
    const game = await openBattles({ seed });
    HistoryDataManager.getInstance().AddCustomsFailRecord(1);
    RoleDataManager.getInstance().SetRoleLevel(2);
    const equipment = RoleEquipDataManager.getInstance();
    equipment.AddRoleEquip(GameItemManager.instance.GetEquipByQualityTypeStageLevel(1, EquipType.Glove, 0, 1));
    equipment.SetEquipApparel(equipment.GetAllEquips()[0]);
    expect((await fightLevel(game, 1)).won).toBe(true);
  }
});

it('the same chance makes the same battle', async () => {
  const battles = [];
  for (let i = 0; i < 2; i++) battles.push(await fightLevel(await openBattles({ seed: 9 }), 1));
  expect(battles[0]).toEqual(battles[1]);
});
