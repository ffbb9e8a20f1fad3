import { fill } from '#engine/fill';
import { Label } from '#engine/visuals/Label';
import { GameComponent } from '#frame/GameComponent';
import { GameEvent } from '#frame/types/GameEvent';

/** All of its size, but for a rounding. */
const ALL = 0.99;

/** Size means importance: captions side by side are all written as large as the longest of them can be. */
export class EvenCaptions extends GameComponent {
  private captions: Label[] = [];
  private fontSize = 0;
  private foldsBelow = 0;
  private isEven = false;

  override onLoad(): void {
    const labels = this.node.getComponentsInChildren(Label);
    if (labels.length === 0) return;
    ({ fontSize: this.fontSize, foldsBelow: this.foldsBelow } = labels[0]);
    this.captions = labels.filter(({ fontSize }) => fontSize === this.fontSize);
    this.on(GameEvent.Event_TextChange, () => {
      this.isEven = false;
    });
  }

  override onEnable(): void {
    this.isEven = false;
  }

  /** By now all captions speak the player's language. */
  override lateUpdate(): void {
    if (this.isEven) return;
    this.isEven = true;
    this.write(this.fontSize, this.foldsBelow);
    // Whatever needed two lines for its size still takes them, and nothing shrinks any more.
    this.write(Math.min(...this.captions.map(({ lines }) => lines[0].fontSize)), ALL);
  }

  private write(fontSize: number, foldsBelow: number): void {
    for (const caption of this.captions) fill(caption, { fontSize, foldsBelow });
  }
}
