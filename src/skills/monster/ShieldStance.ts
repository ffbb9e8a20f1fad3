import { AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { EnemySkillBase } from './EnemySkillBase';

/** A demon shuts itself: for some seconds it takes less, and gets back as much toughness as its row says. */
abstract class ShieldStance extends EnemySkillBase {
  private modifiers: AdditionInfo[] = [];

  protected override executeSkill(): boolean {
    const { enemy, skillData } = this;
    enemy.anim.playOnceAnim('defend', () => {
      enemy.anim.playOnceAnim('defend2', null);
      enemy.addEffect(this.effect, null, enemy.front);
    });
    this.modifiers = [
      new AdditionInfo(AdditionType.MeleeDamageReduction, skillData.param1),
      new AdditionInfo(AdditionType.RangedDamageReduction, skillData.param2),
    ];
    for (const modifier of this.modifiers) enemy.addition(modifier);
    enemy.restoreToughness(skillData.param4);
    enemy.scheduleOnce(this.open, skillData.param3);
    return true;
  }

  private readonly open = (): void => this.onSkillEnd();

  override onSkillEnd(): void {
    const { enemy } = this;
    enemy.unschedule(this.open);
    for (const modifier of this.modifiers.splice(0)) enemy.cancelAddition(modifier);
    enemy.cancelEffect(this.effect);
    super.onSkillEnd();
  }

  private get effect(): string {
    return `skillEffect_${this.enemy.info.ID}`;
  }
}

/** The Wok Carrier hides behind his wok. */
export class ShieldBallMonster_d9 extends ShieldStance {}

/** The Door Soldier shuts his door, and finds his balance. */
export class ShieldGuard_j6 extends ShieldStance {}
