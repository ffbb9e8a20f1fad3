import { Engine } from '#engine/Engine';
import { maybe } from '#engine/links';
import { tween } from '#engine/time/Tweens';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { openScreen } from '#frame/screens/openScreen';
import type { GameEvent } from '#frame/types/GameEvent';
import { ButtonExt } from '#frame/widgets/ButtonExt';

/** Popups that sell more of something. */
type Shop = 'UIPhysicalPower' | 'UIDiamond' | 'UIGold' | 'UITreasureHunting' | 'UITownTickets';

/** A counter that follows what the player has; a tap leads to where more can be had. */
export abstract class CurrencyItem extends GameComponent.links({ text: maybe(Label), bgBtn: maybe(ButtonExt) }) {
  /** Sent whenever the amount has changed. */
  protected abstract readonly event: GameEvent;
  protected abstract readonly amount: number | string;

  override onLoad(): void {
    this.on(this.event, () => {
      this.updateUI();
      this.jump();
    });
  }

  override onEnable(): void {
    this.updateUI();
  }

  override start(): void {
    this.bgBtn?.onClick(() => this.OnOpenBuyGold());
  }

  OnOpenBuyGold(): void {}

  updateUI(): void {
    this.setNum(this.amount);
  }

  setNum(amount: number | string | null | undefined): void {
    if (this.text) this.text.text = amount || 0;
  }

  /** Something has arrived, or gone. */
  private jump(): void {
    const words = this.text?.node;
    if (!words) return;
    Engine.running.tweens.stop(words);
    words.scale = 1.25;
    tween(words)
      .to(0.25, { scale: { x: 1, y: 1 } }, { easing: 'quadOut' })
      .real()
      .start();
  }

  /** Opens a popup that sells more; what is bought there flies to this counter. */
  protected openShop(shop: Shop): void {
    const place = this.node.worldPosition;
    openScreen(shop, popup => popup.RefreshFlotageParam(place));
  }
}
