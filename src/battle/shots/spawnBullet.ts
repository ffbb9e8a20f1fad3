import { BattleManager } from '#battle/BattleManager';
import type { BattleRole } from '#battle/BattleRole';
import type { Point } from '#engine/Node';
import { vell } from '#frame/vell';
import { Bullet } from './Bullet';
import type { BulletInfo } from './BulletInfo';

/** Sends off a shot; `ready` attaches what its maker wants to hear of it. Answers it, or null when there is no such prefab. */
export function spawnBullet(
  maker: BattleRole,
  info: BulletInfo,
  target: Point,
  from: Point,
  prefab: string,
  ready: (bullet: Bullet) => void = () => {},
): Promise<Bullet | null> {
  return new Promise(done => {
    vell.pool.loadAndShow(
      prefab,
      BattleManager.level.bulletParent,
      node => {
        const bullet = node.getComponent(Bullet);
        if (bullet) {
          bullet.init(info, maker, target, from);
          ready(bullet);
        } else vell.log.error('子弹组件未找到');
        done(bullet);
      },
      () => done(null),
    );
  });
}
