import { HeroShowRole } from '#battle/hero/HeroShowRole';
import { Engine } from '#engine/Engine';
import { Puppet } from '#engine/skeleton/Puppet';
import { tween } from '#engine/time/Tweens';
import { GameComponent } from '#frame/GameComponent';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { EquipType } from '#frame/types/EquipData';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { FightingItem } from '#frame/widgets/FightingItem';
import { flash } from '#frame/widgets/flash';
import { HintFinger, SHORT_PATIENCE } from '#frame/widgets/HintFinger';
import { Showcase } from '#frame/widgets/Showcase';
import type { ToggleExt } from '#frame/widgets/ToggleExt';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { EquipItem } from '#gear/screens/EquipItem';
import { wornWeapons } from '#gear/wornWeapons';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { RoleDataManager } from '#hero/RoleDataManager';
import { currentHero } from '#hub/scenery/current';
import { Merchant } from '#hub/screens/Merchant';
import type { AwardItem } from '#items/widgets/AwardItem';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { HeroBag } from './HeroBag';
import { HeroLevel } from './HeroLevel';
import { visit } from './visit';

const MUSIC = 'home';

/** The partner's lines in the table `dialogue`. Only his voice is heard here. */
const PARTNER = 9;

/** Seconds until the fight number appears. */
const SUSPENSE = 1;

/** Guides that wait for this page. */
const GUIDES = [
  GuideType.UIRoleEquipGuide,
  GuideType.UIRoleEquipDecomposeGuide,
  GuideType.TalentGuide,
  GuideType.StoreGuide,
  GuideType.TalentGuide_2,
  GuideType.TalentGuide_3,
  GuideType.TalentGuide_4,
];

/** The hero's page of the hub: how strong he is, what he wears and carries, and the ways to make more of him. */
export class UIRoleEquip extends GameComponent.links({
  fightingItem: FightingItem,
  rolePos: Showcase,
  levelUpEffect: Puppet,
  /** Speaks without being seen. */
  partner: Merchant,

  clothingItem: EquipItem,
  trousersItem: EquipItem,
  gloveItem: EquipItem,
  shoesItem: EquipItem,
  ringItem: EquipItem,
  ornamentItem: EquipItem,
  weaponItem: EquipItem,
  magicWeaponItem: EquipItem,

  talentBtn: ButtonExt,
  petBtn: ButtonExt,
  skinBtn: ButtonExt,
  issue: ButtonExt,

  progress: HeroLevel,
  bag: HeroBag,
  hint: HintFinger,
}) {
  /** The hero's level when he was last looked at: he flashes when it is higher. */
  private level = 0;

  override onLoad(): void {
    this.on(GameEvent.Event_EquipChanage, () => this.showGear());
    this.on(GameEvent.Event_WeaponChange, () => {
      this.showGear();
      this.showHero();
    });
    this.on(GameEvent.Event_RoleInfoChanage, () => {
      if (RoleDataManager.getInstance().GetRoleLevel() > this.level) this.PlayLevelUpEffect();
      this.showHero();
      this.showFightNumber();
    });
    this.on(GameEvent.Event_DialogueVoiceStart, () => this.partner.UpdateMusic(true));
    this.on(GameEvent.Event_DialogueVoiceEnd, () => this.partner.UpdateMusic(false));
  }

  override onEnable(): void {
    if (vell.audio.playingMusicName !== MUSIC) vell.audio.playMusicLoop(Const.AudiosBG + MUSIC);
    this.levelUpEffect.node.active = false;
    this.showHero();
    this.showGear();
    this.revealFightNumber();
    goOnHere(...GUIDES);
    this.partner.UpdateMusic(true);
    this.partner.updateRoleAndType(PARTNER, String(RoleSkinDataManager.getInstance().Data.usedSkinId));
    this.pointAtWeakest();
  }

  override onDisable(): void {
    this.partner.UpdateMusic(false);
    this.partner.stopAnimation();
    const gear = RoleEquipDataManager.getInstance();
    gear.isFailWeakGuide = gear.isFailWeakGuideDetail = false;
  }

  override start(): void {
    this.talentBtn.onClick(() => visit(UIID.UIRoleGenius));
    this.petBtn.onClick(() => visit(UIID.UIPet));
    this.skinBtn.onClick(() => visit(UIID.UISkin));
    this.issue.onClick(() => visit(UIID.UIRoleProperty));
  }

  // ---- what guides look at and press -------------------------------------------------------------------------------

  get toggleGroup(): ToggleExt[] {
    return this.bag.toggleGroup;
  }

  get equipItemList(): AwardItem[] {
    return this.bag.grid.cells;
  }

  get resolve(): ButtonExt {
    return this.bag.resolve;
  }

  /** Answers whether there was anything to break down. */
  onResolveClick(): boolean {
    return this.bag.onResolveClick();
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  private showHero(): void {
    this.rolePos.show(currentHero(), HeroShowRole, hero => {
      hero.node.scale = { x: -1.5, y: 1.5 };
      hero.heroAnim.switchAnimState('idle');
      hero.init();
    });
    this.level = RoleDataManager.getInstance().GetRoleLevel();
  }

  /** How far he has come on his way to the next level. */
  UpdateRoleInfo(): void {
    this.progress.refresh();
  }

  private showGear(): void {
    const gear = RoleEquipDataManager.getInstance();
    for (const [type, cell] of this.places) cell.UpdateEquipUI(gear.GetEquipByType(type));
    const [melee, artifact] = wornWeapons();
    this.weaponItem.UpdateUI(melee);
    this.magicWeaponItem.UpdateUI(artifact);
    this.showFightNumber();
  }

  private get places(): [EquipType, EquipItem][] {
    return [
      [EquipType.Clothing, this.clothingItem],
      [EquipType.Trousers, this.trousersItem],
      [EquipType.Glove, this.gloveItem],
      [EquipType.Shoes, this.shoesItem],
      [EquipType.Ring, this.ringItem],
      [EquipType.Ornament, this.ornamentItem],
    ];
  }

  private showFightNumber(): void {
    this.fightingItem.SetFighting(RoleDataManager.getInstance().GetRoleBattleInfo());
  }

  private revealFightNumber(): void {
    const { node } = this.fightingItem;
    Engine.running.tweens.stop(node);
    node.opacity = 0;
    tween(node).delay(SUSPENSE).to(0.2, { opacity: 255 }).start();
  }

  PlayLevelUpEffect(): void {
    vell.audio.playEffect(`${Const.Audios}level`);
    flash(this.levelUpEffect);
  }

  /** After a defeat: the piece that has been strengthened least. */
  private pointAtWeakest(): void {
    const gear = RoleEquipDataManager.getInstance();
    if (GuideManager.isDoing || !gear.isFailWeakGuide) return;
    const worn = this.places.flatMap(([type, cell]) => {
      const piece = gear.GetEquipByType(type);
      return piece ? { cell, level: piece.equipData.equipEnhanceLevel } : [];
    });
    const [weakest] = worn.toSorted((a, b) => a.level - b.level);
    if (weakest) this.hint.pointAt(weakest.cell.node, SHORT_PATIENCE);
  }
}
