import { Toggle } from '#engine/controls/Toggle';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';

/** The switch of tab bars and settings: it clicks, and tells its number when it is chosen. */
export class ToggleExt extends Toggle {
  private index = 0;
  private action: ((index: number) => void) | null = null;
  private changed: ((on: boolean) => void) | null = null;
  private clickAction: ((index: number) => void) | null = null;

  /** `action` is called with the index whenever the toggle is switched on, by whomever. */
  initIndex(index: number, action?: (index: number) => void): void {
    this.index = index;
    if (action) this.addListenerIndex(action);
  }

  addListenerIndex(action: (index: number) => void): void {
    this.action = action;
  }

  /** Takes back an `addListenerIndex`; whoever hears every change goes on doing so. */
  removeListener(action: (index: number) => void): void {
    if (this.action === action) this.action = null;
  }

  /** Hears every change. */
  addListener(changed: (on: boolean) => void): void {
    this.changed = changed;
  }

  /** Hears every press, also one that changes nothing. */
  addClickAction(action: (index: number) => void): void {
    this.clickAction = action;
  }

  removeClickAction(action: (index: number) => void): void {
    if (this.clickAction === action) this.clickAction = null;
  }

  /** Switches from code, only while the player could, too. */
  setOn(on: boolean): void {
    if (this.interactable) this.checked = on;
  }

  override attachTo(node: ToggleExt['node']): void {
    super.attachTo(node);
    this.onChange(on => {
      if (on) this.action?.(this.index);
      this.changed?.(on);
    });
  }

  playAudio(): void {
    vell.audio.playEffect(`${Const.Audios}button`);
  }

  override click(): void {
    this.playAudio();
    super.click();
    this.clickAction?.(this.index);
  }
}
