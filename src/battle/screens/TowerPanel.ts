import { BattleManager } from '#battle/BattleManager';
import type { TowerLevel } from '#battle/levels/TowerLevel';
import { Engine } from '#engine/Engine';
import { Node } from '#engine/Node';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { GameEvent } from '#frame/types/GameEvent';
import { FormatTool } from '#frame/util/FormatTool';
import { FightingItem } from '#frame/widgets/FightingItem';

/** Seconds that the word of the boss's return is seen, and until it can be said again. */
const SEEN = 2;
const SILENCE = 1.5;

/** What counts in the tower: the time, the damage done, and the boxes that the boss still carries. */
export class TowerPanel extends GameComponent.links({
  time: Label,
  remainingTime: Label,
  total: Label,
  fightingItem: FightingItem,
  boxCount: Label,
  towerHint: Node,
}) {
  private isSaid = false;

  override onLoad(): void {
    this.on(GameEvent.Event_TowerBerserkTimeChange, () => this.updateTime());
    this.on(GameEvent.Event_TowerTotalDamageChange, () => this.updateHitDamage());
    this.on(GameEvent.Event_TowerBoxCountChange, () => this.updateBoxCount());
  }

  override onEnable(): void {
    this.towerHint.active = this.isSaid = false;
    this.total.text = phrase(text('UIBattle_10'), text('PetSkillItem_n_1'));
    this.updateTime();
    this.updateHitDamage();
    this.updateBoxCount();
  }

  /** The boss has lost a box and gets up angrier. */
  showTowerHint(): void {
    if (this.isSaid) return;
    this.isSaid = true;
    const { towerHint } = this;
    towerHint.active = true;
    towerHint.opacity = 0;
    tween(towerHint)
      .to(1, { opacity: 255 }, { easing: 'sineInOut' })
      .to(1, { opacity: 0 }, { easing: 'sineInOut' })
      .repeat()
      .start();
    this.scheduleOnce(this.hideTowerHint, SEEN);
  }

  private readonly hideTowerHint = (): void => {
    Engine.running.tweens.stop(this.towerHint);
    this.towerHint.active = false;
    this.scheduleOnce(() => {
      this.isSaid = false;
    }, SILENCE);
  };

  private updateTime(): void {
    const { level, time, remainingTime } = this;
    const calm = level.getBerserkTime();
    time.node.active = calm > 0;
    remainingTime.node.active = calm <= 0;
    time.text = FormatTool.FormatString(text('UIBattle_5'), `<color=#ff6a5a>${calm}s</color>`);
    remainingTime.text = phrase(text('UIBattle_n_4'), level.getRemainingTime(), text('UIBattle_n_5'));
  }

  private updateHitDamage(): void {
    this.fightingItem.SetFighting(Math.floor(BattleManager.instance.allHarm));
  }

  private updateBoxCount(): void {
    this.boxCount.text = `x${this.level.getRemainingBoxCount()}`;
  }

  /** This panel is only seen in the tower. */
  private get level(): TowerLevel {
    return BattleManager.instance.level as TowerLevel;
  }
}
