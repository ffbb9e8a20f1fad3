import { ScrollView } from '#engine/controls/ScrollView';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import type { Partner } from '#frame/types/GameItemData';
import { PropId } from '#frame/types/PropId';
import { percent } from '#frame/util/percent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fillRows } from '#frame/widgets/fillRows';
import { flash } from '#frame/widgets/flash';
import { HERO_PAGE, leaveForHeroPage } from '#hero/screens/leaveForHeroPage';
import { GameItemManager } from '#items/GameItemManager';
import { fragmentMark, propIcon } from '#items/icons';
import { held } from '#items/props';
import { amountWords } from '#items/wallet/amountWords';
import { awaken } from '#items/widgets/unveil';
import { levelUpPartner, resetPartnerLevel, starUpPartner, takePartnerAlong } from '#partners/partners';
import { MOST_STARS, RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { prop_dj_info } from '#tables/prop_dj_info';
import { skin_info } from '#tables/skin_info';
import { skin_skill_info } from '#tables/skin_skill_info';
import { PartnerPlace } from './PartnerPlace';
import { starSkillWords } from './partnerWords';
import { RoleSkinSkillItem } from './RoleSkinSkillItem';
import { SkinItem } from './SkinItem';

/** Whether a skill that comes with stars is awake. */
const AWAKE = '#00da00';
const ASLEEP = '#ff8a70';

/** The partners: who has joined, how far each has been raised, and who goes into battle. */
export class UISkin extends GameComponent.links({
  list: ScrollView,
  itemGroup: Node,

  rolePos: PartnerPlace,
  levelUpEffect: Puppet,
  roleName: Label,
  roleLevel: Label,
  roleQuality: Sprite,
  attack: Label,
  defense: Label,
  hp: Label,
  roleSkinSkillItem: RoleSkinSkillItem,
  equip: ButtonExt,
  alreadyEquip: Node,

  levelAttack: Label,
  levelDefense: Label,
  levelHp: Label,
  levelUp: ButtonExt,
  levelUpDes: Label,
  levelUpRed: Node,
  levelCost: Node,
  materialsCount: Label,

  lightGroup: [Node] as const,
  levelStar: ButtonExt,
  levelStarDes: Label,
  levelStarRed: Node,
  starCost: Node,
  starMaterials: Sprite,
  starDebris: Sprite,
  starMaterialsCount: Label,

  /** Effects that come with the third star and with the fifth, and the light in which they awaken. */
  starSkills: [Node] as const,
  burst: Puppet,
  describe1: Label,
  unlockCondition1: Label,
  describe2: Label,
  unlockCondition2: Label,

  reset: ButtonExt,
  close: ButtonExt,
}) {
  /** The cell of the partner that is looked at. */
  selectSkinItem: SkinItem | null = null;

  override onLoad(): void {
    this.on(GameEvent.Event_AddSkin, () => this.showList(this.partner.id));
  }

  override onEnable(): void {
    const partners = RoleSkinDataManager.getInstance();
    this.levelUpEffect.node.active = false;
    partners.RefreshSkinWithoutSkill();
    this.showList(partners.Data.usedSkinId);
    this.list.scrollTo(0);
    partners.RefreshSkinAcquired();
    for (const part of HERO_PAGE) vell.gui.remove(part);
  }

  override start(): void {
    this.levelUp.onClick(() => {
      if (levelUpPartner(this.partner, () => this.showCosts())) this.cheer('level');
    });
    this.levelStar.onClick(() => {
      const awake = this.awakeStarSkills;
      if (!starUpPartner(this.partner)) return;
      this.cheer('star');
      if (this.awakeStarSkills > awake) awaken(this.starSkills[awake], this.burst);
    });
    this.equip.onClick(() => {
      if (!takePartnerAlong(this.partner)) return;
      this.showList(this.partner.id);
      this.list.scrollTo(0, 0.3);
      this.rolePos.doTrick();
    });
    this.reset.onClick(() => resetPartnerLevel(this.partner, () => this.refresh()));
    this.close.onClick(() => leaveForHeroPage(UIID.UISkin));
  }

  get partner(): Partner {
    return this.selectSkinItem!.info!;
  }

  // ---- the list ----------------------------------------------------------------------------------------------------

  /** Who goes into battle comes first, then the best; those who are still to come stand behind in their order. */
  private showList(chosen: number): void {
    const partners = RoleSkinDataManager.getInstance();
    const { haveSkinList, usedSkinId } = partners.Data;
    const rank = ({ id }: Partner) => (id === usedSkinId ? Number.POSITIVE_INFINITY : skin_info.row(id).Type);
    haveSkinList.sort((a, b) => (rank(a) === rank(b) ? 0 : rank(b) - rank(a)));
    const others = partners.inOrder.filter(({ ID }) => !partners.GetSkinById(ID));
    fillRows(
      this.itemGroup,
      [...haveSkinList, ...others.map(({ ID }) => GameItemManager.instance.SkinToSkinFragment(ID, false))],
      `${Const.Prefab_UI_Skin}skinItem`,
      (row, partner) => {
        const cell = row.getComponent(SkinItem)!;
        cell.UpdateItem(partner);
        cell.SetSelect(false);
        cell.setShowInfoAction(() => this.select(cell));
        if (partner.id === chosen) this.selectSkinItem = cell;
      },
    );
    this.select(this.selectSkinItem!);
  }

  private select(cell: SkinItem): void {
    this.selectSkinItem?.SetSelect(false);
    this.selectSkinItem = cell;
    cell.SetSelect(true);
    this.refresh();
  }

  // ---- the partner -------------------------------------------------------------------------------------------------

  private cheer(sound: 'level' | 'star'): void {
    vell.audio.playEffect(Const.Audios + sound);
    flash(this.levelUpEffect);
    this.rolePos.doTrick();
    this.refresh();
  }

  /** The first of his skills needs no stars. */
  private get awakeStarSkills(): number {
    return this.partner.skinData.skinSkillDataList.slice(1).filter(({ isActivated }) => isActivated).length;
  }

  private refresh(): void {
    const { partner } = this;
    const { skinLevel, skinStar, skinSkillDataList } = partner.skinData;
    const row = skin_info.row(partner.id);
    this.rolePos.showPartner(partner.id);
    this.roleName.text = text(row.Name);
    this.roleLevel.text = `Lv.${skinLevel}`;
    this.roleQuality.picture = `${Const.Texture_Pet}cw_zi_${row.Type}`;
    this.lightGroup.forEach((light, i) => {
      light.active = i < skinStar;
    });
    const isUsed = partner.id === RoleSkinDataManager.getInstance().Data.usedSkinId;
    this.equip.node.active = !isUsed;
    this.alreadyEquip.active = isUsed;
    this.roleSkinSkillItem.UpdateItem(skinSkillDataList[0]);
    this.showBonus();
    this.showStarSkills();
    this.showCosts();
  }

  /** Who hasn't joined yet shows what each of his levels will add. */
  private showBonus(): void {
    const { LV_up_atk, LV_up_def, LV_up_hp } = skin_info.row(this.partner.id);
    const shares = RoleSkinDataManager.getInstance()
      .GetSkinLevelBonus(this.partner.id)
      ?.map(({ ratio }) => ratio) ?? [LV_up_atk, LV_up_def, LV_up_hp];
    const [attack, defense, hp] = shares.map(share => percent(share));
    this.attack.text = `${text('UIPropPopup_n_1')}    ${attack}`;
    this.defense.text = `${text('UIPropPopup_n_2')}    ${defense}`;
    this.hp.text = `${text('UIPropPopup_n_3')}    ${hp}`;
    this.levelAttack.text = phrase(text('AffixItem_n_1'), attack);
    this.levelDefense.text = phrase(text('AffixItem_n_2'), defense);
    this.levelHp.text = phrase(text('AffixItem_n_3'), hp);
  }

  private showStarSkills(): void {
    const { id, skinData } = this.partner;
    const rows = skin_skill_info.getAll().filter(({ Name }) => Number(Name) === id);
    const show = (skill: number, words: Label, condition: Label) => {
      const { isActivated } = skinData.skinSkillDataList[skill];
      words.text = starSkillWords(rows[skill]);
      condition.text = isActivated ? text('UISkin_n_1') : `(${phrase(rows[skill].LockType, text('UISkin_n_2'))}`;
      condition.color = isActivated ? AWAKE : ASLEEP;
    };
    show(1, this.describe1, this.unlockCondition1);
    show(2, this.describe2, this.unlockCondition2);
  }

  /** Nothing that can't be had has a price. */
  private showCosts(): void {
    for (const cell of this.itemGroup.getComponentsInChildren(SkinItem)) cell.refreshRed();
    const { partner } = this;
    const partners = RoleSkinDataManager.getInstance();
    const { isActivated, skinLevel, skinStar } = partner.skinData;
    const row = skin_info.row(partner.id);

    const isGrown = skinLevel >= row.LV_Max;
    const [crystals, price] = [held(PropId.SoulCrystal), partners.GetLevelUpSkinCostCount(row, partner)];
    this.levelUp.node.grey = isGrown;
    this.levelUpDes.text = text(isGrown ? 'UISkin_n_5' : 'UISkin_n_6');
    this.levelCost.active = !isGrown;
    this.materialsCount.text = amountWords(crystals, price);
    this.levelUpRed.active = isActivated && !isGrown && crystals >= price;

    const hasAllStars = skinStar >= MOST_STARS;
    const fragment = prop_dj_info.row(row.Start_ID);
    const [fragments, need] = [held(fragment.ID), partners.GetStarUpFragmentCount(partner)];
    this.levelStar.node.grey = hasAllStars;
    this.levelStarDes.text = text(hasAllStars ? 'UISkin_n_3' : 'UISkin_n_4');
    this.starCost.active = !hasAllStars;
    this.starMaterials.picture = propIcon(fragment);
    this.starDebris.picture = fragmentMark(fragment.Quality);
    this.starMaterialsCount.text = amountWords(fragments, need);
    this.levelStarRed.active = isActivated && !hasAllStars && fragments >= need;
  }
}
