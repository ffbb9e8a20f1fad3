import type { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { FloatingText } from './FloatingText';

/** Plain words that rise like a number of the battle. */
export class UIFlutterText extends FloatingText.links({ text: Label }) {
  protected override get words(): Node {
    return this.text.node;
  }

  show(words: string, fontSize = 0, color = '#ffffff', showTime = 1.4): void {
    if (fontSize > 0) this.text.fontSize = fontSize;
    this.text.color = color;
    this.text.text = words;
    this.float(180, showTime, 1);
  }
}
