import type { Numbered } from '#tables/Numbered';

/** Rows 1 to `last` of a design table, each made from its number. */
export function rows<Row>(last: number, row: (key: number) => Row): Record<number, Row> {
  return Object.fromEntries(Array.from({ length: last }, (_, i) => [i + 1, row(i + 1)]));
}

/** The columns `name`1 to `name`last, each made from its number: numbered('Type_', 8, quality => ...). */
export function numbered<Name extends string, Last extends number, Value, End extends string = ''>(
  name: Name,
  last: Last,
  value: (n: number) => Value,
  end = '' as End,
): Numbered<Name, Last, Value, End> {
  const columns = Array.from({ length: last }, (_, i) => [`${name}${i + 1}${end}`, value(i + 1)]);
  return Object.fromEntries(columns) as Numbered<Name, Last, Value, End>;
}
