import { BattleManager } from '#battle/BattleManager';
import { BattleRole } from '#battle/BattleRole';
import { AdditionInfo, AdditionType } from '#frame/types/AdditionInfo';
import { MonsterSoundType } from '#frame/types/battleKinds';
import { vell } from '#frame/vell';
import { EnemySkillBase } from './EnemySkillBase';
import { ram } from './ram';

/** How far it rolls when the table does not say it. */
const WAY = 200;
/** So slow it does not get anywhere. */
const STUCK = 1;

/** The Hairball spins on the spot, then rolls through everybody who stands in its way. */
export class HairyBallMonster_d4 extends EnemySkillBase {
  private modifiers: AdditionInfo[] = [];
  /** Heard as long as it rolls, which not even ice can stop. */
  private rumble: number | null = null;

  protected override executeSkill(): boolean {
    const { enemy, skillData } = this;
    this.takeAim();
    enemy.anim.switchAnimState('attack1');
    enemy.scheduleOnce(this.roll, skillData.param1);
    return true;
  }

  private readonly roll = (): void => {
    const { enemy, prey, skillData } = this;
    this.modifiers = [
      new AdditionInfo(AdditionType.Speed, skillData.param2),
      new AdditionInfo(AdditionType.DmageModified, skillData.param3),
    ];
    for (const modifier of this.modifiers) enemy.addition(modifier);
    const { speed } = enemy.battleProperty;
    if (!prey || speed < STUCK) {
      this.onSkillEnd();
      return;
    }
    enemy.collider.onBegin = (_, { node }) => {
      const role = node.getComponent(BattleRole);
      if (!role || role.isDie) return;
      ram(enemy, role);
      const { x, y } = role.node.worldPosition;
      enemy.harmEffect({ x, y: y + 100 });
    };
    this.takeAim();
    enemy.anim.setAnimSpeed('attack2', 1.5);
    enemy.anim.skill(null, null, true);
    this.rumble = this.sound(enemy.getAudioByID(MonsterSoundType.Skill));
    enemy.addEffect('smoke', null, enemy.front, { x: 37, y: -5 });
    const way = skillData.param4 || WAY;
    const { x, y } = enemy.node.worldPosition;
    const goal = { x: x + enemy.forward * way, y };
    const end = BattleManager.level.clampPosition(goal, enemy.getColliderRadius());
    enemy.carryTo({ x: end.x }, way / speed, () => this.onSkillEnd());
  };

  override onSkillEnd(): void {
    const { enemy } = this;
    enemy.unschedule(this.roll);
    enemy.standStill();
    enemy.collider.onBegin = null;
    for (const modifier of this.modifiers.splice(0)) enemy.cancelAddition(modifier);
    enemy.cancelEffect('smoke');
    if (this.rumble !== null) vell.audio.stopEffect(this.rumble);
    this.rumble = null;
    super.onSkillEnd();
  }
}
