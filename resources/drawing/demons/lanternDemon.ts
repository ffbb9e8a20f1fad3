/*
 * Draws a one-eyed paper lantern with wings, tassel and a tongue in two links, and ties it to the
 * floater plan, whose controls and solver it uses unchanged. Body and glow both hang from bone,
 * 132 above the root, so they travel together while a turn of the body alone leaves the light
 * where it is. Wings, cord and tassel are painted before the body, which hides their roots. Cord,
 * tassel, tongue and tip are also swung by springs, each with its own limit.
 */
import { ink, line, type Material, materials, oval, paint, place } from '#drawing/paint';
import { type Floater, floaterControls, solveFloater } from '#drawing/rig/plans/floater';
import { part, type Rig } from '#drawing/rig/Rig';
import { aura } from './marks';
import { motions } from './motions/lanternDemon';

/**
 * Used for the paper body and again for the closed eyelid, so the lid always matches the lantern.
 */
const skin: Material = ['#ffb04a', '#ee4a30', '#9a1d3c'];
const white: Material = ['#fffdf0', '#ffeeb0', '#e0a060'];
/**
 * Two pairs of curves mirrored about x 0. They run from y -90 to 82, far enough to pass under the
 * gold bands that are painted over the body afterwards.
 */
const ribs =
  'M-44,-90C-70,-40 -70,36 -44,82M-18,-90C-30,-40 -30,36 -18,82M44,-90C70,-40 70,36 44,82M18,-90C30,-40 30,36 18,82';
/**
 * The whole eye outline, 90 wide. Open and shut both fill this one shape, white or skin, so a
 * blink does not change the size of the eye.
 */
const lid = 'M-45,0C-31,-28 33,-28 45,2C33,30 -31,30 -45,0Z';

/**
 * Drawn for the left side, spreading from its root at 0,0 out to x -116. The right wing is this
 * same drawing mirrored by a scale of -1 in x, so any edit appears on both. The roots sit 68 from
 * the middle, while the body is about 87 wide to each side at its broadest, which leaves them
 * covered.
 */
const wing = () =>
  paint(
    'M0,0C-22,-50 -70,-74 -116,-68C-102,-52 -100,-42 -102,-28C-88,-30 -80,-24 -76,-8C-62,-14 -50,-6 -46,10C-30,2 -14,6 0,14Z',
    'purple',
    {
      inside: line(
        'M0,4C-30,-24 -64,-48 -108,-62M0,4C-30,-8 -60,-20 -98,-26M0,6C-24,2 -50,0 -72,-6',
        3.5,
        materials.purple[2],
      ),
    },
  );

