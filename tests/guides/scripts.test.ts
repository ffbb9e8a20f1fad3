import { describe, expect, test } from 'vitest';
import { EquipType } from '../../src/frame/types/EquipData';
import { FunctionType } from '../../src/frame/types/FunctionType';
import { GuideType } from '../../src/frame/types/GuideType';
import { WeaponCategory, WeaponType } from '../../src/frame/types/WeaponData';
import { vell } from '../../src/frame/vell';
import { GuideManager } from '../../src/guides/GuideManager';
import type { HeadlessGame } from '../../src/headless';
import { RoleEquipDataManager } from '../../src/hero/RoleEquipDataManager';
import { HistoryDataManager } from '../../src/hub/HistoryDataManager';
import { LevelAdvanceNoticeDataManager } from '../../src/hub/LevelAdvanceNoticeDataManager';
import { GameDataManager } from '../../src/modes/GameDataManager';
import { tutorial_info } from '../../src/tables/tutorial_info';
import { RoleTaoistMagicDataManager } from '../../src/talents/RoleTaoistMagicDataManager';
import { piece } from '../hero/screens/heroPage';
import { enterHub } from '../hub/screens/hubGame';
import { follow, running } from './follow';

const numbers = (kinds: object) => Object.values(kinds).filter(kind => typeof kind === 'number');
const gear = () => RoleEquipDataManager.getInstance();
const magic = () => RoleTaoistMagicDataManager.getInstance();
const know = (...spells: number[]) => {
  for (const id of spells) magic().AddTaoistMagic(magic().GenerateBaseTaoistMagicById(id)!);
};

interface Lesson {
  /** The campaign level that the player has reached. */
  level?: number;
  /** What else he has done before. */
  earlier?: () => void;
  /** What he has learned, as a pair of what is and what should be. */
  learned: () => [is: unknown, shouldBe: unknown];
}

/** Guides that lead through the hub: each comes by itself, and the player only taps. */
const lessons: Partial<Record<keyof typeof GuideType, Lesson>> = {
  UIRoleEquipDecomposeGuide: {
    earlier() {
      HistoryDataManager.getInstance().AddBattleCount(3);
      for (const [worth, quality] of [[10], [10], [40, 2]]) piece(EquipType.Glove, worth, { quality });
    },
    learned: () => [
      gear().Data.haveEquipList.map(({ quality, equipData }) => [quality, equipData!.equipEnhanceLevel]),
      [[2, 1]],
    ],
  },
  UIPropPopup_1: { learned: () => [magic().GetAllPutOnTaoistMagic(), [1]] },
  UIPropPopup_2: { level: 2, earlier: () => know(1), learned: () => [magic().GetAllPutOnTaoistMagic(), [4]] },
  UIPropPopup_3: { level: 3, earlier: () => know(1, 4), learned: () => [magic().GetAllPutOnTaoistMagic(), [7]] },
  UIPropPopup_4: { level: 5, earlier: () => know(1, 4, 7), learned: () => [magic().GetAllPutOnTaoistMagic(), [10]] },
  UIPropPopup_5: {
    level: 7,
    earlier: () => know(1, 4, 7, 10),
    learned: () => [magic().GetAllPutOnTaoistMagic(), [13]],
  },
  StoreGuide: {
    level: 3,
    earlier: () => know(1, 4, 7),
    learned: () => [gear().GetCurrentWeaponByType(WeaponCategory.Magic)?.weaponData?.WeaponType, WeaponType.tailsman],
  },
  TaoistMagicBoxGuide: {
    level: 4,
    earlier: () => know(1, 4, 7),
    learned: () => [magic().GetTaoistMagicById(1)?.quality, 2],
  },
};

async function comeToHub(guide: GuideType, { level = 1, earlier = () => {} }: Lesson): Promise<HeadlessGame> {
  return enterHub({
    earlier() {
      for (const other of numbers(GuideType)) if (other !== guide) GuideManager.instance.aheadFinishGuide(other);
      for (const feature of numbers(FunctionType))
        LevelAdvanceNoticeDataManager.getInstance().addShownUnlockHint(feature);
      GameDataManager.getInstance().JumpLevel(level);
      magic().SetIsOpenNewTaoist();
      earlier();
    },
  });
}

describe('a player who only taps learns', () => {
  test.each(Object.entries(lessons))('%s', async (name, lesson) => {
    const game = await comeToHub(GuideType[name as keyof typeof GuideType], lesson);
    expect(running()).toBe(name);
    const lines = tutorial_info.getAll().filter(({ Type }) => Type === name);
    expect(await follow(game)).toEqual(lines.map(({ Des }) => vell.language.getLangByID(Des)));
    const [is, shouldBe] = lesson.learned();
    expect(is).toEqual(shouldBe);
    expect(game.complaints).toEqual([]);
  });
});
