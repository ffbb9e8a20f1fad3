import { beforeEach, describe, expect, it } from 'vitest';
import { STEP } from '#engine/Engine';
import { BoxOffer } from '#features/shop/BoxOffer';
import { ShopBox, ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TaskType } from '#features/tasks/TaskType';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { PropId } from '#frame/types/PropId';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import { GameItemManager } from '#items/GameItemManager';
import { held } from '#items/props';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';
import { giveProp } from '#tests/player';

const { Weapon, Spell } = ShopBox;
const shop = () => ShoppingMallDataManager.getInstance();
const wallet = () => PlayerDataManager.getInstance();
const weapons = () => RoleEquipDataManager.getInstance().GetAllWeapons();
const nothing = () => {};

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
});

describe('a box is paid', () => {
  it('with tokens, as long as there are enough', () => {
    wallet().addDiamond(300);
    giveProp(PropId.WeaponToken, 10);
    const [one, ten] = [new BoxOffer(Weapon, 'one'), new BoxOffer(Weapon, 'ten')];
    expect([one.row, ten.row]).toEqual([null, null]);
    expect([one.open(nothing), ten.open(nothing), held(PropId.WeaponToken)]).toEqual([true, false, 9]);
    // Now ten boxes cost diamonds.
    expect([new BoxOffer(Weapon, 'ten').open(nothing), held(PropId.WeaponToken), wallet().Data.diamond]).toEqual([
      true,
      9,
      30,
    ]);
    game.pass(1.4);
    expect([weapons().length, shop().Data.weaponBoxExp]).toEqual([11, 11]);
    expect(TaskDataManager.getInstance().GetTaskProgress(TaskType.OpenWeaponBox, 1)).toBe(11);
    expect([shop().GetBuyCount(1), shop().GetBuyCount(2)]).toEqual([0, 1]);
  });

  it('with a video, ten times a day', () => {
    const watch = () => {
      const isShown = new BoxOffer(Weapon, 'video').open(nothing);
      game.pass(1.5);
      return isShown;
    };
    expect([watch(), weapons().length, shop().GetBuyCount(3)]).toEqual([true, 5, 1]);
    shop().Data.buyCountMap[3] = 10;
    expect([watch(), game.toasts]).toEqual([false, ['OpenBoxItem_n_6']]);
  });

  it('not at all when the bag is full, the money short, or no spell known that the box could hold something for', () => {
    wallet().addDiamond(29);
    expect([new BoxOffer(Weapon, 'one').open(nothing), new BoxOffer(Spell, 'one').open(nothing)]).toEqual([
      false,
      false,
    ]);
    wallet().addDiamond(300);
    for (let i = 0; i < 240; i++) {
      GameItemManager.instance.AddGameItem(GameItemManager.instance.GetWeaponOrMagicByQuality(1));
    }
    expect([new BoxOffer(Weapon, 'one').open(nothing), wallet().Data.diamond]).toEqual([false, 329]);
    expect(game.toasts).toEqual(['OpenBoxItem_n_7', 'lock_t_53', 'OpenBoxItem_n_5']);
  });
});

it('what was in a box is stored with its price, and seen when the lid has sprung open', () => {
  wallet().addDiamond(30);
  new BoxOffer(Weapon, 'one').open(nothing);
  game.pass(STEP);
  const stored = new Map(game.device);
  expect(game.opened).toEqual([]);
  game.pass(1.4);
  expect(game.opened).toMatchObject([{ screen: 'UIAwardPopup' }]);
  startHeadless({ tables, device: stored });
  expect([weapons().length, wallet().Data.diamond]).toEqual([1, 0]);
});

describe('inside a box', () => {
  const open = (box: ShopBox) => {
    giveProp(PropId.WeaponToken, 1);
    giveProp(PropId.SpellToken, 1);
    new BoxOffer(box, 'one').open(nothing);
    game.pass(1.4);
  };

  it('lies what its level promises', () => {
    // The best that chance can draw.
    game = startHeadless({ tables, chance: [0.9999] });
    open(Weapon);
    expect(weapons()[0].quality).toBe(5);
  });

  it('lies something for a spell that the player knows', () => {
    const magic = RoleTaoistMagicDataManager.getInstance();
    magic.SetIsOpenNewTaoist();
    GameDataManager.getInstance().JumpLevel(2);
    magic.RefreshTaoistMagicActivationByPass();
    shop().Data.propBoxLevel = 10;
    open(Spell);
    open(Spell);
    // First the material for the next quality, then fragments, until it is used.
    const [stack] = magic.Data.advancementMaterial;
    expect([stack.quality, stack.count]).toEqual([2, 1]);
    expect(Object.values(magic.Data.taoistMagicMaterial)).toEqual([50]);
  });

  it('lies what a running guide speaks of', () => {
    GuideManager.instance.startGuide(GuideType.StoreGuide, () => {});
    open(Weapon);
    expect(weapons()[0]).toMatchObject({ id: 10, quality: 2 });
  });
});
