/*
 * Lists what the developers' panel can do, one entry for each row. UITest pairs entries and rows
 * by index, so inserting or moving an entry shifts the rows after it, and `fields` has to follow
 * the order of the parameters of `run`. Typed texts arrive raw: aboveZero and Refusal.unless check
 * them, and a failed check ends the action by throwing. The checks stand before the changes, so a
 * refused click leaves nothing half done. The changes themselves go through the managers that the
 * game uses, too.
 */
import { BattleManager } from '#battle/BattleManager';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import { ShoppingMallDataManager } from '#features/shop/ShoppingMallDataManager';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { text } from '#frame/language/text';
import { SaveManager } from '#frame/saving/SaveManager';
import { openedScreen } from '#frame/screens/openScreen';
import { EnemyAppearType } from '#frame/types/battleKinds';
import { EquipType } from '#frame/types/EquipData';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { findTier } from '#gear/tables';
import { GemDataManager } from '#gems/GemDataManager';
import { GuideManager } from '#guides/GuideManager';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameItemManager } from '#items/GameItemManager';
import { PropDataManager } from '#items/PropDataManager';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { ChasmDataManager } from '#modes/abyss/ChasmDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { PetDataManager } from '#pets/PetDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { equip_info } from '#tables/equip_info';
import { jade_info } from '#tables/jade_info';
import { pet_tj_info } from '#tables/pet_tj_info';
import { prop_dj_info } from '#tables/prop_dj_info';
import { skill_buff_info } from '#tables/skill_buff_info';
import { skin_info } from '#tables/skin_info';
import { weapon_info } from '#tables/weapon_info';
import { Refusal } from './Refusal';

export interface DeveloperAction {
  /** Key of the button's text, or the text itself. */
  label: string;
  /** What belongs into each text field, in the same way. */
  fields?: readonly string[];
  /** Closes the panel afterwards. */
  closes?: boolean;
  /** Gets what was typed; answers what to tell the developer, or throws a `Refusal`. */
  run(...typed: string[]): string | void;
}

/** An empty field is 0. */
function aboveZero(typed: string, complaint: string): number {
  // Text that is no number becomes NaN, which fails the comparison as well. Fractions pass: '1.5'
  // gives 1.5.
  const number = Number(typed);
  Refusal.unless(number > 0, complaint);
  return number;
}

/**
 * `void` drops whatever AddGameItem returns.
 */
const give = (item: GameItemData) => void GameItemManager.instance.AddGameItem(item);

/** Spells at the hero's feet and demons from the right need a battle. */
function runningLevel() {
  // One check covers both a missing level and a level without a hero; the assertions below rely on
  // it.
  const { level } = BattleManager.instance;
  Refusal.unless(level?.heroRole, '请在战斗中使用该功能');
  return { level: level!, hero: level!.heroRole! };
}

/** These come with more than a kind, an id and a count, and have rows of their own. */
const MADE_ELSEWHERE = [GameItemType.Equip, GameItemType.Weapon, GameItemType.Pet, GameItemType.Skin];

/** How far from the hero demons appear, and how far a state for all of them reaches. */
const BESIDE = 500;
/**
 * Used for the buff row, where target 2 means the demons within this range.
 */
const AROUND = 400;

