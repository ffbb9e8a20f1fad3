import type { Node } from '#engine/Node';
import { perGame } from '#engine/perGame';

export interface TextRequest {
  /** Where the field stands. */
  node: Node;
  text: string;
  fontSize: number;
  maxLength: number;
  changed(text: string): void;
  done(): void;
}

/** Lets the player type. The page puts a real text field over the node; without a page nobody types. */
export class TextInput {
  static get running(): TextInput {
    return perGame(TextInput, () => new TextInput());
  }

  edit(request: TextRequest): void {
    request.done();
  }
}
