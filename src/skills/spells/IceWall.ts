import { BattleManager } from '#battle/BattleManager';
import { EnemyManager } from '#battle/enemies/EnemyManager';
import type { Bullet } from '#battle/shots/Bullet';
import { Laser } from '#battle/shots/Laser';
import type { Point } from '#engine/Node';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { HeroSkillBase } from './HeroSkillBase';
import { IceWallItem } from './IceWallItem';

/** Seconds until the wall rises behind the ice that strikes. */
const RISE = 0.3;

/** The Ice Wall Spell: ice shoots forward, and where it ends a wall stands that demons attack first. */
export class IceWall extends HeroSkillBase {
  private wall: IceWallItem | null = null;

  protected override onInit(): void {
    if (this.hasQuality(2)) this.skillData.param1 = this.tier(2);
    if (this.hasQuality(4)) this.skillData.param3 = this.tier(4);
    if (!this.hasQuality(6)) return;
    this.skillData.param1 = this.tier(6);
    this.skillData.param2 = this.tier(6, 2);
  }

  override executeSkill(): boolean {
    this.role.makeSeal(() => this.strike());
    return true;
  }

  private strike(): void {
    this.playSound();
    const info = this.shot(this.skillData.param1, { bulletPenetrations: 999, hitRepel: this.skillData.param2 });
    const from = this.ahead(100);
    from.y -= 25;
    const aim = { x: from.x + 100 * this.role.forward, y: from.y };
    void this.role.firebullet(aim, 0, 'IceWallBullet', { info, from, onSpawned: ice => this.bulletHit(ice) });
  }

  /** The ice has broken out of the ground; soon the wall rises behind it. */
  private bulletHit(ice: Bullet): void {
    this.wall?.destroySelf();
    if (!(ice instanceof Laser)) return;
    ice.setDamageSettings(0.5, 1);
    const { x } = ice.getEffectGeneratePos();
    this.scheduleOnce(() => this.makeWall({ x, y: this.role.node.worldPosition.y }), RISE);
  }

  private makeWall(place: Point): void {
    const { elements } = BattleManager.level;
    const { role } = this;
    const { param3, param4, param5 } = this.skillData;
    vell.pool.loadAndShow(`${Const.Prefab_BattleEffect}IceWall`, elements, node => {
      const wall = node.getComponent(IceWallItem)!;
      node.worldPosition = place;
      node.scaleX = role.forward;
      // Another cast may have been faster.
      this.wall?.destroySelf();
      this.wall = wall;
      const plan = {
        hp: param3 * role.maxHp,
        defense: role.battleProperty.defense,
        seconds: param4,
        maxHitRatio: param5,
      };
      wall.init(plan, () => this.clearIceWall(wall));
      if (this.hasQuality(3)) wall.enableFrozen(this.tier(this.hasQuality(7) ? 7 : 3));
      if (this.hasQuality(5)) wall.enableExplode(this.tier(5, 2));
      for (const enemy of EnemyManager.instance.getAllEnemies()) enemy.retarget();
    });
  }

  private clearIceWall(wall: IceWallItem): void {
    if (this.wall === wall) this.wall = null;
    vell.log.info('冰墙已清除');
  }
}
