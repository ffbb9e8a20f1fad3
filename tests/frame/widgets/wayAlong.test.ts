import { expect, it } from 'vitest';
import { wayAlong } from '#frame/widgets/wayAlong';

it.each([
  [0, 0],
  [25, 0.1],
  [50, 0.2],
  [120, 0.48],
  [250, 0.9],
  [400, 1],
])('%d beaten demons fill %d of the bar', (kills, part) => {
  expect(wayAlong([0, 50, 100, 150, 200, 300], kills)).toBeCloseTo(part);
});

it.each([
  [0, 0],
  [10, 0],
  [20, 0.25],
  [30, 0.5],
  [70, 1],
])('a damage of %d fills %d of the bar between the chests', (damage, part) => {
  expect(wayAlong([10, 30, 50], damage)).toBe(part);
});
