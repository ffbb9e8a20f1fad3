import { ProgressBar } from '#engine/controls/ProgressBar';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { tell } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { percent } from '#frame/util/percent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { RoleDataManager } from '#hero/RoleDataManager';
import { level_info } from '#tables/level_info';
import { levelWords } from './levelWords';
import { visit } from './visit';

/** The hero's level: how far it is to the next one, how far he has been cultivated, and the one button that takes him on. */
export class HeroLevel extends GameComponent.links({
  level: Label,
  schedulebar: ProgressBar,
  scheduleLabel: Label,
  growthValue: ButtonExt,
  growthBar: ProgressBar,
  growthLabel: Label,
  /** One of them is seen: to the next level, to the next life, or nothing more to reach. */
  roleLevelUp: ButtonExt,
  reincarnation: ButtonExt,
  maxReincarnation: ButtonExt,
}) {
  override onLoad(): void {
    this.on(GameEvent.Event_RoleInfoChanage, () => this.refresh());
  }

  override onEnable(): void {
    this.refresh();
  }

  override start(): void {
    this.roleLevelUp.onClick(() => this.onRoleLevelUpClick());
    this.reincarnation.onClick(() => visit(UIID.UIRoleReincarnation));
    this.maxReincarnation.onClick(() => tell('UIRoleEquip_n_5'));
    this.growthValue.onClick(() => visit(UIID.UIRoleLevelGrowUp));
  }

  refresh(): void {
    const hero = RoleDataManager.getInstance();
    const { roleExp } = hero.Data;
    const level = hero.GetRoleLevel();
    this.level.text = levelWords();

    const isDone = level >= (hero.levelCap() ?? Number.POSITIVE_INFINITY);
    const isLastLife = hero.nextRebirth() === null;
    this.roleLevelUp.node.active = !isDone;
    this.reincarnation.node.active = isDone && !isLastLife;
    this.maxReincarnation.node.active = isDone && isLastLife;

    const growth = hero.growthRatio();
    this.growthBar.value = growth;
    this.growthLabel.text = percent(growth);

    const row = level_info.get(level);
    if (!row) {
      vell.log.error(`不存在该等级信息，等级ID:${level}`);
      return;
    }
    this.scheduleLabel.text = `${roleExp}/${row.EXP}`;
    this.schedulebar.value = roleExp / row.EXP;
  }

  private onRoleLevelUpClick(): void {
    const hero = RoleDataManager.getInstance();
    const level = hero.GetRoleLevel();
    const [from, to] = [level_info.get(level), level_info.get(level + 1)];
    if (!from || !to || level >= hero.levelCap()!) tell('UIRoleEquip_n_3');
    else if (hero.Data.roleExp < from.EXP) tell('UIRoleEquip_n_4');
    else visit(UIID.UIRoleLevelUp, popup => popup.getComponent('UIRoleLevelUp').UpdateItem(to, from));
  }
}
