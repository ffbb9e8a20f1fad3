import { beforeEach, describe, expect, it } from 'vitest';
import type { Node } from '#engine/Node';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import type { Partner } from '#frame/types/GameItemData';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { held } from '#items/props';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import {
  levelUpPartner,
  levelUpPartnerSkill,
  resetPartnerLevel,
  resetPartnerSkill,
  starUpPartner,
  takePartnerAlong,
} from '#partners/partners';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';
import { giveProp } from '#tests/player';

const partners = () => RoleSkinDataManager.getInstance();
const partner = (id: number) => partners().GetSkinById(id)!;
const names = () => partners().Data.haveSkinList.map(({ id }) => id);
const nothing = () => {};
const [CRYSTAL, BOOK, FRAGMENT] = [46, 47, 38];

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  SDKManager.initSDK();
  partners().RefreshDefaultSkin();
});

it('the first partner is there from the start, the others join one after the other', () => {
  partners().Data.usedSkinId = 0;
  partners().RefreshDefaultSkin();
  expect([names(), partners().Data.usedSkinId]).toEqual([[1], 1]);
  expect([partners().RefreshSkinAcquired(), partners().GetNextUnlockSkin()!.ID]).toEqual([false, 2]);
  HistoryDataManager.getInstance().AddCumulativeLoginDays(2);
  GameDataManager.getInstance().JumpLevel(30);
  expect([partners().RefreshSkinAcquired(), names(), partners().GetNextUnlockSkin()!.ID]).toEqual([true, [1, 2, 6], 5]);
  // The popup shows one of them.
  const shown: number[] = [];
  const popup = { UpdateItem: ({ id }: Partner) => shown.push(id), setClickAction() {} };
  for (const { callbacks } of game.opened) callbacks.onAdded!({ getComponent: () => popup } as unknown as Node, null);
  expect([game.opened.map(({ screen }) => screen), shown]).toEqual([['UINewSkin'], [2]]);
  giveProp(FRAGMENT, 100);
  while (starUpPartner(partner(1)));
  expect(names()).toEqual([1, 2, 6, 7]);
  VIPPrivilegeDataManager.getInstance().Data.vipLevel = 8;
  expect([partners().RefreshSkinAcquired(), names()]).toEqual([true, [1, 2, 6, 7, 8, 4]]);
});

describe('a partner', () => {
  it('rises for soul crystals, and adds to the hero when he is worn', () => {
    const attack = () => RoleDataManager.getInstance().GetBattleProperty().attack;
    const before = attack();
    giveProp(CRYSTAL, 23 + 4);
    while (levelUpPartner(partner(1), nothing));
    expect([partner(1).skinData.skinLevel, held(CRYSTAL)]).toEqual([11, 4]);
    expect(game.opened.at(-1)!.screen).toBe('UIBuyProp');
    // He adds 11 % now, and added 1 % before.
    expect(attack()).toBeGreaterThan(before);
    resetPartnerLevel(partner(1), nothing);
    game.pass(0.1);
    expect([partner(1).skinData.skinLevel, held(CRYSTAL), attack()]).toEqual([1, 4 + 19, before]);
    expect(resetPartnerLevel(partner(1), nothing)).toBe(false);
  });

  it.each([
    [2, 2],
    [10, 15],
    [50, 415],
    [100, 2775],
  ])('at level %i gives %i crystals back', (level, back) => {
    partner(1).skinData.skinLevel = level;
    resetPartnerLevel(partner(1), nothing);
    game.pass(0.1);
    expect(held(CRYSTAL)).toBe(back);
  });

  it('wakes his skills with the third and the fifth star', () => {
    giveProp(FRAGMENT, 100);
    const awake = () => partner(1).skinData.skinSkillDataList.map(({ isActivated }) => isActivated);
    const stars = [1, 2, 3, 4, 5].map(star => {
      const skills = awake();
      return [star, skills, starUpPartner(partner(1)), held(FRAGMENT)];
    });
    expect(stars).toEqual([
      [1, [true, false, false], true, 95],
      [2, [true, false, false], true, 80],
      [3, [true, true, false], true, 50],
      [4, [true, true, false], true, 0],
      [5, [true, true, true], false, 0],
    ]);
    expect(game.toasts).toEqual(['UISkin_n_10']);
  });

  it('who has not joined is refused everything', () => {
    const stranger = { ...partner(1), id: 4, skinData: { ...partner(1).skinData, isActivated: false } };
    const tried = [levelUpPartner(stranger, nothing), starUpPartner(stranger), takePartnerAlong(stranger)];
    expect(tried).toEqual([false, false, false]);
    expect(game.toasts).toEqual(['UISkin_n_7', 'UISkin_n_9', 'UISkin_n_11']);
  });
});

describe('a skill', () => {
  const skill = () => partner(1).skinData.skinSkillDataList[0];

  it('rises for books, does more with every level, and gives four fifths back', () => {
    giveProp(BOOK, 90);
    const values = () => {
      const { effectValue0, effectValue1, effectValue2 } = partners().GetSkinSkillBonus(skill())!;
      return [effectValue0, effectValue1, effectValue2];
    };
    expect(values()).toEqual([0.15, 1, 1.1]);
    while (levelUpPartnerSkill(skill(), nothing));
    expect([skill().skillLevel, held(BOOK), game.toasts.at(-1)]).toEqual([10, 0, 'UISkinSkill_n_2']);
    expect(values()).toEqual([0.15, 1, 1.1 + 9 * 0.25]);
    resetPartnerSkill(skill(), nothing);
    game.pass(0.1);
    expect([skill().skillLevel, held(BOOK)]).toEqual([1, 72]);
  });

  it('that a partner of an old game lacks is given to him', () => {
    partner(1).skinData.skinStar = 3;
    partner(1).skinData.skinSkillDataList = [{ skillId: 1, skillLevel: 4, isActivated: true }];
    partners().RefreshSkinWithoutSkill();
    expect(partner(1).skinData.skinSkillDataList).toEqual([
      { skillId: 1, skillLevel: 4, isActivated: true },
      { skillId: 9, skillLevel: 1, isActivated: true },
      { skillId: 17, skillLevel: 1, isActivated: false },
    ]);
  });
});
