import { beforeEach, expect, it } from 'vitest';
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { GameItemData } from '#frame/types/GameItemData';
import { BoxType, GameItemType } from '#frame/types/GameItemType';
import { PropId } from '#frame/types/PropId';
import { RedPointType } from '#frame/types/RedPointType';
import { GemDataManager } from '#gems/GemDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetEggDataManager } from '#pets/PetEggDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';
import { give } from '#tests/player';

const map = () => LevelSelectionDataManager.getInstance();
const chests = () => SweepBoxDataManager.getInstance();
const { Prop, TaoistMagicFragment, TaoistMagicAdvancementMaterial } = GameItemType;

const learnSpells = () => void RoleTaoistMagicDataManager.getInstance().RefreshTaoistMagicActivationByPass();
const learnAnd = (type: GameItemType, count: number, quality: number) => () => {
  learnSpells();
  give(type, 1, count, quality);
};

/** What lights a badge at once, and a wider badge that contains it. */
const REASONS: [badge: RedPointType, within: RedPointType, happens: () => void][] = [
  [RedPointType.LevelBox, RedPointType.AdventureStart, () => GameDataManager.getInstance().PassLevel()],
  [RedPointType.ExorcismRewardBox, RedPointType.AdventureStart, () => map().AddKilledEnemyCount(50)],
  [RedPointType.ExorcismGrandPrize, RedPointType.Adventure, () => map().AddKilledEnemyCount(1000)],
  [RedPointType.OnlineBox, RedPointType.Box, () => chests().AddBox(BoxType.GoldBox, 1)],
  [RedPointType.IntegralBox, RedPointType.Adventure, () => chests().addIntegral(10)],
  [RedPointType.Chasm, RedPointType.MysticRealm, () => give(Prop, PropId.AbyssToken, 1)],
  [RedPointType.TownTowerChallengeTicket, RedPointType.TownTower, () => give(Prop, PropId.TowerTicket, 1)],
  [RedPointType.RoleTalent, RedPointType.Role, () => RoleDataManager.getInstance().AddRoleLevel(1)],
  [RedPointType.NewTaoistMagic, RedPointType.TaoistMagic, learnSpells],
  [RedPointType.TaoistMagicUpgrade, RedPointType.TaoistMagic, learnAnd(TaoistMagicFragment, 10, 1)],
  [RedPointType.TaoistMagicAdvancement, RedPointType.TaoistMagic, learnAnd(TaoistMagicAdvancementMaterial, 1, 2)],
  [RedPointType.Pet, RedPointType.Role, () => give(Prop, PropId.PetEgg, 1)],
];

/** Everything that badges wait for is open, and nothing waits. */
function openEverything(): void {
  HistoryDataManager.getInstance().AddBattleCount(50);
  RoleTaoistMagicDataManager.getInstance().SetIsOpenNewTaoist();
  GameDataManager.getInstance().Data.level = 40;
  map().Data.receivedLevelRewards = Array.from({ length: 39 }, (_, i) => i + 1);
  RoleDataManager.getInstance().Data.reincarnationCount = 1;
  RoleDataManager.getInstance().GetRoleLevel();
  RoleGeniusDataManager.getInstance().Data.geniusPoints = 0;
  PetEggDataManager.getInstance().SetFreePetEggBeginTime();
}

beforeEach(() => {
  startHeadless({ tables });
  RoleSkinDataManager.getInstance().RefreshDefaultSkin();
});

it.each(REASONS.map(([badge, within, happens]) => [RedPointType[badge], badge, within, happens] as const))(
  'the badge %s lights up, with the wider one',
  (_, badge, within, happens) => {
    openEverything();
    const lit = new Set<RedPointType>();
    const watch = (type: RedPointType) =>
      RedPointManager.instance.register(type, { updateState: show => (show ? lit.add(type) : lit.delete(type)) });
    expect(RedPointManager.instance.getIsShow(badge)).toBe(false);
    watch(badge);
    watch(within);
    happens();
    expect([...lit].sort()).toEqual([badge, within].sort());
  },
);

it('while a feature is closed, its badge stays dark', () => {
  for (const [, , happens] of REASONS) happens();
  give(Prop, PropId.SoulCrystal, 100);
  const { OnlineBox, IntegralBox, Chasm, TownTowerChallengeTicket, RoleTalent, Skin, Pet } = RedPointType;
  const closed = [OnlineBox, IntegralBox, Chasm, TownTowerChallengeTicket, RoleTalent, Skin, Pet];
  expect(closed.filter(badge => RedPointManager.instance.getIsShow(badge))).toEqual([]);
});

it('a badge hears of its own kind while it is on show, once for each change', () => {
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