/** The rows of the developers' panel, from top to bottom. */
export const developerActions: readonly DeveloperAction[] = [
  {
    label: 'UITest_1',
    // The panel stays open, and the answer asks for a restart.
    run() {
      SaveManager.ClearAllStorage();
      return '清除存档成功,请重启';
    },
  },
  {
    label: 'UITest_2',
    fields: ['UITest_3', 'UITest_4', 'UITest_5'],
    run(typed, quality, count) {
      // An id that is not above 0 and an id without a row are refused separately, each with its
      // own message.
      const row = jade_info.get(aboveZero(typed, '请输入宝石ID'));
      Refusal.unless(row, '请输入正确的宝石ID');
      GemDataManager.getInstance().AddGem(
        GameItemData.of(GameItemType.Gem, row.ID, Number(count) || 0, Number(quality) || 0),
      );
      return `添加${text(row.Name)}成功`;
    },
  },
  {
    label: 'UITest_6',
    fields: ['UITest_7'],
    run(typed) {
      const count = aboveZero(typed, '请输入正确的广告次数');
      // This counts like videos really watched: while VIP is active it raises the VIP count and
      // level, and it refreshes the partner popups.
      HistoryDataManager.getInstance().AddLookAdCount(count);
      return `添加${count}次广告次数成功`;
    },
  },
  {
    label: 'UITest_8',
    fields: ['UITest_9', 'UITest_10'],
    run(typed, count) {
      const row = prop_dj_info.get(aboveZero(typed, '请输入正确的道具ID'));
      Refusal.unless(row, '请输入正确的道具ID');
      // The id has been checked before the count, so with both wrong the complaint is about the
      // id.
      const prop = GameItemData.of(GameItemType.Prop, row.ID, aboveZero(count, '请输入正确的道具数量'));
      PropDataManager.getInstance().AddProp(prop);
      return `添加${text(row.Name)}成功`;
    },
  },
  {
    label: 'UITest_11',
    fields: ['UITest_12', 'UITest_13', 'UITest_14'],
    run(typed, quality, kind) {
      const spells = RoleTaoistMagicDataManager.getInstance();
      const id = aboveZero(typed, '请输入道术ID');
      // Kind 1 adds 500 of the material for this id. Kind 2 adds a single advancement material,
      // whose quality is 0 if the field is empty or holds no number.
      if (Number(kind) === 1) spells.AddTaoistMagicMaterial(id, 500);
      else if (Number(kind) === 2) {
        const material = GameItemType.TaoistMagicAdvancementMaterial;
        spells.AddAdvancementMaterial(GameItemData.of(material, id, 1, Number(quality) || 0));
      }
      return '添加成功';
    },
  },
  {
    label: 'UITest_15',
    fields: ['UITest_16'],
    closes: true,
    run(level) {
      GameDataManager.getInstance().JumpLevel(aboveZero(level, '请输入正确的关卡数'));
      return '跳转成功';
    },
  },
  {
    label: 'UITest_17',
    fields: ['UITest_18'],
    run(amount) {
      PlayerDataManager.getInstance().addDiamond(aboveZero(amount, '请输入正确的钻石数量'));
      return '添加钻石成功';
    },
  },
  {
    label: 'UITest_19',
    fields: ['UITest_20'],
    run(amount) {
      PlayerDataManager.getInstance().addGold(aboveZero(amount, '请输入正确的金币数量'));
      return '添加金币成功';
    },
  },
  {
    label: 'UITest_21',
    fields: ['UITest_22'],
    run(amount) {
      PlayerDataManager.getInstance().addVIPIntegral(aboveZero(amount, '请输入正确的VIP积分数量'));
      return '添加VIP积分成功';
    },
  },
  {
    label: 'UITest_23',
    fields: ['UITest_24'],
    run(levels) {
      const hero = RoleDataManager.getInstance();
      hero.AddRoleLevel(aboveZero(levels, '请输入正确的角色等级'));
      // Levels gained this way skip the usual choice of growth, so each level without one gets it
      // here. If the hero now stands at 5 and has growth for 1 to 3, the loop sets 4 and 5 and
      // leaves the rest as they were.
      for (let level = 1; level <= hero.GetRoleLevel(); level++) {
        if (!hero.GetLevelGrowth(level)) hero.SetLevelGrowth(level);
      }
      return '添加角色等级成功';
    },
  },
  {
    label: 'UITest_25',
    fields: ['UITest_26'],
    run(id) {
      const pet = GameItemManager.instance.GetPetById(aboveZero(id, '请输入正确的宠物ID'));
      // The lookup may find nothing; this keeps an unknown id from reaching `give`.
      Refusal.unless(pet, '请输入正确的宠物ID');
      give(pet);
      return '添加宠物成功';
    },
  },
  {
    label: 'UITest_27',
    fields: ['UITest_28'],
    run(id) {
      // Asks for the battle screen itself, not for a running level as the demon and buff rows do.
      const hud = openedScreen('UIBattle');
      Refusal.unless(hud, '请在战斗中使用该功能');
      // An empty field, 0 or text that is no number becomes undefined, so no particular id is
      // asked for. Nothing is returned, hence no toast.
      hud.refreshTaoistSkills(Number(id) || undefined);
    },
  },
  {
    label: 'UITest_29',
    fields: ['UITest_30'],
    run(count) {
      LevelSelectionDataManager.getInstance().AddKilledEnemyCount(aboveZero(count, '请输入正确的数量'));
      return '添加数量成功';
    },
  },
  {
    label: 'UITest_31',
    fields: ['× 1.5'],
    closes: true,
    run(factor) {
      // Fractions are welcome here. The empty complaint makes a wrong entry fail without a toast,
      // and the panel stays open.
      vell.game.target = aboveZero(factor, '');
    },
  },
  {
    label: 'UITest_32',
    fields: ['UITest_33'],
    run(amount) {
      RoleDataManager.getInstance().AddRoleExp(aboveZero(amount, '请输入正确的经验数量'));
      return '添加角色经验成功';
    },
  },
  {
    label: 'UITest_34',
    fields: ['UITest_35'],
    closes: true,
    run(id) {
      // Throws outside a battle, before anything is spawned.
      const { level, hero } = runningLevel();
      const { x, y } = hero.node.worldPosition;
      // With the hero at x = 200 the demon appears at x = 700, at his height.
      level.spawnEnemy({ x: x + BESIDE, y }, id, EnemyAppearType.AppearFromRight);
      // The level's count of enemies is raised separately from the spawning, by the one that was
      // added.
      level.addEnemyCount(1);
    },
  },
  {
    label: 'UITest_36',
    fields: ['UITest_37', 'UITest_38', 'UITest_39'],
    run(type, id, quality) {
      const kind = aboveZero(type, '请输入正确的装备类型');
      const row = weapon_info.get(aboveZero(id, '请输入正确的装备ID'));
      // Refuses an unknown id and a row of another kind at once: without a row, `row?.Type` is
      // undefined and equals no number.
      Refusal.unless(row?.Type === kind, '请输入正确的装备类型');
      const { maxQuality } = RoleEquipDataManager.getInstance();
      // A quality above the highest one is lowered, not refused: with a maxQuality of 6, typing 9
      // gives 6.
      const best = Math.min(aboveZero(quality, '请输入正确的装备品质'), maxQuality);
      give(GameItemManager.instance.GetWeaponOrMagicByQualityAndTypeAndId(best, row.ID)!);
      return '添加成功';
    },
  },
  {
    label: 'UITest_40',
    fields: ['UITest_41', 'UITest_42', 'UITest_43'],
    run(slot, typedQuality, tier) {
      // Has to come before the split, since without a colon there would be no level to read.
      Refusal.unless(tier.includes(':'), '请输入正确的装备阶级和等级，格式：阶级:等级');
      const type = aboveZero(slot, '请输入正确的装备类型');
      // A numeric enum also maps its values back to their names, so a number that is no member
      // gives undefined.
      Refusal.unless(EquipType[type], '请输入正确的装备类型');
      const quality = aboveZero(typedQuality, '请输入正确的装备品质');
      // '3:5' gives stage 3 and level 5.
      const [stage, level] = tier.split(':').map(Number);
      // Stage and level may be 0, which is why aboveZero is not used for them. NaN fails this
      // comparison, too.
      Refusal.unless(stage >= 0, '请输入正确的装备阶级');
      Refusal.unless(level >= 0, '请输入正确的装备等级');
      const row = findTier(equip_info.getAll(), stage, level);
      Refusal.unless(row, '请输入正确的装备阶级和等级');
      // A tier may exist without coming in every quality, so this is asked before the piece is
      // made.
      const exists = RoleEquipDataManager.getInstance().HasEquipByQualityTypeStageLevel(row, quality);
      Refusal.unless(exists, '该装备没有目前品质');
      give(GameItemManager.instance.GetEquipByQualityTypeStageLevel(quality, type, stage, level));
      return '添加成功';
    },
  },
  {
    label: 'UITest_44',
    closes: true,
    run() {
      // The list is complete before the first pet is given, so the gifts cannot change what counts
      // as missing.
      const missing = pet_tj_info.getAll().filter(({ ID }) => PetDataManager.getInstance().IsNewOnePet(ID));
      for (const { ID } of missing) give(GameItemManager.instance.GetPetById(ID)!);
    },
  },
  {
    label: '添加buff',
    fields: ['Buff ID', '角色1或怪物2'],
    closes: true,
    run(typed, target) {
      const row = skill_buff_info.get(aboveZero(typed, '请输入正确的Buff ID'));
      Refusal.unless(row, '请输入正确的Buff ID');
      // The text itself is compared, so '1' passes and '01' does not.
      Refusal.unless(['1', '2'].includes(target), '请输入正确的角色ID');
      // Comes after the checks of the fields, so a wrong entry is reported first even outside a
      // battle.
      const { hero } = runningLevel();
      const demons = EnemyManager.instance.getEnemiesInRange(hero.node.worldPosition, AROUND);
      // The hero's attack goes with the buff even when demons receive it.
      const { attack } = hero.battleProperty;
      // Target 1 is the hero alone; target 2 is each demon found around him, and if there are none
      // nothing happens.
      for (const role of target === '1' ? [hero] : demons) role.buffProcessor.addBuff(row.ID, role, 0, null, attack);
    },
  },
  {
    label: 'UITest_45',
    closes: true,
    run() {
      const partners = RoleSkinDataManager.getInstance();
      // Partners the player has are left out, so clicking again adds just those still missing.
      const missing = skin_info.getAll().filter(({ ID }) => !partners.GetSkinById(ID));
      for (const { ID } of missing) partners.AddSkin(GameItemManager.instance.SkinToSkinFragment(ID, true));
      return '添加完成';
    },
  },
  {
    label: '添加gameitem',
    fields: ['GameItemType', 'ID', 'UITest_5'],
    closes: true,
    run(type, id, count) {
      const kind = aboveZero(type, '请输入正确的物品类型');
      // The reverse mapping of the enum refuses numbers that are no kind; the list refuses kinds
      // that this plain item cannot describe.
      Refusal.unless(GameItemType[kind] && !MADE_ELSEWHERE.includes(kind), '请输入正确的物品类型');
      const item = GameItemData.of(kind, aboveZero(id, '请输入正确的物品ID'), aboveZero(count, '请输入正确的物品数量'));
      give(item);
      return '添加成功';
    },
  },
  {
    label: 'UITest_46',
    fields: ['UITest_5'],
    closes: true,
    run(count) {
      // Raises the total of battles alone; the wins and defeats by level stay as they are.
      HistoryDataManager.getInstance().AddBattleCount(aboveZero(count, '请输入正确的数字'));
      return '添加成功';
    },
  },
  {
    label: 'UITest_47',
    run() {
      GuideManager.instance.completeAllGuide();
      return '完成所有引导成功';
    },
  },
  {
    label: 'UITest_48',
    fields: ['UITest_49'],
    run(amount) {
      PhysicalPowerDataManager.getInstance().AddPhysicalPower(aboveZero(amount, '请输入正确的体力数量'));
      return '添加体力成功';
    },
  },
  {
    label: 'UITest_50',
    fields: ['UITest_51', 'UITest_52'],
    closes: true,
    run(typed, kind) {
      const shop = ShoppingMallDataManager.getInstance();
      const levels = aboveZero(typed, '请输入正确的宝箱等级');
      // Checked as text before either branch, so the else below can mean nothing but '2'.
      Refusal.unless(['1', '2'].includes(kind), '请输入正确的宝箱类型，1为武器宝箱，2为道具宝箱');
      if (kind === '1') shop.AddWeaponBoxLevel(levels);
      else shop.AddPropBoxLevel(levels);
      return '添加商店宝箱等级成功';
    },
  },
  {
    label: 'UITest_53',
    fields: ['UITest_54', 'UITest_55'],
    closes: true,
    run(relic, layer) {
      const major = aboveZero(relic, '请输入正确的大层数');
      const minor = aboveZero(layer, '请输入正确的小层数');
      // The layer is capped at 5: typing 8 sets layer 5, typing 3 sets 3. The first number has no
      // upper limit here.
      ChasmDataManager.getInstance().SetLevel(major, Math.min(minor, 5));
      return '添加深渊层数成功';
    },
  },
  {
    label: '设置语言',
    fields: ['1:中 2:繁 3:英'],
    run(typed) {
      const choice = aboveZero(typed, '请输入正确的语言类型，1为简体中文，2为繁体中文，3为英文');
      // Choice 1 reads index 0, 'zh', and choice 2 reads 'zh_tw'. Anything else that passed the
      // check, such as 3 or 7, finds no entry and becomes 'en'.
      vell.language.setLanguage(['zh', 'zh_tw'][choice - 1] ?? 'en');
      return '设置语言成功';
    },
  },
];
