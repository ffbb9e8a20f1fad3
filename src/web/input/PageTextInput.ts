import { fill } from '#engine/fill';
import type { Node } from '#engine/Node';
import { TextInput, type TextRequest } from '#engine/services/TextInput';
import type { Display } from '#web/Display';
import type { Fonts } from '#web/letters/Fonts';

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
    this.place(field, node, fontSize);
    field.addEventListener('input', () => changed(field.value));
    field.addEventListener('keydown', ({ key, isComposing }) => {
      if (!isComposing && (key === 'Enter' || key === 'Escape')) field.blur();
    });
    const end = () => {
      visualViewport?.removeEventListener('resize', raise);
      this.field = null;
      field.remove();
      done();
    };
    const raise = () => keepVisible(field);
    visualViewport?.addEventListener('resize', raise);
    field.addEventListener('blur', end, { once: true });
    document.body.append(field);
    this.field = field;
    field.focus();
  }

  private place(field: HTMLInputElement, node: Node, fontSize: number): void {
    const { anchor, width, height } = node;
    const corner = (x: number, y: number) =>
      this.display.toPage(node.toWorld({ x: (x - anchor.x) * width, y: (y - anchor.y) * height }));
    const start = corner(0, 1);
    const end = corner(1, 0);
    const unit = (end.x - start.x) / width;
    fill(field.style, {
      position: 'fixed',
      left: `${start.x}px`,
      top: `${start.y}px`,
      width: `${end.x - start.x}px`,
      height: `${end.y - start.y}px`,
      boxSizing: 'border-box',
      padding: `0 ${14 * unit}px`,
      border: 'none',
      outline: 'none',
      background: 'none',
      color: '#fff6dc',
      caretColor: '#ffd65a',
      font: this.fonts.css('label', fontSize * unit),
      textAlign: 'center',
      userSelect: 'text',
    });
  }
}

/** The keyboard covers the lower part of the page; the field moves above it. */
function keepVisible(field: HTMLInputElement): void {
  const { height, offsetTop } = visualViewport!;
  const below = field.getBoundingClientRect().bottom - (offsetTop + height);
  if (below > 0) field.style.top = `${Number.parseFloat(field.style.top) - below - 12}px`;
}
