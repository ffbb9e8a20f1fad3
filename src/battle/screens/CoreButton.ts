import { offerCore } from '#battle/drops/offerCore';
import { Label } from '#engine/visuals/Label';
import { coresLeft } from '#features/cores/cores';
import { MonsterElixirDataManager } from '#features/cores/MonsterElixirDataManager';
import { GameComponent } from '#frame/GameComponent';
import { GameEvent } from '#frame/types/GameEvent';
import { ButtonExt } from '#frame/widgets/ButtonExt';

/** Leads to the Monster Cores of today that the player has not refined yet. */
export class CoreButton extends GameComponent.links({ monsterElixir: ButtonExt, monsterElixirCount: Label }) {
  override onLoad(): void {
    this.on(GameEvent.Event_MonsterElixirChange, () => this.updateMonsterElixir());
    this.monsterElixir.onClick(() => offerCore());
  }

  override onEnable(): void {
    this.updateMonsterElixir();
  }

  private updateMonsterElixir(): void {
    const { dailyMonsterElixirReceiveCount, dailyMonsterElixirDropCount } = MonsterElixirDataManager.getInstance().Data;
    this.monsterElixir.node.active = coresLeft() > 0;
    this.monsterElixirCount.text = `（${dailyMonsterElixirReceiveCount}/${dailyMonsterElixirDropCount}）`;
  }
}
