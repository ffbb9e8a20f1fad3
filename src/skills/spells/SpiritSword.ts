import type { BattleRole } from '#battle/BattleRole';
import { DamageType } from '#battle/DamageType';
import { happens } from '#battle/happens';
import type { Bullet } from '#battle/shots/Bullet';
import { showEffect } from '#battle/showEffect';
import { BuffType } from '#battle/states/BuffType';
import type { Point } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { vell } from '#frame/vell';
import { HeroSkillBase } from './HeroSkillBase';
import { SpiritSwordItem } from './SpiritSwordItem';

/** Seconds between two swords, and until a new one can be sent off. */
const PACE = 0.2;
const RIPENING = 1.125;
/** Seconds that its glint hides a sword. */
const GLINT = 0.1;
/** The most that circle at once. */
const MOST = 7;
const SPEED = 1500;
const SPLIT_SPEED = 1200;

/** The Spirit Sword Technique: an array of swords circles the hero, and one after the other flies at his target. */
export class SpiritSword extends HeroSkillBase {
  /** Swords that are still to come. */
  private count = 0;
  /** Those that circle, and of them those that can be sent off, the oldest first. */
  private circling = 0;
  private readonly ready: Bullet[] = [];
  private isOpen = false;

  protected override onInit(): void {
    if (this.hasQuality(2)) this.skillData.param3 = this.tier(2);
    if (this.hasQuality(4)) this.skillData.param2 = this.tier(4);
    if (this.hasQuality(6)) this.skillData.param1 = this.tier(6);
  }

  override executeSkill(): boolean {
    this.role.makeSeal(() => {});
    this.playSound();
    this.count += this.skillData.param2;
    if (!this.isOpen) this.schedule(this.openSwordArray, PACE);
    this.isOpen = true;
    return true;
  }

  /** Sends one off and makes another one, until none is left. */
  private readonly openSwordArray = (): void => {
    const { targetEnemy } = this.role;
    if (targetEnemy && this.ready.length > 0) {
      this.shootSwordAtTarget(targetEnemy.getColliderCenterWorldPos());
      if (this.count <= 0 && this.circling === 0) {
        this.unschedule(this.openSwordArray);
        this.isOpen = false;
        return;
      }
    }
    if (this.count > 0 && this.circling < MOST) void this.generateSword();
  };

  private async generateSword(): Promise<void> {
    this.count--;
    this.circling++;
    const { role } = this;
    const from = this.hands;
    const height = from.y + 25 - role.node.worldPosition.y;
    const { param1, param3 } = this.skillData;
    const info = this.shot(param1, { speed: SPEED, bulletPenetrations: param3, hitSound: 'daoism_2_jz' });
    const sword = await role.firebullet({ x: from.x, y: from.y - 100 }, 0, 'spiritSword', {
      info,
      from: { x: from.x, y: from.y + 25 },
      onDamage: (_, target) => this.bulletHit(target),
      onSpawned: sword => {
        sword.stopMovement();
        sword.collider.enabled = false;
        sword.getComponent(SpiritSwordItem)!.startFloating(role, height);
      },
    });
    if (sword) this.scheduleOnce(() => this.ready.push(sword), RIPENING);
    else this.circling--;
  }

  /** It draws back behind him, glints and is gone. */
  private shootSwordAtTarget(aim: Point): void {
    this.circling--;
    const { role } = this;
    const sword = this.ready.shift()!;
    const { node } = sword;
    const figure = sword.getComponent(SpiritSwordItem)!;
    figure.stopFloating();
    figure.setToAboveRoleLayer();
    const back = this.ahead(-vell.random.getRandomFloat(100, 300));
    back.y += vell.random.getRandomInt(-50, 151) + vell.random.getRandomFloat(-35, 35);
    tween(node)
      .to(PACE, { worldPosition: back })
      .call(() => {
        const goal = role.targetEnemy?.getColliderCenterWorldPos() ?? aim;
        const angle = (Math.atan2(goal.y - back.y, goal.x - back.x) * 180) / Math.PI;
        figure.setShow(false);
        this.scheduleOnce(() => figure.setShow(true), GLINT);
        showEffect('spiritSwordfront', back, glint => {
          glint.angle = angle;
        });
        node.scale = 1;
        sword.collider.enabled = true;
        sword.resetTarget(goal);
        sword.startMovement();
      })
      .start();
  }

  private bulletHit(target: BattleRole): void {
    if (!target.isEnemy()) return;
    if (this.hasQuality(3) && happens(this.tier(3))) target.addBuff(BuffType.Slow);
    if (!this.hasQuality(5) || !happens(this.tier(this.hasQuality(7) ? 7 : 5))) return;
    for (let i = 0; i < this.tier(5, 2); i++) this.split(target);
  }

  /** A smaller sword bursts out of whoever was hit, and hurts him first. */
  private split(target: BattleRole): void {
    const { forward } = this.role;
    const from = { x: target.node.worldPosition.x, y: this.hands.y };
    const info = this.shot(this.tier(5, 3), {
      speed: SPLIT_SPEED,
      bulletPenetrations: this.skillData.param3,
      damageType: DamageType.normal,
    });
    void this.role.firebullet({ x: from.x + 100 * forward, y: from.y }, 0, 'spiritSword', { info, from });
  }
}
