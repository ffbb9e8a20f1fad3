type UpTo<N extends number, Seen extends 0[] = []> = Seen['length'] extends N
  ? never
  : [...Seen, 0]['length'] | UpTo<N, [...Seen, 0]>;

/**
 * Columns that stand side by side under one name and a number: `Numbered<'Type_', 8>` is `Type_1` to `Type_8`. To read one
 * by a number known only in play, name any of them: row[`Type_${quality as 1}`].
 */
export type Numbered<Name extends string, Last extends number, Value = number, End extends string = ''> = {
  [Column in `${Name}${UpTo<Last> & number}${End}`]: Value;
};