/** A festival lantern that went out once too often: one eye, and its own light for a mouth. */
export const lanternDemon: Rig<Floater> = {
  scale: 0.62,
  faces: 'left',
  bones: {
    root: [null, 0, 0],
    bone: ['root', 0, -132],
    glow: ['bone', 0, 0],
    body: ['bone', 0, 0],
    wing_l: ['body', -68, -18],
    wing_r: ['body', 68, -18],
    cord: ['body', 0, -94],
    eye: ['body', 11, -29],
    pupil: ['eye', 7, -1],
    mouth: ['body', 4, 14],
    tongue: ['body', 14, 50],
    tip: ['tongue', 0, 30],
    tassel: ['body', -20, 82],
  },
  parts: {
    glow: aura('glow', 0, 0, 190, '#ff7a2a', 0.6),
    wing_r: part('wing_r', () => place(0, 0, 0, [-1, 1], wing())),
    wing_l: part('wing_l', wing),
    cord: part('cord', () => line('M0,0C-6,-24 12,-34 4,-54', 9) + line('M0,0C-6,-24 12,-34 4,-54', 4.5, '#f0b940')),
    tassel: part(
      'tassel',
      () =>
        line('M-4,4v24M6,6v26', 4, '#f0b940') +
        paint('M-12,22h20l4,40h-28Z', 'red', {
          outline: 4,
          size: 0.5,
          inside: line('M-6,34l-2,26M4,34l2,26', 2.5, '#8d1c37'),
        }),
    ),
    body: part(
      'body',
      () =>
        paint('M-62,-74C-30,-92 30,-92 62,-74C96,-44 96,34 62,64C30,82 -30,82 -62,64C-96,34 -96,-44 -62,-74Z', skin, {
          outline: 6,
          shade: [14, -12],
          inside: oval(10, 10, 66, 60, '#ffd95a', 0.42) + line(ribs, 4, '#8d1c37', 0.55),
        }) +
        paint('M-44,-92C-20,-104 20,-104 44,-92L48,-70C20,-82 -20,-82 -48,-70Z', 'gold') +
        paint('M-46,66C-20,78 20,78 46,66L40,86C18,96 -18,96 -40,86Z', 'gold'),
    ),
    eye: {
      bone: 'eye',
      show: 'open',
      pictures: {
        // The pupil is not part of this picture. It has its own bone under eye and is painted
        // after it, so it can move across the white.
        open: () => paint(lid, white, { shade: [0, 7], moon: false }),
        // The lower edge is the same as in lid, but the upper one is pressed down: at its middle
        // it lies near y -11 instead of -21.
        angry: () => paint('M-45,-2C-20,-6 20,-22 45,-4C33,30 -31,30 -45,-2Z', white, { shade: [0, 7], moon: false }),
        // The stroke near the bottom marks where the lid meets, since the fill alone would blend
        // into the body.
        shut: () => paint(lid, skin, { moon: false }) + line('M-42,6C-24,20 24,20 42,8', 6),
      },
    },
    pupil: part('pupil', () => oval(0, 0, 14, 18, ink) + oval(0, 4, 8, 11, '#d93a33') + oval(6, -8, 5, 5, '#fff')),
    brow: part('eye', () => line('M-51,-13C-31,-35 19,-41 51,-17', 8)),
    mouth: part('mouth', () =>
      paint(
        'M-58,0L-40,8L-26,0L-10,10L8,0L24,10L40,0L58,4C54,42 26,52 0,52C-28,52 -52,36 -58,0Z',
        ['#fff3a0', '#ffb52e', '#e2561f'],
        { outline: 5.5, moon: false, shade: false, rimOpacity: 0.5 },
      ),
    ),
    tongue: part('tongue', () =>
      paint('M-19,-4C-12,-15 12,-15 19,-4C22,12 21,26 17,36C8,42 -8,42 -17,36C-21,26 -22,12 -19,-4Z', 'red', {
        joined: true,
        shade: false,
        inside: line('M0,2V34', 3.5, '#8d1c37'),
      }),
    ),
    tip: part('tip', () =>
      paint('M-18,-4C-14,-14 14,-14 18,-4C20,16 14,30 0,36C-14,30 -20,16 -18,-4Z', ['#d93a33', '#d93a33', '#8d1c37'], {
        joined: true,
        inside: line('M0,-6V20', 3.5, '#8d1c37'),
      }),
    ),
  },
  order: 'glow wing_r wing_l cord tassel body eye pupil brow mouth ~tongue ~tip tip tongue',
  controls: floaterControls,
  solve: solveFloater,
  springs: {
    cord: { hz: 3, damp: 0.2, tip: [4, -50], limit: [-60, 60], air: 2 },
    tassel: { hz: 2, damp: 0.2, tip: [0, 60], hang: 0.9, limit: [-80, 80], air: 3 },
    tongue: { hz: 3, damp: 0.3, tip: [0, 34], hang: 0.7, limit: [-60, 60], air: 3 },
    tip: { hz: 3, damp: 0.25, tip: [0, 30], hang: 0.4, limit: [-60, 60], air: 3 },
  },
  motions,
};
