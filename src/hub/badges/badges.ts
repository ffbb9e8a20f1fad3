/*
 * Builds the table that decides when a red dot is lit. Each reason is a small function that puts
 * one yes-or-no question to a data manager, and each badge kind lists the reasons that light it.
 * RedPointManager reads such a table through vell.badges and takes the first reason that answers
 * true; an empty list stays dark. The managers are looked up when a reason is asked, not when the
 * table is built. Many reasons stand under several kinds, so whoever changes the answer of one has
 * to request an update for each kind that lists it.
 */
import { SweepBoxDataManager } from '#features/onlineChests/SweepBoxDataManager';
import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { SignDataManager } from '#features/signIn/SignDataManager';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { CollectionDataManager } from '#features/tomb/CollectionDataManager';
import { TreasureHuntDataManager } from '#features/tomb/TreasureHuntDataManager';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import type { Services } from '#frame/services/Services';
import { RedPointType } from '#frame/types/RedPointType';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GemDataManager } from '#gems/GemDataManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { LevelAdvanceNoticeDataManager } from '#hub/unlocks/LevelAdvanceNoticeDataManager';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetEggDataManager } from '#pets/PetEggDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';

/**
 * Lights SignIn and the wide Adventure badge, so a change here concerns both kinds.
 */
const signIn = () => SignDataManager.getInstance().IsShowRedPoint();
const vipGift = () => VIPPrivilegeDataManager.getInstance().IsShowRedPoint();
const freeStamina = () => PhysicalPowerDataManager.getInstance().IsShowRedPoint();
/**
 * Day and week are separate reasons because DailyTask and WeeklyTask split them, while Task and
 * Adventure take both.
 */
const dayTask = () => TaskDataManager.getInstance().ShowRedPoint();
const weekTask = () => TaskDataManager.getInstance().ShowRedPoint2();
/**
 * Task asks for the day before the week, Adventure the other way round. That changes which
 * question ends the search, not whether the badge is lit.
 */
const dayLiveness = () => TaskDataManager.getInstance().ShowActiveRewardRedPoint();
const weekLiveness = () => TaskDataManager.getInstance().ShowWeekActiveRewardRedPoint();
/**
 * Either of these two lights Box; OnlineBox and IntegralBox each take one of them.
 */
const onlineChest = () => SweepBoxDataManager.getInstance().IsShowBoxRedPoint();
const chestPoints = () => SweepBoxDataManager.getInstance().IsShowIntegralBoxRedPoint();

const levelReward = () => LevelSelectionDataManager.getInstance().isShowLevelBoxRedPoint();
const bountyChest = () => LevelSelectionDataManager.getInstance().isShowExorcismRewardBoxRedPoint();
const bountyPrize = () => LevelSelectionDataManager.getInstance().isShowExorcismGrandPrizeRedPoint();
/**
 * Adventure, AdventureStart and PassPreview contain this reason, and those are the three kinds
 * Announcements.showNext asks to update.
 */
const passPreview = () => LevelAdvanceNoticeDataManager.getInstance().isShowRedPoint();
/**
 * AdventureStart uses this list as it is, and Adventure appends it to its own reasons. A reason
 * added here therefore lights both. If levelReward is true, AdventureStart is lit without the
 * other three being asked.
 */
const start = [levelReward, bountyChest, bountyPrize, passPreview];

/**
 * First of the seven reasons of Role, so when a level-up is due the other six are not asked.
 */
const levelUp = () => RoleDataManager.getInstance().IsShowLevelUpRedPoint();
const partner = () => RoleSkinDataManager.getInstance().isShowRedPoint();
const talent = () => RoleGeniusDataManager.getInstance().isShowRedPoint();
const pet = () => PetEggDataManager.getInstance().isShowRedPoint();
/**
 * Gear has two reasons from the same manager: this one lights Equip, the next one WeaponSynthesis,
 * and both light Role.
 */
const betterEquip = () => RoleEquipDataManager.getInstance().EquipRedPoint();
const weaponSynthesis = () => RoleEquipDataManager.getInstance().WeaponSynthesisRedPoint();
const gemSynthesis = () => GemDataManager.getInstance().isShowRedPoint();

/**
 * The three spell reasons have a badge each and together light TaoistMagic.
 */
const newSpell = () => RoleTaoistMagicDataManager.getInstance().GetNewTaoistRedDot();
const spellUpgrade = () => RoleTaoistMagicDataManager.getInstance().GetTaoistUpgradeRedDot();
const spellAdvancement = () => RoleTaoistMagicDataManager.getInstance().GetTaoistAdvancementRedDot();

