import { ProgressBar } from '#engine/controls/ProgressBar';
import { Label } from '#engine/visuals/Label';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { tell } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { GameEvent } from '#frame/types/GameEvent';
import { percent } from '#frame/util/percent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { SCROLL_VERTICAL, ScrollList } from '#frame/widgets/ScrollList';
import { RoleDataManager } from '#hero/RoleDataManager';
import { level_info } from '#tables/level_info';
import { HeroPopup } from './HeroPopup';
import { visit } from './visit';

/** The ladder of all levels of this life, and what all lives together have given. */
export class UIRoleLevelGrowUp extends HeroPopup.links({
  growthBar: ProgressBar,
  growthLabel: Label,
  infiniteScroll: ScrollList,
  attac: Label,
  defense: Label,
  hp: Label,
  increaseDamage: Label,
  reduceHarm: Label,
  reincarnation: ButtonExt,
}) {
  protected readonly screen = UIID.UIRoleLevelGrowUp;

  override onLoad(): void {
    this.on(GameEvent.Event_RoleInfoChanage, () => this.RefreshUI());
  }

  override onEnable(): void {
    this.RefreshUI();
    this.showFoot();
  }

  override start(): void {
    super.start();
    this.reincarnation.onClick(() => this.goToRebirth());
  }

  RefreshUI(): void {
    const hero = RoleDataManager.getInstance();
    const top = hero.levelCap();
    if (top === null) {
      vell.log.error(`没有找到对应的转生等级:${hero.Data.reincarnationCount + 1}`);
      return;
    }
    this.UpdateGrowthValue();
    const levels = level_info.getAll().filter(({ ID }) => ID <= top);
    this.infiniteScroll.setDataList(levels.toReversed(), SCROLL_VERTICAL, [0, 0, 5.2], this);
    this.UpdateLevelAdd();
  }

  UpdateGrowthValue(): void {
    const growth = RoleDataManager.getInstance().growthRatio();
    this.growthBar.value = growth;
    this.growthLabel.text = percent(growth);
  }

  UpdateLevelAdd(): void {
    const { attack, defense, hp, damageModified, healingReduction } =
      RoleDataManager.getInstance().GetRoleBaseProperty();
    const say = (label: Label, key: string, value: number | string) => {
      label.text = phrase(text(key), value);
    };
    say(this.attac, 'AffixItem_n_1', attack);
    say(this.defense, 'AffixItem_n_2', defense);
    say(this.hp, 'AffixItem_n_3', hp);
    say(this.increaseDamage, 'UIRoleLevelGrowUp_n_1', percent(damageModified));
    say(this.reduceHarm, 'UIRoleLevelGrowUp_n_2', percent(healingReduction));
  }

  /** Climbs to a level whose growth was just taken: the next ones come into sight. */
  RefreshScrollList({ ID }: level_info): void {
    this.infiniteScroll.scroll2Index(RoleDataManager.getInstance().levelCap()! - ID);
  }

  /** Lowest in sight is the first level that can still be raised; where there is none, that of the hero. */
  private showFoot(): void {
    const hero = RoleDataManager.getInstance();
    const top = hero.levelCap();
    const foot = level_info.getAll().find(({ ID }) => ID === hero.GetRoleLevel() || !hero.GetLevelGrowth(ID));
    if (top === null || !foot) return;
    this.infiniteScroll.scrollTo(0);
    this.infiniteScroll.bringIntoView(top - foot.ID);
  }

  private goToRebirth(): void {
    if (!RoleDataManager.getInstance().nextRebirth()) {
      tell('UIRoleReincarnation_n_1');
      return;
    }
    this.Hide();
    visit(UIID.UIRoleReincarnation);
  }
}
