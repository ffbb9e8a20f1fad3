/** A value in the course of a sound: it stays, or passes these points in equal steps. */
export type Course = number | readonly number[];

/** The value when a part of the sound, from 0 to 1, is over. */
export const along = (course: Course, part: number): number => between(course, part, (a, b, way) => a + (b - a) * way);

/** The same for pitches: equal steps are equal intervals. */
export const slideAlong = (course: Course, part: number): number =>
  between(course, part, (a, b, way) => a * (b / a) ** way);

function between(course: Course, part: number, mix: (a: number, b: number, way: number) => number): number {
  if (typeof course === 'number') return course;
  const place = Math.min(Math.max(part, 0), 1) * (course.length - 1);
  const step = Math.min(Math.floor(place), course.length - 2);
  return mix(course[step], course[step + 1], place - step);
}
