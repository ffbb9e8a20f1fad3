import { beforeEach, describe, expect, it } from 'vitest';
import { lastLevel } from '#config/journey';
import { TaoistMagicEffectType } from '#frame/types/effectKinds';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { RoleDataManager } from '#hero/RoleDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { advanceSpell, levelUpSpell, takeSpellAlong } from '#spells/spells';
import { daoism_info } from '#tables/daoism_info';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const magic = () => RoleTaoistMagicDataManager.getInstance();
const spell = (id: number) => magic().GetTaoistMagicById(id)!;
const row = (id: number) => daoism_info.row(id);
const known = () => magic().Data.haveTaoistMagic.map(({ id }) => id);
const reach = (level: number) => {
  GameDataManager.getInstance().JumpLevel(level);
  return magic().RefreshTaoistMagicActivationByPass();
};
const material = (id: number, quality: number) =>
  GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.TaoistMagicAdvancementMaterial, id, 1, quality));

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  // The first battle is over.
  magic().SetIsOpenNewTaoist();
});

it('the campaign teaches spells; the player is shown the first of those that come together', () => {
  expect([reach(2), known(), magic().GetNextUnlockTaoistMagicId()]).toEqual([true, [1, 4], 7]);
  // The popup is still open.
  expect([reach(9), known()]).toEqual([false, [1, 4, 2, 7, 10, 13]]);
  expect(game.opened.map(({ screen }) => screen)).toEqual(['UIGetNewProp']);
  reach(lastLevel);
  expect(magic().GetNextUnlockTaoistMagicId()).toBeNull();
});

describe('a spell', () => {
  beforeEach(() => void reach(lastLevel));

  it.each([
    [1, 10],
    [10, 10],
    [11, 20],
    [20, 20],
    [21, 30],
  ])('takes, at level %i, %i fragments to the next', (magicLevel, price) => {
    spell(1).taoistMagicData.magicLevel = magicLevel;
    expect(magic().GetTaoistMagicUpgradeNeedMaterial(spell(1))).toBe(price);
  });

  it('makes the hero stronger with each level, worn or not', () => {
    const attack = () => magic().GetAllTaoistMagicTotalAttr().attackAddition;
    const strength = RoleDataManager.getInstance().GetRoleBattleInfo();
    GameItemManager.instance.AddGameItem(GameItemData.of(GameItemType.TaoistMagicFragment, 1, 19));
    expect([attack(), magic().GetTaoistUpgradeRedDot()]).toEqual([expect.closeTo(0.15), true]);
    expect([levelUpSpell(spell(1)), levelUpSpell(spell(1)), attack()]).toEqual([true, false, expect.closeTo(0.16)]);
    expect(game.toasts).toEqual(['UIPropProperty_n_2', 'UIPropProperty_n_1']);
    expect(RoleDataManager.getInstance().GetRoleBattleInfo()).toBeGreaterThan(strength);
  });

  it('keeps the best material and breaks up the others, and becomes as good as it is', () => {
    const fragments = () => magic().GetTaoistMagicMaterialCount(6);
    const kept = [3, 3, 4, 2].map(quality => {
      material(6, quality);
      return [magic().GetHaveAdvancementMaterialCount(6)!.quality, fragments()];
    });
    expect(kept).toEqual([
      [3, 0],
      [3, 30],
      [4, 60],
      [4, 80],
    ]);
    const energy = () => magic().GetTaoistMagicEnergyConsume(row(6));
    expect([energy(), advanceSpell(spell(6)), spell(6).quality, energy()]).toEqual([4, true, 4, 3]);
    material(6, 4);
    expect([magic().GetTaoistAdvancementRedDot(), advanceSpell(spell(6)), spell(6).quality]).toEqual([false, false, 4]);
  });

  it('shows what it is worth at its best', () => {
    const burning = () => magic().GetTaoistMagicMaxQualitySkillUnlocked(TaoistMagicEffectType.Burning);
    spell(1).quality = 7;
    expect(burning()).toBeNull();
    spell(1).quality = 8;
    expect(burning()!.EffectParam1).toBe('50%');
    const before = RoleDataManager.getInstance().GetBattleProperty().propIncrease;
    magic().TaoistMagicAdvancement(spell(13), 8);
    expect(RoleDataManager.getInstance().GetBattleProperty().propIncrease - before).toBeCloseTo(0.1);
    const { param1, param2, param3, param4, param6, param7 } = magic().GetTaoistMagicFinalValue(row(8));
    expect([param1, param2, param3, param4, param6, param7]).toEqual([0.9, 6, 0.1, 0, 250, 0]);
  });

  it('goes into battle in place of another one of its group', () => {
    for (const id of [13, 4, 5, 1]) takeSpellAlong(spell(id));
    expect([magic().GetAllPutOnTaoistMagic(), spell(4).taoistMagicData.isPutOn]).toEqual([[1, 5, 13], false]);
    expect(takeSpellAlong(spell(5))).toBe(false);
    game = game.restart();
    expect(magic().GetAllPutOnTaoistMagic()).toEqual([1, 5, 13]);
    magic().ClearPutOnTaoistMagic();
    expect([magic().GetAllPutOnTaoistMagic(), spell(5).taoistMagicData.isPutOn]).toEqual([[], false]);
  });

  it('is new until the player has looked at it', () => {
    for (const id of known()) magic().AddClickedTaoistMagicId(id);
    expect(magic().GetNewTaoistRedDot()).toBe(false);
  });
});
