import { expect, it } from 'vitest';
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { spades, spadesHeld, TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import { BoxType } from '#frame/types/GameItemType';
import { PropDataManager } from '#items/PropDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { seatRest } from '#modes/campaign/levelBuffs';
import { PetEggDataManager } from '#pets/PetEggDataManager';
import { prepareRecords } from '#startup/prepareRecords';
import { gk_buff_info } from '#tables/gk_buff_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

it('what began while the clock was a year ahead comes back once it is right, and does not wait for that year', () => {
  let game = startHeadless({ tables, date: '2028-01-01 10:00' });
  prepareRecords();
  PhysicalPowerDataManager.getInstance().ReducePhysicalPower(97);
  PhysicalPowerDataManager.getInstance().SetFreePhysicalPowerTime();
  PetEggDataManager.getInstance().SetFreePetEggBeginTime();
  PropDataManager.getInstance().UseProp(spades(1), 2);
  TreasureHuntDataManager.getInstance().RefreshIsRecoverShovel();
  LevelSelectionDataManager.getInstance().Data.buffCountDowns = { 1: new Date('2028-01-01 10:00').getTime(), 2: null };

  const waits = () => [
    PhysicalPowerDataManager.getInstance().Data.physicalPower,
    PhysicalPowerDataManager.getInstance().timeToFreeStamina(),
    PetEggDataManager.getInstance().timeToFreeEgg(),
    spadesHeld(),
    SweepBoxDataManager.getInstance().getBoxCount(BoxType.BronzeBox),
    seatRest(gk_buff_info.row(1)),
  ];
  game = game.restart({ date: '2027-01-02' });
  prepareRecords();
  expect(waits()).toEqual([3, 1_800_000, 900_000, 58, 0, 600_000]);
  game = game.restart({ date: '2027-01-03' });
  prepareRecords();
  game.pass(1.1);
  expect(waits()).toEqual([100, 0, 0, 60, 10, 0]);
});
