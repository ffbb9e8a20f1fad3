import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { GameComponent } from '#frame/GameComponent';
import { text } from '#frame/language/text';
import { tell } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fillRows } from '#frame/widgets/fillRows';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { HERO_PAGE, leaveForHeroPage } from '#hero/screens/leaveForHeroPage';
import type { genius_info } from '#tables/genius_info';
import { forgetTalents, isTalentReached, learnTalent } from '#talents/learning';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { talentWords } from '#talents/talentWords';
import type { GeniusItem } from './GeniusItem';
import { RoleGeniusItem } from './RoleGeniusItem';
import { TalentLinks } from './TalentLinks';
import { TalentTower } from './TalentTower';

/** From one floor of the tower to the next, and what is seen below the first and above the last one. */
const STOREY = 236;
const GROUND = 130;
const SKY = 330;

/** So many storeys are seen from the ground; with more of them the view goes to where the hero learns next. */
const LOW = 4;

/** Guides that go on when the last point is spent, and when the tower is left. */
const LATER_GUIDES = [GuideType.TalentGuide_2, GuideType.TalentGuide_3, GuideType.TalentGuide_4];

/** The talent tower: a storey for every five levels of the hero, and on each of them one talent to learn. */
export class UIRoleGenius extends GameComponent.links({
  tower: TalentTower,
  itemGroup: Node,
  lineGroup: TalentLinks,
  skillGroup: Node,
  /** Lights up where a talent is learned. */
  cheer: Puppet,
  /** Sinks as the view climbs. */
  land: Node,

  geniusIcon: Sprite,
  geniusName: Label,
  geniusDes: Label,
  geniusHint: Label,
  study: ButtonExt,
  reset: ButtonExt,
  geniusDot: Label,
  close: ButtonExt,
}) {
  /** The talent that is looked at. */
  selectGeniusItem: GeniusItem | null = null;

  override onLoad(): void {
    this.on(GameEvent.Event_SkillPointChange, () => this.showPoints());
  }

  override onEnable(): void {
    for (const part of HERO_PAGE) vell.gui.remove(part);
    RoleGeniusDataManager.getInstance().UpdateAlreadyPlayAnimTierList();
    this.showTiers();
    this.UpdateSelectGeniusItem(this.cells[0]);
    this.showPoints();
    this.scheduleOnce(this.goToPresent);
    goOnHere(GuideType.TalentGuide, ...LATER_GUIDES);
  }

  override onDisable(): void {
    this.unscheduleAll();
  }

  override start(): void {
    this.study.onClick(() => this.OnStudyGenius());
    this.reset.onClick(() => this.OnResetGenius());
    this.close.onClick(() => this.Hide());
    this.tower.onScroll(() => {
      this.land.y = (this.tower.offset - this.tower.end) / 8;
    });
  }

  // ---- what the player does; guides call these, too ----------------------------------------------------------------

  UpdateSelectGeniusItem(cell: GeniusItem): void {
    this.selectGeniusItem?.SetSelect(false);
    this.selectGeniusItem = cell;
    cell.SetSelect(true);
    this.describe(cell.geniusInfo);
    this.showActions(cell.geniusInfo);
  }

  OnStudyGenius(): void {
    const cell = this.selectGeniusItem!;
    if (!learnTalent(cell.geniusInfo)) return;
    vell.audio.playEffect(`${Const.Audios}genius`);
    this.refresh();
    this.lineGroup.lightUp(cell.geniusInfo.ID);
    this.cheer.node.worldPosition = cell.btn.node.worldPosition;
    this.cheer.play('burst');
    if (RoleGeniusDataManager.getInstance().Data.geniusPoints <= 0) goOnHere(...LATER_GUIDES);
  }

  /** Forgets all from the storey that is looked at upwards. */
  OnResetGenius(): void {
    forgetTalents(this.selectGeniusItem!.geniusInfo.Type_c, () => this.refresh());
  }

  Hide(): void {
    leaveForHeroPage(UIID.UIRoleGenius);
    goOnHere(...LATER_GUIDES);
  }

  // ---- the tower ---------------------------------------------------------------------------------------------------

  private get cells(): GeniusItem[] {
    return this.skillGroup.getComponentsInChildren(RoleGeniusItem).flatMap(({ geniusList }) => geniusList);
  }

  private showTiers(): void {
    const tiers = Array.from({ length: RoleGeniusDataManager.getInstance().GetUnlockLevel() }, (_, i) => i + 1);
    const stack = (storey: Node, tier: number) => {
      storey.y = GROUND + (tier - 1) * STOREY;
    };
    fillRows(this.itemGroup, tiers, `${Const.Prefab_UI_RoleGenius}RoleGeniusBgItem`, stack);
    fillRows(this.skillGroup, tiers, `${Const.Prefab_UI_RoleGenius}RoleGeniusItem`, (storey, tier) => {
      stack(storey, tier);
      storey.getComponent(RoleGeniusItem)!.UpdateItem(tier, this);
    });
    this.tower.towerHeight = GROUND + tiers.length * STOREY + SKY;
    this.DrawLineBetweenTiers();
  }

  DrawLineBetweenTiers(): void {
    this.lineGroup.join(this.cells);
  }

  /** From the ground, or from the top down to the storey that the hero has reached. */
  private readonly goToPresent = (): void => {
    const { tower } = this;
    const { litGeniusList } = RoleGeniusDataManager.getInstance().Data;
    const tiers = RoleGeniusDataManager.getInstance().GetUnlockLevel();
    tower.scrollTo(tiers > LOW ? 0 : tower.end);
    if (tiers > LOW) this.scheduleOnce(() => tower.scrollTo(tower.end * (1 - litGeniusList.length / tiers), 1), 0.5);
  };

  private refresh(): void {
    this.showTiers();
    this.UpdateSelectGeniusItem(this.selectGeniusItem!);
  }

  // ---- the talent --------------------------------------------------------------------------------------------------

  private describe(row: genius_info): void {
    this.geniusIcon.picture = Const.Texture_RoleGeniusIcon + row.Icon;
    this.geniusName.text = text(row.Name);
    this.geniusDes.text = talentWords(row);
    this.geniusHint.text = text(row.Des2);
  }

  /** A storey on which another talent burns can only be cleared. */
  private showActions(row: genius_info): void {
    const lit = RoleGeniusDataManager.getInstance()
      .GetLitGeniusInfo()
      .find(({ Type_c }) => Type_c === row.Type_c);
    const isReached = isTalentReached(row);
    this.study.node.active = isReached && !lit;
    this.reset.node.active = isReached && !!lit && lit !== row;
    if (this.reset.node.active) tell('UIRoleGenius_n_1');
  }

  private showPoints(): void {
    this.geniusDot.text = RoleGeniusDataManager.getInstance().Data.geniusPoints;
  }
}
