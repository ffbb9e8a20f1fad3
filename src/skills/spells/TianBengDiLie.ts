import { BattleManager } from '#battle/BattleManager';
import type { Bullet } from '#battle/shots/Bullet';
import { Laser } from '#battle/shots/Laser';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { HeroSkillBase } from './HeroSkillBase';
import { TianBengDiLieItem } from './TianBengDiLieItem';

/** Seconds until the torn ground has turned into mud. */
const SOFTENING = 0.9;

/** Earth-shattering: the ground splits before him, and a quagmire stays. */
export class TianBengDiLie extends HeroSkillBase {
  protected override onInit(): void {
    if (this.hasQuality(2)) this.skillData.param1 = this.tier(2);
    if (this.hasQuality(4)) this.skillData.param5 = this.tier(4);
  }

  override executeSkill(): boolean {
    this.role.makeSeal(() => {});
    this.playSound();
    const { param1, param3 } = this.skillData;
    const info = this.shot(param1, { bulletPenetrations: 99, hitRepel: param3 });
    const from = this.ahead(20);
    from.y -= 25;
    const aim = { x: from.x + 100 * this.role.forward, y: from.y };
    void this.role.firebullet(aim, 0, 'tianBengDiLieBullet', { info, from, onSpawned: split => this.bulletHit(split) });
    return true;
  }

  /** The ground has split; soon it is mud. */
  private bulletHit(split: Bullet): void {
    if (!(split instanceof Laser)) return;
    const { x } = split.getEffectGeneratePos();
    this.scheduleOnce(() => this.makeQuagmire(x), SOFTENING);
  }

  private makeQuagmire(x: number): void {
    const { level } = BattleManager.instance;
    if (!level) return;
    vell.pool.loadAndShow(
      `${Const.Prefab_BattleEffect}tianBengDiLie`,
      level.elements,
      node => {
        node.worldPosition = { x, y: this.role.node.worldPosition.y };
        node.index = 0;
        this.setUp(node.getComponent(TianBengDiLieItem)!);
      },
      () => vell.log.error('加载泥潭特效失败'),
    );
  }

  private setUp(mud: TianBengDiLieItem): void {
    const { role } = this;
    mud.init(role.collider.group, this.skillData.param5);
    if (this.hasQuality(3)) mud.enableDamage(this.tier(3), this.areaDamage(this.tier(3, 2)));
    if (this.hasQuality(5)) mud.enablePoison(this.tier(5), this.tier(5, 2), role.battleProperty.attack);
    if (this.hasQuality(7)) mud.enableAttackSpeedAndDefenseDown(this.tier(7), this.tier(7, 2));
  }
}
