import { BattleManager } from '#battle/BattleManager';
import type { BattleRole } from '#battle/BattleRole';
import type { Bullet } from '#battle/shots/Bullet';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import { EnemySkillBase } from './EnemySkillBase';

/** The Miser Ghost throws ingots, and whoever is hit may keep something of them, until he has given enough. */
export class WealthGhost_j13_1 extends EnemySkillBase {
  /** An ingot is in the air. */
  private isThrowing = false;
  private totalGetCopper = 0;

  protected override executeSkill(): boolean {
    if (this.isThrowing || this.totalGetCopper >= this.skillData.param4) return false;
    this.takeAim();
    this.enemy.anim.skill(
      () => this.onSkillEnd(),
      () => this.throwIngot(),
    );
    return true;
  }

  private throwIngot(): void {
    const { enemy, prey, skillData } = this;
    void enemy.shootBullet(prey?.getColliderCenterWorldPos() ?? null, skillData.param1, {
      hitSound: 'j13_j',
      onDamage: (ingot, target) => this.give(ingot, target),
      onSpawned: ingot => {
        this.isThrowing = true;
        ingot.setRecycleComplete(() => (this.isThrowing = false));
      },
    });
  }

  private give({ node }: Bullet, target: BattleRole): void {
    if (target.isDie) return;
    const { param2, param3 } = this.skillData;
    const gold = GameItemData.of(GameItemType.Gold, 1, vell.random.getRandomInt(param2, param3 + 1));
    this.totalGetCopper += gold.count;
    const driver = BattleManager.instance;
    driver.addItemToBag([gold]);
    driver.spawnEquip({ x: node.worldPosition.x, y: this.enemy.node.worldPosition.y }, [gold], false);
  }
}
