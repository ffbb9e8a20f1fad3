import type { Letters } from './letters/Letters';
import type { PageResources } from './PageResources';
import { Piece } from './sheets/Piece';

/** What painters paint with. */
export class Brushes {
  private readonly pieces = new Map<string, Piece | null>();

  constructor(
    private readonly resources: PageResources,
    readonly letters: Letters,
  ) {}

  /** A picture on its sheet; nothing when there is no such picture. */
  piece(path: string): Piece | null {
    let piece = this.pieces.get(path);
    if (piece === undefined) this.pieces.set(path, (piece = this.find(path)));
    return piece;
  }

  private find(path: string): Piece | null {
    if (path === '') return null;
    const info = this.resources.picture(path);
    if (!info) console.warn(`There is no picture "${path}"`);
    return info && new Piece(info, this.resources.sheet(info.atlas));
  }
}
