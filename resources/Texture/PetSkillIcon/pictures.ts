import { set, withMark } from '#drawing/emblems';
import { iconPicture } from '#drawing/iconPicture';
import { icon } from '#drawing/icons';
import {
  antlerHorn,
  brokenShield,
  burst,
  cash,
  claws,
  drop,
  feather,
  flame,
  heart,
  leaf,
  plus,
  poisonFlame,
  shield,
  skull,
  snowflake,
  speedLines,
  swirl,
  wave,
} from '#drawing/motifs';
import type { Pictures } from '#drawing/Picture';
import { fill, ink, line, paint } from '#drawing/paint';

/** The skills of the pets: the plain attack, three kinds of help, and the ability of each (two of them share theirs). */
const quill = (x: number, turn: number) =>
  set(
    paint('M0,-46L8,28L0,46L-8,28Z', 'steel', { size: 0.5, moon: false }) + line('M-6,26H6', 4, '#6d7fae'),
    0.95,
    x,
    0,
    turn,
  );

const pill = (of: 'red' | 'green') =>
  set(
    paint('M0,-26a26,26 0 1 0 .1,0Z', of, { size: 0.5, moon: false }) +
      fill('M-12,-12a10,7 -30 0 1 14,-6l2,4a14,10 0 0 0 -14,8Z', '#fff', 0.7),
    1,
  );

const beam = (colour: string, light: string) =>
  line('M-44,40L40,-36', 34, ink) + line('M-44,40L40,-36', 24, colour) + line('M-44,40L40,-36', 10, light);

const seal = () =>
  paint('M-30,-10H30V38H-30Z', 'gold', {
    size: 0.5,
    moon: false,
    inside: line('M-16,4H16M0,4V28M-16,28H16', 5, '#a65a22'),
  }) + paint('M-14,-12C-20,-34 -8,-44 0,-46C8,-44 20,-34 14,-12Z', 'jade', { size: 0.5, moon: false });

const stele = () =>
  paint('M-22,-48H22V26H-22Z', 'rock', {
    size: 0.5,
    moon: false,
    inside: line('M-10,-34V12M0,-34V6M10,-34V12', 4, '#30346e'),
  }) + paint('M-42,20C-30,8 30,8 42,20L46,42H-46Z', 'green', { size: 0.5, moon: false });

const abilities: (() => string)[] = [
  () => quill(-26, -22) + quill(26, 22) + quill(0, 0), // three silver quills
  () => set(leaf(), 0.62, -24, -16, -20) + set(leaf(), 0.5, 22, -28, 20) + set(leaf(), 0.82, 12, 14, 6), // a gust of leaves
  () => withMark(pill('green'), plus()), // a pill over the hero
  () => set(flame(), 0.9, 0, -14) + set(icon('acorn', 'leather'), 0.72, 0, 16), // ember nut
  () => set(icon('turtle-shell', 'wood'), 0.96) + set(shield('gold'), 0.5, 24, 24), // a great scale
  () => set(cash(), 0.56, -26, 18) + set(cash(), 0.56, 26, 18) + set(cash(), 0.7, 0, -18), // three coins
  () => set(speedLines('#b8f08a'), 0.8, -24, 6) + set(leaf('teal'), 0.9, 8, -2, 30), // a willow leaf
  () =>
    set(paint('M0,-42a42,42 0 1 0 .1,0Z', ['#eaffff', '#8fd8ff', '#3f8ad8'], { size: 0.6, moon: false }), 1) +
    set(heart('green'), 0.56), // a bubble
  () => set(speedLines('#ffb03a'), 0.9, -24, 0) + set(flame(), 0.92, 10, 0, 90), // a rolling flame
  () => set(wave(['#e8c08a', '#a8703e', '#5f3628']), 1), // a wave of soil
  () => beam('#9fb8ff', '#ffffff') + set(antlerHorn(), 0.62, -18, 16), // a white beam
  () => set(swirl('#5cd45a'), 1) + set(poisonFlame(), 0.5, 22, 20), // a green gust
  () =>
    set(paint('M-48,18C-48,-4 48,-4 48,18C48,40 -48,40 -48,18Z', 'blue', { size: 0.5, moon: false }), 1) +
    set(drop(), 0.78, 0, -14), // a ring of water
  () => beam('#ff8a2a', '#fff3b0') + set(flame(), 0.56, 30, -24), // a line of fire
  () => withMark(icon('rock', 'leather'), shield('gold')), // a lobbed clod
  () => icon('fangs', 'gold') + set(cash(), 0.5, 0, 2), // a gulp
  () => set(antlerHorn('green'), 0.95) + set(skull(), 0.5, 24, 24), // a thorned horn
  () =>
    set(wave(), 0.84, -4, 10) +
    set(drop(), 0.36, -26, -30) +
    set(drop(), 0.36, 4, -38) +
    set(heart('green'), 0.5, 26, -14), // swallows, then rains
  () => beam('#8c4fd6', '#ffd7a0') + set(brokenShield(), 0.56, 22, 22), // a smoking beam
  () => set(stele(), 1), // the stele slides out
  () => set(claws('steel'), 1.04), // one silver claw mark
  () => set(icon('dragon-head', 'green'), 0.8, -12, -8) + set(poisonFlame(), 0.56, 28, 24, 110), // a green breath
  () => set(icon('tortoise', 'teal'), 0.92, 0, -4) + set(snowflake(), 0.5, 24, 24), // a cold snap
  () => set(flame(), 0.98, 4, -6) + set(feather('orange'), 0.9, -2, 4), // a burning feather
  () => set(burst('paper', 12, 0.72), 1.04) + set(seal(), 0.74, 0, 0), // a stone seal
];

export default {
  icon_pet_skill_attack: () =>
    iconPicture(set(claws('red'), 0.86, -8, -6) + set(icon('paw-print', 'cream'), 0.56, 24, 24)),
  icon_pet_skill_help_1: () => iconPicture(set(burst('red', 9, 0.5), 1) + set(icon('paw-print', 'cream'), 0.5)),
  icon_pet_skill_help_2: () =>
    iconPicture(set(speedLines(), 0.95, -20, 0) + set(icon('paw-print', 'gold'), 0.84, 12, 0)),
  icon_pet_skill_help_3: () => iconPicture(set(heart('green'), 1) + set(icon('paw-print', 'cream'), 0.5, 0, -2)),
  ...Object.fromEntries(abilities.map((draw, i) => [`icon_pet_skill_${i + 1}`, () => iconPicture(draw())])),
} as Pictures;
