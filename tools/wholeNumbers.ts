/** The values of options that have to be whole numbers. */
export function wholeNumbers<Name extends string>(values: Record<Name, string>): Record<Name, number> {
  const numbers = {} as Record<Name, number>;
  for (const name in values) {
    if (!/^\d+$/.test(values[name])) throw new Error(`--${name} wants a whole number, not "${values[name]}"`);
    numbers[name] = Number(values[name]);
  }
  return numbers;
}
