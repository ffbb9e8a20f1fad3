import { BattleManager } from '#battle/BattleManager';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { vell } from '#frame/vell';
import { EnemySkillBase } from './EnemySkillBase';

/** Gold that each coin stands for when they fly. */
const COIN = 8;

/** Caught, the Miser Ghost bursts into coins, and may leave a box. */
export class WealthGhost_j13_3 extends EnemySkillBase {
  protected override onInit(): void {
    this.enemy.setDieCallback(() => this.burst());
  }

  private burst(): void {
    const { param1, param2, param3, param4 } = this.skillData;
    const driver = BattleManager.instance;
    const gold = vell.random.getRandomInt(param1, param2 + 1);
    driver.addItemToBag([GameItemData.of(GameItemType.Gold, 1, gold)]);
    const { x, y } = this.enemy.node.worldPosition;
    if (vell.random.fraction() <= param3) for (let i = 0; i < param4; i++) driver.spawnBox({ x, y: y + 100 });
    const coins = Array.from({ length: Math.floor(gold / COIN) }, () => GameItemData.of(GameItemType.Gold, 1, 1));
    driver.spawnEquip({ x, y }, coins, true);
  }

  protected override executeSkill(): boolean {
    return false;
  }
}
