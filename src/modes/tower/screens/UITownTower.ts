import { EnemyRoleAnim } from '#battle/enemies/EnemyRoleAnim';
import { enterBattle } from '#battle/enterBattle';
import { BuffDescription } from '#battle/screens/BuffDescription';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Node, type Point } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { openScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { PropId } from '#frame/types/PropId';
import { FloatExtension } from '#frame/util/FloatExtension';
import { FormatTool } from '#frame/util/FormatTool';
import { percent } from '#frame/util/percent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Showcase } from '#frame/widgets/Showcase';
import { wayAlong } from '#frame/widgets/wayAlong';
import { held } from '#items/props';
import { numberedReward } from '#items/rewards';
import { AwardItem } from '#items/widgets/AwardItem';
import { TownTowerDataManager } from '#modes/tower/TownTowerDataManager';
import { hasTicket, kingOfTheDay, requestSweep, spendTicket } from '#modes/tower/tower';
import type { gk_level_tower_info } from '#tables/gk_level_tower_info';
import { monster_ty_info } from '#tables/monster_ty_info';
import { tower_buff_info } from '#tables/tower_buff_info';
import { tower_gift_info } from '#tables/tower_gift_info';
import { ChallengeTicket } from './ChallengeTicket';
import { TowerAward } from './TowerAward';
import { TowerGainItem } from './TowerGainItem';
import { TowerRankingItem } from './TowerRankingItem';

const HUB = [UIID.UIMain, UIID.UICampsite, UIID.UITownTowerMain];

const tower = () => TownTowerDataManager.getInstance();

/** The Monster King of the day, what is known about him, and the damage that he has taken. */
export class UITownTower extends GameComponent.links({
  challengeTicket: ChallengeTicket,
  bossName: Label,
  roleFather: Showcase,
  skillButton: ButtonExt,
  skillIcon: Sprite,
  TowerGainGroup: [TowerGainItem] as const,
  description: BuffDescription,

  towerRankingGroupNode: Node,
  /** His three best battles, and the best of the week. */
  TowerRankingGroup: [TowerRankingItem] as const,
  weekTowerRankingItem: TowerRankingItem,
  empty: Node,
  historyHarm: Label,
  todayHarm: Label,
  /** A taste of what his boxes hold. */
  awardGroup: [AwardItem] as const,

  scheduleBar: ProgressBar,
  towerAwardGroup: [TowerAward] as const,
  sweeper: ButtonExt,
  sweeperRed: Node,
  challenge: ButtonExt,
  challengeRed: Node,
}) {
  /** Who is seen, and fought. */
  glLevelTowerInfo!: gk_level_tower_info;

  override start(): void {
    this.challenge.onClick(() => this.startClick());
    this.sweeper.onClick(() => this.onSweeperClick());
    this.skillButton.onClick(() => this.OpenSkill());
  }

  UpdateItem(): void {
    this.CloseSkill();
    this.glLevelTowerInfo = kingOfTheDay();
    this.showKing();
    this.showRecords();
    this.UpdateDamageAward();
    this.UpdateDamageSchedule();
    this.RefreshRedPoint();
  }

  // ---- the king ----------------------------------------------------------------------------------------------------

  private showKing(): void {
    const { Boss } = this.glLevelTowerInfo;
    this.bossName.text = text(monster_ty_info.get(Boss)?.name ?? '');
    this.roleFather.show(Const.Prefab_EnemyAnim + Boss, EnemyRoleAnim, figure => figure.switchAnimState('idle'));
    const { skill } = this;
    this.skillButton.node.active = skill !== undefined;
    if (skill) this.skillIcon.picture = Const.Texture_BossSkillIcon + skill.Buff_icon;

    if (tower().Data.buffIds.length === 0) tower().RefreshBuffList();
    const { buffIds } = tower().Data;
    this.TowerGainGroup.forEach((item, i) => {
      item.node.active = i < buffIds.length;
      if (i < buffIds.length) item.UpdateData(buffIds[i], this);
    });
  }

  private get skill(): tower_buff_info | undefined {
    return tower_buff_info.getAll().find(({ BOSS }) => BOSS === this.glLevelTowerInfo.Boss);
  }

  OpenSkill(): void {
    this.SetSkillDes(this.skill!, this.skillButton.node.worldPosition);
  }

  CloseSkill(): void {
    this.description.hideSkillDesc();
  }

  /** Explains a skill, a strength or a weakness beside it. */
  SetSkillDes({ Name, Des, Param1, Param2, Param3, Param4, Param5 }: tower_buff_info, place: Point): void {
    const share = (value: string) => percent(value, 0);
    const values = [share(Param1), share(Param2), Param3, Param4, text(Param5)];
    const shown = values.map(value => `<color=#DB9C46>${value}</color>`);
    this.description.showSkillDesc(place, text(Name), FormatTool.FormatString(text(Des), ...shown));
  }

  // ---- damage ------------------------------------------------------------------------------------------------------

  private showRecords(): void {
    const { towerDamageRecords: best, weekTowerDamageRecords: week, todayTowerDamageRecord: today } = tower().Data;
    this.towerRankingGroupNode.active = best.length > 0 || week !== null;
    this.empty.active = !this.towerRankingGroupNode.active;
    this.TowerRankingGroup.forEach((row, i) => {
      row.node.active = i < best.length;
      if (best[i]) row.UpdateData(best[i], i + 1);
    });
    this.weekTowerRankingItem.node.active = week !== null;
    if (week) this.weekTowerRankingItem.UpdateData(week, tower().GetHistoryRankingByDamage(week.damage));
    this.historyHarm.text = phrase(text('UITownTower_n_1'), FloatExtension.ToFiveNum(best[0]?.damage));
    this.todayHarm.text = phrase(text('UITownTower_n_2'), FloatExtension.ToFiveNum(today?.damage));

    const preview = tower_gift_info.row(1);
    const rewards = [numberedReward(preview, 4), numberedReward(preview, 5), numberedReward(preview, 6)];
    this.awardGroup.forEach((slot, i) => {
      slot.SetData(rewards[i]);
      slot.setName(false);
    });
  }

  UpdateDamageAward(): void {
    const rows = tower().GetBoxGiftList();
    this.towerAwardGroup.forEach((chest, i) => {
      chest.node.active = i < rows.length;
      if (rows[i]) chest.UpdateData(rows[i]);
    });
  }

  UpdateDamageSchedule(): void {
    const milestones = tower()
      .GetBoxGiftList()
      .map(({ DPS }) => DPS);
    this.scheduleBar.value = wayAlong(milestones, tower().Data.weekAccumulatedDamage);
  }

  // ---- battles and sweeps ------------------------------------------------------------------------------------------

  RefreshRedPoint(): void {
    const hasOne = held(PropId.TowerTicket) > 0;
    this.challengeRed.active = hasOne;
    this.sweeperRed.active = hasOne && tower().Data.todayTowerDamageRecord !== null;
  }

  /** A battle is paid once, however fast the player taps. */
  startClick(): void {
    const king = this.glLevelTowerInfo;
    if (vell.gui.has(UIID.UISwitch) || !hasTicket(() => this.challengeTicket.offerMore()) || !spendTicket()) return;
    enterBattle(HUB, (driver, ready, failed) => driver.startTowerGame(king, ready, failed));
    this.RefreshRedPoint();
  }

  onSweeperClick(): void {
    const ask = () => {
      openScreen('UISweeper', screen => screen.init(this.glLevelTowerInfo, this));
    };
    if (requestSweep(this.glLevelTowerInfo, ask)) this.UpdateItem();
  }
}
