import { Component } from '#engine/Component';
import { ScrollView } from '#engine/controls/ScrollView';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { talentsOf } from '#features/ranking/builds';
import type { RankingParam } from '#features/ranking/RankingParam';
import { text } from '#frame/language/text';
import { tell } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fillRows } from '#frame/widgets/fillRows';
import { RoleDataManager } from '#hero/RoleDataManager';
import { genius_info } from '#tables/genius_info';
import { gk_list_info } from '#tables/gk_list_info';
import { RoleGeniusDataManager } from '#talents/RoleGeniusDataManager';
import { GeniusLevelItem } from '#talents/screens/GeniusLevelItem';
import { UILineItem } from '#talents/screens/UILineItem';
import { talentWords } from '#talents/talentWords';
import { RankingGeniusSkillItem } from './RankingGeniusSkillItem';

/** Distance of two tiers, and of two talents on one. */
const TIER = 170;
const ASIDE = 190;
/** Where the ladder stands, and how much smaller it is than that of the player's own tower. */
const LADDER = -286;
const LADDER_SIZE = 0.72;

/** Where a tier and a talent stand, from the foot of the tower. */
const heightOf = (tier: number) => (tier - 0.4) * TIER;
function placeOf({ Type_c, Pos }: genius_info): { x: number; y: number } {
  const neighbours = genius_info.getAll().filter(row => row.Type_c === Type_c).length;
  return { x: (Pos - (neighbours + 1) / 2) * ASIDE, y: heightOf(Type_c) };
}

/** The talents of a build, to look at. */
export class UIRankingGenius extends Component.links({
  tower: ScrollView,
  /** The ladder beside the tower: what level each tier takes. */
  levels: Node,
  lineGroup: Node,
  skillGroup: Node,
  geniusName: Label,
  geniusDes: Label,
  geniusHint: Label,
  close: ButtonExt,
}) {
  private selected: RankingGeniusSkillItem | null = null;
  /** The talents of the build. */
  private talentIdList: readonly number[] = [];

  UpdateRankingTalent({ talentParamId }: RankingParam): void {
    this.talentIdList = talentsOf(gk_list_info.row(talentParamId));
    this.UpdateUI();
  }

  UpdateUI(): void {
    this.UpdateTierScrollView();
    this.DrawLineBetweenTiers();
    this.UpdateSelectGeniusItem(this.skillGroup.children[0].getComponent(RankingGeniusSkillItem)!);
  }

  UpdateTierScrollView(): void {
    const talents = genius_info.getAll();
    this.tower.content.height = talents.at(-1)!.Type_c * TIER + 40;
    this.tower.scrollTo(this.tower.end);
    const tiers = talents.filter(({ Type_c }, i) => Type_c !== talents[i - 1]?.Type_c);
    fillRows(this.levels, tiers, `${Const.Prefab_UI_RoleGenius}GeniusLevelItem`, (rung, { Type_c, Level }) => {
      rung.position = { x: LADDER, y: heightOf(Type_c) };
      rung.scale = LADDER_SIZE;
      const item = rung.getComponent(GeniusLevelItem)!;
      item.UpdateItem(Level);
      item.SetSchedule(1);
    });
    fillRows(
      this.skillGroup,
      talents,
      `${Const.Prefab_UI_Ranking_RankingGenius}RankingGeniusSkillItem`,
      (node, row) => {
        const cell = node.getComponent(RankingGeniusSkillItem)!;
        node.position = placeOf(row);
        cell.UpdateItem(row, this.talentIdList.includes(row.ID), this);
        cell.SetSelect(false);
      },
    );
  }

  DrawLineBetweenTiers(): void {
    const links = genius_info
      .getAll()
      .flatMap(row => row.Unlock.map(below => ({ row, below: genius_info.row(below) })));
    fillRows(this.lineGroup, links, `${Const.Prefab_UI_RoleGenius}lineItem`, (line, { row, below }) => {
      const inWorld = (talent: genius_info) => this.lineGroup.toWorld(placeOf(talent));
      line.getComponent(UILineItem)!.DrawLine(inWorld(row), inWorld(below));
      line.getComponent(UILineItem)!.SetLineLight(this.talentIdList.includes(below.ID), false);
    });
  }

  override start(): void {
    this.close.onClick(() => this.Hide());
  }

  Hide(): void {
    vell.gui.remove(UIID.UIRankingGenius);
  }

  UpdateSelectGeniusItem(cell: RankingGeniusSkillItem): void {
    this.selected?.SetSelect(false);
    this.selected = cell;
    cell.SetSelect(true);
    const { geniusInfo } = cell;
    this.geniusName.text = text(geniusInfo.Name);
    this.geniusDes.text = talentWords(geniusInfo);
    this.geniusHint.text = text(geniusInfo.Des2);
    warnOfOthers(geniusInfo);
  }
}

/** The player can have one talent of a tier, and may have chosen another one. */
function warnOfOthers({ ID, Type_c, Level }: genius_info): void {
  const hero = RoleDataManager.getInstance();
  if (hero.Data.reincarnationCount === 0 && hero.GetRoleLevel(0) < Level) return;
  const own = RoleGeniusDataManager.getInstance().GetLitGeniusInfo();
  if (own.some(other => other.Type_c === Type_c && other.ID !== ID)) tell('UIRankingGenius_t_1');
}
