import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { UIID } from '#frame/screens/UIID';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { fanfare } from '#frame/widgets/fanfare';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { type LevelStep, takeLevel, takeLevelWithGrowth } from '#hero/levelUp';
import { RoleDataManager } from '#hero/RoleDataManager';
import { tellMore } from '#hub/tellMore';
import type { level_info } from '#tables/level_info';
import { HeroPopup } from './HeroPopup';
import { LevelUpItem } from './LevelUpItem';

/** The next level: with one stat for nothing more, or with all three for a video. There is no other way out. */
export class UIRoleLevelUp extends HeroPopup.links({
  level: Label,
  /** What the level gives, and what it gives together with its growth. */
  levelUpItem: LevelUpItem,
  levelUpGroup: [LevelUpItem] as const,
  levelUp: ButtonExt,
  adLevel: ButtonExt,
  anim: Puppet,
}) {
  protected readonly screen = UIID.UIRoleLevelUp;
  private step!: LevelStep;
  private effect: (() => void) | null = null;

  UpdateItem(to: level_info, from: level_info): void {
    this.step = { from, to };
    this.level.text = to.ID;
    const { effectValue1, effectValue2, effectValue3 } = RoleDataManager.getInstance().GetRoleLevelProperty(to);
    const [first, second, third] = this.levelUpGroup;
    this.levelUpItem.UpdateItem(to.Type1, effectValue1);
    first.UpdateItem(to.Type1, effectValue1);
    second.UpdateItem(to.Type2, effectValue2);
    third.UpdateItem(to.Type3, effectValue3);
  }

  /** What the page below shows when the hero has grown. */
  SetLevelUpEffectCallback(effect: (() => void) | null): void {
    this.effect = effect;
  }

  override onEnable(): void {
    fanfare(this.anim);
    goOnHere(GuideType.UIRoleEquipGuide);
  }

  override start(): void {
    this.levelUp.onClick(() => this.OnLevelUpClick());
    this.adLevel.onClick(() => this.OnAdLevelClick());
  }

  OnLevelUpClick(): void {
    takeLevel(this.step);
    this.grown();
  }

  OnAdLevelClick(): void {
    const { step } = this;
    takeLevelWithGrowth(step, () => {
      // The plain level may have been taken meanwhile, and the popup may already ask for the next one.
      if (this.isRunning && step === this.step) this.grown();
    });
  }

  override Hide(): void {
    super.Hide();
    tellMore();
  }

  private grown(): void {
    this.effect?.();
    this.Hide();
  }
}
