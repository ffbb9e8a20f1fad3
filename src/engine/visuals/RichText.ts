import type { Span } from './breakLines';
import { Label } from './Label';
import { parseMarkup } from './parseMarkup';

/**
 * Words with tags in them: `<color=#DE4746>`, `<size=26>`, `<outline color=black width=3>` and `<u>`, each up to its closing
 * tag, one within another.
 */
export class RichText extends Label {
  protected override get spans(): Span[] {
    return parseMarkup(this.text, this.look);
  }
}
