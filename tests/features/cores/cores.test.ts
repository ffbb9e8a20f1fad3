import { beforeEach, expect, it } from 'vitest';
import { coreMap, coresLeft, refineCore } from '#features/cores/cores';
import { MonsterElixirDataManager } from '#features/cores/MonsterElixirDataManager';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { gk_level_map_info } from '#tables/gk_level_map_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const cores = () => MonsterElixirDataManager.getInstance();
const hero = () => RoleDataManager.getInstance();

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
});

it('a core makes the hero stronger for good, once, and only on its day', () => {
  cores().IsNextTime();
  const { attack, defense, hp } = hero().GetBattleProperty();
  const refine = () => {
    const isShown = refineCore(gk_level_map_info.row(211), () => {});
    game.pass(0.1);
    return isShown;
  };
  expect(refine()).toBe(false);
  cores().AddDailyMonsterElixirDropCount();
  expect([refine(), refine()]).toEqual([true, false]);
  const grown = hero().GetBattleProperty();
  expect([grown.attack - attack, grown.defense - defense, grown.hp - hp]).toEqual([10, 10, 50]);
  expect(hero().Data.roleExp).toBe(200);
  expect(game.toasts).toEqual(['UIOpenMonsterElixir_n_2', 'UIOpenMonsterElixir_n_3', 'UIOpenMonsterElixir_n_2']);

  cores().AddDailyMonsterElixirDropCount();
  expect(coresLeft()).toBe(1);
  game.sleepUntil('2024-05-02');
  game = game.restart();
  cores().IsNextTime();
  expect([coresLeft(), cores().Data.attackIncrease]).toEqual([0, 10]);
});

it('outside the campaign cores are worth what they are at the player’s level', () => {
  expect(coreMap().ID).toBe(tables.gk_level[1].Map_ID);
});
