/*
 * A touch that ends on the node opens the text input, and what is typed comes back through the
 * `text` setter, which keeps string, label and hint in step.
 */
import { Component } from '#engine/Component';
import { Engine } from '#engine/Engine';
import type { Node } from '#engine/Node';
import { TextInput } from '#engine/services/TextInput';
import { Label } from '#engine/visuals/Label';

/** A line that the player writes himself. */
export class EditBox extends Component.links({ words: Label, hint: Label }) {
  /**
   * Read when editing begins; a text set by code isn't cut to it.
   */
  maxLength = 40;
  private written = '';

  get text(): string {
    return this.written;
  }
  set text(text: string) {
    this.written = text;
    this.words.text = text;
    this.hint.node.active = text === '';
  }

  override attachTo(node: Node): void {
    super.attachTo(node);
    Engine.running.touches.listen(node, touch => touch.phase === 'end' && this.edit());
  }

  private edit(): void {
    const { node, text, words, maxLength } = this;
    // Hidden until `done`; `changed` still writes to it meanwhile, so it comes back with the
    // latest text.
    words.node.active = false;
    TextInput.running.edit({
      node,
      text,
      fontSize: words.fontSize,
      maxLength,
      changed: typed => {
        this.text = typed;
      },
      done: () => {
        words.node.active = true;
      },
    });
  }
}
