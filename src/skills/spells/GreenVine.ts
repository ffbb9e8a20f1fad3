import { BattleManager } from '#battle/BattleManager';
import type { Bullet } from '#battle/shots/Bullet';
import { Vine } from '#battle/shots/Vine';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { GreenVineItem } from './GreenVineItem';
import { HeroSkillBase } from './HeroSkillBase';

/** Seconds between the two strokes of the vine. */
const PACE = 0.5;

/** The Ivy Technique: a vine lashes out over the ground twice, and a thicket grows where it ends. */
export class GreenVine extends HeroSkillBase {
  protected override onInit(): void {
    if (this.hasQuality(2)) this.skillData.param1 = this.tier(2);
    if (this.hasQuality(3)) this.skillData.param6 = this.tier(3);
    if (this.hasQuality(4)) this.skillData.param3 = this.tier(4);
    if (this.hasQuality(6)) this.skillData.param5 = this.tier(6);
  }

  override executeSkill(): boolean {
    this.role.throw(() => this.lash());
    return true;
  }

  private lash(): void {
    this.playSound();
    const from = this.ahead(50);
    from.y -= 30;
    const aim = { x: from.x + 100 * this.role.forward, y: from.y };
    const info = this.shot(this.skillData.param1);
    void this.role.firebullet(aim, 0, 'greenVineBullet', { info, from, onSpawned: vine => this.createGreenVine(vine) });
  }

  private createGreenVine(vine: Bullet): void {
    if (!(vine instanceof Vine)) return;
    vine.setDamageSettings(PACE, 1);
    vine.setVineEndCallback(({ x }) => this.generateGreenVine(x));
  }

  private generateGreenVine(x: number): void {
    const { level } = BattleManager.instance;
    if (!level) return;
    const { role } = this;
    const { param2, param3, param5, param6 } = this.skillData;
    vell.pool.loadAndShow(`${Const.Prefab_BattleEffect}greenVine`, level.elements, node => {
      const thicket = node.getComponent(GreenVineItem)!;
      const area = node.getComponent(BoxSensor)!;
      node.worldPosition = { x, y: role.node.worldPosition.y };
      node.scaleX = param6 / area.width;
      thicket.init(role.collider.group, this.areaDamage(param3), param5, 1, param2);
      const poison = this.hasQuality(5) ? this.tier(this.hasQuality(7) ? 7 : 5) : 0;
      if (poison > 0) thicket.enablePoison(poison, role.battleProperty.attack);
    });
  }
}