/**
 * Lights PropShop and Shop, but not BoxShop, which takes just the two boxes below.
 */
const dailyShop = () => ShoppingMallDataManager.getInstance().isShowPropShopRedPoint();
const vipShop = () => ShoppingMallDataManager.getInstance().isShowVIPShopRedPoint();
const weaponBox = () => ShoppingMallDataManager.getInstance().isShowWeaponBoxRedPoint();
const spellBox = () => ShoppingMallDataManager.getInstance().isShowTaoistMagicBoxRedPoint();

const abyss = () => ChasmDataManager.getInstance().isShowRedPoint();
/**
 * This and the shovels light DemonSealedTomb; the abyss above has its own badge, and MysticRealm
 * covers them all together with the tower.
 */
const treasureUpgrade = () => CollectionDataManager.getInstance().isShowUpgradeRedPoint();
const shovels = () => TreasureHuntDataManager.getInstance().isShowRedPoint();
const towerTicket = () => TownTowerDataManager.getInstance().IsShowChallengeTicketRedPoint();
/**
 * The shop's manager answers this one, yet it belongs to the tower: it lights TownTowerShop,
 * TownTower and MysticRealm, and leaves Shop dark.
 */
const towerShop = () => ShoppingMallDataManager.getInstance().isShowTownTowerShopRedPoint();

/** What lights each badge: any of these. A wide badge asks its reasons in this order and stops at the first. */
export const BADGES: Services['badges'] = {
  [RedPointType.None]: [],

  [RedPointType.Adventure]: [
    ...[signIn, vipGift, freeStamina, dayTask, weekTask, weekLiveness, dayLiveness, onlineChest, chestPoints],
    ...start,
  ],
  [RedPointType.SignIn]: [signIn],
  [RedPointType.VIP]: [vipGift],
  [RedPointType.FreeAward]: [freeStamina],
  [RedPointType.Task]: [dayTask, weekTask, dayLiveness, weekLiveness],
  [RedPointType.DailyTask]: [dayTask, dayLiveness],
  [RedPointType.WeeklyTask]: [weekTask, weekLiveness],
  [RedPointType.Box]: [onlineChest, chestPoints],
  [RedPointType.OnlineBox]: [onlineChest],
  [RedPointType.IntegralBox]: [chestPoints],

  [RedPointType.Role]: [levelUp, partner, talent, pet, betterEquip, weaponSynthesis, gemSynthesis],
  [RedPointType.RoleLevelUp]: [levelUp],
  [RedPointType.RoleTalent]: [talent],
  [RedPointType.Pet]: [pet],
  [RedPointType.WeaponSynthesis]: [weaponSynthesis],
  [RedPointType.GemSynthesis]: [gemSynthesis],
  [RedPointType.Skin]: [partner],
  [RedPointType.Equip]: [betterEquip],

  [RedPointType.TaoistMagic]: [newSpell, spellUpgrade, spellAdvancement],
  [RedPointType.NewTaoistMagic]: [newSpell],
  [RedPointType.TaoistMagicUpgrade]: [spellUpgrade],
  [RedPointType.TaoistMagicAdvancement]: [spellAdvancement],

  [RedPointType.Shop]: [dailyShop, vipShop, weaponBox, spellBox],
  [RedPointType.WeaponBox]: [weaponBox],
  [RedPointType.TaoistMagicBox]: [spellBox],
  [RedPointType.PropShop]: [dailyShop],
  [RedPointType.VIPShop]: [vipShop],
  [RedPointType.BoxShop]: [weaponBox, spellBox],

  [RedPointType.MysticRealm]: [abyss, treasureUpgrade, shovels, towerTicket, towerShop],
  [RedPointType.Chasm]: [abyss],
  [RedPointType.DemonSealedTomb]: [treasureUpgrade, shovels],
  [RedPointType.TreasureUpgrade]: [treasureUpgrade],
  [RedPointType.LuoYangShovel]: [shovels],
  [RedPointType.TownTower]: [towerTicket, towerShop],
  [RedPointType.TownTowerShop]: [towerShop],
  [RedPointType.TownTowerChallengeTicket]: [towerTicket],

  [RedPointType.AdventureStart]: start,
  [RedPointType.LevelBox]: [levelReward],
  [RedPointType.ExorcismRewardBox]: [bountyChest],
  [RedPointType.ExorcismGrandPrize]: [bountyPrize],
  [RedPointType.PassPreview]: [passPreview],
};
