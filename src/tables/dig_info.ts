import { Table } from './Table';

/** A layer of the sealed demon tomb: what is buried there and how hard it sits. The nine layers repeat. */
export interface TombLayerColumns {
  /** Cells with gold, diamonds, magic stones and bombs. */
  Article_1: number;
  Article_2: number;
  Article_3: number;
  Article_4: number;
  /** Amount in such a cell. */
  Article_1_n: number;
  Article_2_n: number;
  Article_3_n: number;
  /** Strokes of the spade to open such a cell. */
  Article_1_w: number;
  Article_2_w: number;
  Article_3_w: number;
  Article_4_w: number;
  /** Strokes for a cell of the statue. */
  Treasure_w: number;
  /** The statue of the layer: one of these is 1. They cover 1 x 1, 2 x 2 and 2 x 3 cells. */
  Treasure_1: number;
  Treasure_4: number;
  Treasure_6: number;
}

export class dig_info extends Table<TombLayerColumns>('dig') {}
