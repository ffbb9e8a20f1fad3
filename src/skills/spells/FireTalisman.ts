import { BattleManager } from '#battle/BattleManager';
import type { Bullet } from '#battle/shots/Bullet';
import type { Fire } from '#battle/shots/Fire';
import { kindle } from '#battle/shots/kindle';
import { HeroSkillBase } from './HeroSkillBase';

/** Seconds from the blast until the ground burns. */
const KINDLE = 0.25;

/** The Fire Talisman Technique: a paper that bursts, and whatever it hits stands in flames. */
export class FireTalisman extends HeroSkillBase {
  protected override onInit(): void {
    if (this.hasQuality(4)) this.skillData.param3 = this.tier(4);
    if (this.hasQuality(6)) this.skillData.param4 = this.tier(6);
  }

  override executeSkill(): boolean {
    this.role.throw(() => this.throwPaper());
    return true;
  }

  private throwPaper(): void {
    this.playSound();
    const { role } = this;
    const target = role.targetEnemy?.getColliderCenterWorldPos() ?? this.ahead(100);
    const info = this.shot(this.skillData.param1, { bulletExplosionRange: 200, hitSound: 'daoism_1_jz' });
    let burns = false;
    const setAlight = (paper: Bullet) => {
      if (burns) return;
      burns = true;
      const { x } = paper.node.worldPosition;
      this.scheduleOnce(() => this.makeFire(x), KINDLE);
    };
    role.firebullet(target, 0, 'fireTalisman', { info, from: this.hands, onDamage: setAlight });
  }

  private makeFire(x: number): void {
    const { level } = BattleManager.instance;
    if (!level) return;
    const effect = this.hasQuality(2) ? 'fireRune' : 'fire';
    kindle(effect, level.elements, { x, y: this.role.node.worldPosition.y }, fire => {
      fire.node.index = 0;
      this.setUp(fire);
    });
  }

  private setUp(fire: Fire): void {
    const { param2, param3, param4 } = this.skillData;
    fire.init(this.role.collider.group, this.areaDamage(param3), param4, param2);
    const chance = this.hasQuality(5) ? this.tier(5) : this.hasQuality(3) ? this.tier(3) : 0;
    if (chance > 0) fire.setBurning(chance, this.tier(3, 3), this.role.battleProperty.attack);
    if (this.hasQuality(7)) fire.setExplode(this.areaDamage(this.tier(7)));
  }
}
