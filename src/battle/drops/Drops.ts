import { BattleManager } from '#battle/BattleManager';
import type { Level } from '#battle/levels/Level';
import type { Point } from '#engine/Node';
import { Const } from '#frame/types/Const';
import type { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import type { Dropitem } from './Dropitem';
import { offerCore } from './offerCore';

/** What demons leave on the ground of a level. Items are in the player's bag already and only shown here. */
export class Drops {
  /** Boxes that are on their way to the ground. */
  private comingBoxes = 0;

  constructor(private readonly level: Level) {}

  /** Boxes that the hero has yet to open. */
  get waitingBoxes(): number {
    return this.comingBoxes + (this.level.heroRole?.getTargetBoxCount() ?? 0);
  }

  /** A box that waits for the hero. */
  box(place: Point, loot: readonly GameItemData[]): void {
    const { level } = this;
    const driver = BattleManager.instance;
    this.comingBoxes++;
    vell.res.make(
      `${Const.Prefab_GameItem}box`,
      node => {
        if (driver.level !== level) {
          node.destroy();
          return;
        }
        const box = node.getComponent('Box');
        level.elements.add(node);
        node.worldPosition = place;
        box.init(() => {
          this.comingBoxes--;
          level.heroRole!.setBox(box);
        }, loot);
      },
      () => {
        vell.log.error('加载角色预制体失败box');
        this.comingBoxes--;
        driver.onBattleWin();
      },
    );
  }

  /** Items jump out, anywhere or side by side, and fly to the hero. */
  items(place: Point, items: readonly GameItemData[], randomJump: boolean): void {
    items.forEach((item, i) => this.drop(drop => drop.init(place, i, randomJump, item)));
  }

  /** A Monster Core; the player decides what to do with it as soon as the hero has it. */
  core(place: Point, randomJump: boolean): void {
    this.drop(drop => drop.initMonsterElixir(place, 0, randomJump, offerCore));
  }

  private drop(start: (drop: Dropitem) => void): void {
    const driver = BattleManager.instance;
    if (driver.isGameOver) return;
    vell.pool.loadAndShow(
      `${Const.Prefab_GameItem}drop`,
      this.level.elements,
      node => {
        if (driver.isGameOver) vell.pool.put(node);
        else start(node.getComponent('Dropitem'));
      },
      () => {
        vell.log.error('加载装备预制体失败drop');
        driver.onBattleWin();
      },
    );
  }
}
