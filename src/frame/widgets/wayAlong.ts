/** How far along a bar somebody is whose marks stand at even distances, the first at its beginning and the last at its end. */
export function wayAlong(marks: readonly number[], reached: number): number {
  const passed = marks.filter(mark => mark <= reached).length;
  if (passed === 0) return 0;
  if (passed === marks.length) return 1;
  const [from, to] = marks.slice(passed - 1);
  return (passed - 1 + (reached - from) / (to - from)) / (marks.length - 1);
}
