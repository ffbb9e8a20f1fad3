import { BattleManager } from '#battle/BattleManager';
import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { tell } from '#frame/screens/notices';
import { openedScreen } from '#frame/screens/openScreen';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { isUnlocked, refuseLocked } from '#hub/unlocks/unlocked';
import { DESTINATIONS, goTo } from '#items/destinations';
import { GoToContent } from '#items/GoToContent';
import type { UISkip } from './UISkip';

/** The popups through which a player may have come here. */
const BEFORE = ['UIAwardPopup', 'UIEquipmentCompound', 'UIVIPPrivilege'] as const;

/** One way to more of an item, with the button that leads there. */
export class SkipItem extends Component.links({ icon: Sprite, skipName: Label, goChallenge: ButtonExt }) {
  private goToContent = new GoToContent();
  private uiSkip!: UISkip;

  UpdateItem(content: GoToContent, popup: UISkip): void {
    this.goToContent = content;
    this.uiSkip = popup;
    this.icon.picture = DESTINATIONS[content.goToType]!.icon;
    this.skipName.text = content.goToName;
  }

  override start(): void {
    this.goChallenge.onClick(() => this.go());
  }

  /** The popup stays open when the way is still closed. */
  private go(): void {
    const destination = DESTINATIONS[this.goToContent.goToType];
    if (BattleManager.instance.level) tell('SkipItem_t_1');
    else if (destination?.feature && !isUnlocked(destination.feature)) {
      refuseLocked(destination.feature);
      return;
    } else if (destination) goTo(destination);
    vell.message.dispatchEvent(GameEvent.Event_DialogueVoiceEnd);
    this.Hide();
  }

  Hide(): void {
    for (const popup of BEFORE) openedScreen(popup)?.Hide();
    this.uiSkip.Hide();
  }
}
