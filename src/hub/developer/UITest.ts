/*
 * Ties each row of the panel to the developer action at the same index. A click hands the typed
 * texts to the action and shows its answer as a toast.
 */
import { Component } from '#engine/Component';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { type DeveloperAction, developerActions } from './developerActions';
import { Refusal } from './Refusal';
import { TestItem } from './TestItem';

/** The developers' panel: gives whatever one would have to earn, and changes the running battle. */
export class UITest extends Component.links({ close: ButtonExt, itemGroup: [TestItem] as const }) {
  override start(): void {
    this.close.onClick(() => this.hide());
    developerActions.forEach((action, i) => {
      this.itemGroup[i].addClickAction((...typed) => this.perform(action, typed));
    });
  }

  private perform({ run, closes }: DeveloperAction, typed: readonly string[]): void {
    try {
      const news = run(...typed);
      if (news) vell.gui.toast(news);
      // Not reached after a refusal, so the panel stays open for another try.
      if (closes) this.hide();
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      // An action may refuse with an empty message; then nothing is shown.
      if (error.message) vell.gui.toast(error.message);
    }
  }

  private hide(): void {
    vell.gui.remove(UIID.UITest);
  }
}
