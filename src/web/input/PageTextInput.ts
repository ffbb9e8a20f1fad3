import { fill } from '#engine/fill';
import type { Node } from '#engine/Node';
import { TextInput, type TextRequest } from '#engine/services/TextInput';
import type { Display } from '#web/Display';
import type { Fonts } from '#web/letters/Fonts';

/** Pixels between a raised field and the keyboard. */
const GAP = 12;

/** A real text field over the canvas, so that the device's keyboard and its ways of writing Chinese work. */
export class PageTextInput extends TextInput {
  private field: HTMLInputElement | null = null;

  constructor(
    private readonly display: Display,
    private readonly fonts: Fonts,
  ) {
    super();
  }

  /** Must be called while the player's touch is being handled, or phones keep their keyboard away. */
  override edit({ node, text, fontSize, maxLength, changed, done }: TextRequest): void {
    this.field?.blur();
    const field = document.createElement('input');
    field.value = text;
    field.maxLength = maxLength;
    field.autocomplete = 'off';
    fill(field.style, {
      position: 'fixed',
      boxSizing: 'border-box',
      border: 'none',
      outline: 'none',
      color: '#fff6dc',
      caretColor: '#ffd65a',
      textAlign: 'center',
      userSelect: 'text',
    });
    field.addEventListener('input', () => changed(field.value));
    field.addEventListener('keydown', ({ key, isComposing }) => {
      if (!isComposing && (key === 'Enter' || key === 'Escape')) field.blur();
    });
    const end = () => {
      this.field = null;
      field.remove();
      done();
    };
    field.addEventListener('blur', end, { once: true });
    document.body.append(field);
    this.field = field;
    // The keyboard comes and goes, and the phone is turned.
    const follow = () => {
      if (this.field !== field) return;
      this.place(field, node, fontSize);
      requestAnimationFrame(follow);
    };
    follow();
    field.focus();
  }

  /** Over the node, or above the keyboard when that covers it. */
  private place(field: HTMLInputElement, node: Node, fontSize: number): void {
    const { anchor, width, height } = node;
    const corner = (x: number, y: number) =>
      this.display.toPage(node.toWorld({ x: (x - anchor.x) * width, y: (y - anchor.y) * height }));
    const start = corner(0, 1);
    const end = corner(1, 0);
    const unit = (end.x - start.x) / width;
    const view = visualViewport!;
    const raised = Math.max(0, end.y - (view.offsetTop + view.height));
    fill(field.style, {
      left: `${start.x}px`,
      top: `${start.y - (raised && raised + GAP)}px`,
      width: `${end.x - start.x}px`,
      height: `${end.y - start.y}px`,
      padding: `0 ${14 * unit}px`,
      borderRadius: `${12 * unit}px`,
      // The game's own field stays behind.
      background: raised ? '#241a4c' : 'none',
      boxShadow: raised ? `inset 0 0 0 ${2.5 * unit}px #8a72c8` : 'none',
      font: this.fonts.css('label', fontSize * unit),
    });
  }
}
