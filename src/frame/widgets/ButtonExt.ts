import { Button } from '#engine/controls/Button';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';

/** The button of nearly every screen: it clicks and gives way under the finger. */
export class ButtonExt extends Button {
  private gives = true;

  /** Whether it becomes smaller while it is pressed. */
  get isBool(): boolean {
    return this.gives;
  }
  set isBool(value: boolean) {
    this.gives = value;
    this.pressedScale = value ? 0.8 : 1;
  }

  override onLoad(): void {
    if (this.gives) this.pressedScale = 0.8;
  }

  override click(): void {
    vell.audio.playEffect(`${Const.Audios}button`);
    super.click();
  }
}
