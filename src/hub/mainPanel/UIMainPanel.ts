import { battleMusic } from '#battle/battleMusic';
import { HeroShowRole } from '#battle/hero/HeroShowRole';
import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { VIPPrivilegeDataManager } from '#features/vip/VIPPrivilegeDataManager';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { isThere } from '#frame/screens/isThere';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { flash } from '#frame/widgets/flash';
import { HintFinger } from '#frame/widgets/HintFinger';
import { Showcase } from '#frame/widgets/Showcase';
import { RoleDataManager } from '#hero/RoleDataManager';
import { Announcements } from '#hub/Announcements';
import { showAfterMoments } from '#hub/moments';
import { currentHero, currentPlace } from '#hub/scenery/current';
import { GameBg } from '#hub/scenery/GameBg';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';
import { FreeStamina } from './FreeStamina';
import { HubPet } from './HubPet';

export const HUB_MUSIC = 'home';

/** What stays around the pages of the hub: their tabs, the fight number, and whatever flies over the screen. */
const COMPANIONS = [UIID.UIMain, UIID.UIFightingPanel, UIID.UIFairyPanel];

/** The adventure page of the hub: the hero on his way, what waits for him, and the road to the next hunt. */
export class UIMainPanel extends GameComponent.links({
  battle: ButtonExt,
  sign: ButtonExt,
  task: ButtonExt,
  enjoyGift: ButtonExt,
  onlineBox: ButtonExt,
  setting: ButtonExt,
  freeStamina: FreeStamina,
  /** Where taken stamina flies to. */
  stamina: Node,
  landscape: Showcase,
  section: Label,
  rolePos: Showcase,
  pet: HubPet,
  levelUpEffect: Puppet,
  hint: HintFinger,
}) {
  override onLoad(): void {
    this.on(GameEvent.Event_RefreshMainSkinPopup, () => this.RefreshSkinPopup());
    this.on(GameEvent.Event_TextChange, () => this.showPlace());
    this.freeStamina.counter = () => this.stamina.worldPosition;
  }

  override onEnable(): void {
    this.levelUpEffect.node.active = false;
    if (vell.audio.playingMusicName !== HUB_MUSIC) vell.audio.playMusicLoop(Const.AudiosBG + HUB_MUSIC);
    for (const screen of COMPANIONS) if (!vell.gui.has(screen) && isThere(screen)) vell.gui.open(screen);
    this.showPopup();
    this.showPlace();
    this.showHero();
  }

  override start(): void {
    this.battle.onClick(() => this.onBattleClick());
    this.sign.onClick(() => this.onSignClick());
    this.task.onClick(() => this.onTaskClick());
    this.onlineBox.onClick(() => this.onOnlineBoxClick());
    this.setting.onClick(() => vell.gui.open(UIID.UISetting));
    this.enjoyGift.onClick(() => {
      const isVip = VIPPrivilegeDataManager.getInstance().Data.vipIsActive;
      vell.gui.open(isVip ? UIID.UIVIPPrivilege : UIID.UIVIPEnjoy);
    });
  }

  // ---- where its buttons lead --------------------------------------------------------------------------------------

  onBattleClick(): void {
    vell.gui.open(UIID.UILevelSelection);
  }

  onSignClick(): void {
    vell.gui.open(UIID.UISignPopup);
  }

  onTaskClick(): void {
    vell.gui.open(UIID.UITaskPopup);
  }

  onOnlineBoxClick(): void {
    vell.gui.open(UIID.UISweepBox);
  }

  // ---- called by others --------------------------------------------------------------------------------------------

  /** Tells the player the next piece of news. */
  showPopup(): void {
    Announcements.instance.showNext(() => this.PlayLevelUpEffect());
  }

  /** Only asks whether a partner joins. */
  RefreshSkinPopup(): void {
    Announcements.instance.showNewPartner();
  }

  /** Asks the player to take his next level; answers whether he can. */
  showLevelUpPopup(): boolean {
    return RoleDataManager.getInstance().OpenLevelUpPanelIfNeeded(() => this.PlayLevelUpEffect());
  }

  PlayLevelUpEffect(): void {
    showAfterMoments(() => {
      if (!this.isRunning) return;
      vell.audio.playEffect(`${Const.Audios}level`);
      flash(this.levelUpEffect);
    });
  }

  RefreshPetColor(): void {
    this.pet.refresh();
  }

  /** Points at the button that a task asks for; 0 is the one that leads to the levels. */
  UpdateFinger(kind: number): void {
    if (kind === 0) this.hint.pointAt(this.battle.node);
  }

  // ---- what is seen ------------------------------------------------------------------------------------------------

  private showPlace(): void {
    const level = LevelSelectionDataManager.getInstance().GetLevelInfoById(GameDataManager.getInstance().Data.level);
    const { ID, Map_n } = level;
    vell.audio.expectMusic(battleMusic(level));
    this.section.text = phrase(`${ID}.`, text(Map_n));
    this.landscape.show(currentPlace(), GameBg, land => land.move());
  }

  private showHero(): void {
    this.rolePos.show(currentHero(), HeroShowRole, hero => {
      hero.node.scale = { x: -1.2, y: 1.2 };
      hero.heroAnim.switchAnimState('walk');
      hero.init();
    });
  }
}
