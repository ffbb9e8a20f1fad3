/** Takes an entry out of a list; answers whether it was there. */
export function removeFrom<T>(list: T[], entry: T): boolean {
  const i = list.indexOf(entry);
  if (i >= 0) list.splice(i, 1);
  return i >= 0;
}
