import { expect, it } from 'vitest';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { RedPointType } from '#frame/types/RedPointType';
import { GemDataManager } from '#gems/GemDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

it('a badge hears of its own kind while it is on show, once for each change', () => {
  startHeadless({ tables });
  RoleDataManager.getInstance().GetRoleLevel();
  const badges = RedPointManager.instance;
  const seen: string[] = [];
  const badge = (name: string) => ({ updateState: (show: boolean) => void seen.push(`${name} ${show}`) });
  const [gems, role, shop] = ['gems', 'role', 'shop'].map(badge);
  badges.register(RedPointType.GemSynthesis, gems);
  badges.register(RedPointType.GemSynthesis, gems);
  badges.register(RedPointType.Role, role);
  badges.register(RedPointType.Shop, shop);
  GemDataManager.getInstance().AddGem(GameItemData.of(GameItemType.Gem, 1, 3, 7));
  badges.cancelRegister(RedPointType.GemSynthesis, gems);
  GemDataManager.getInstance().ReduceGem(1, 1, 7);
  expect(seen).toEqual(['gems true', 'role true', 'role false']);
  expect(badges.getIsShow(RedPointType.None)).toBe(false);
});
