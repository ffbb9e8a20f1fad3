/*
 * Describes the light that goes with the weapon animations: strokes that follow a blade, and
 * bursts drawn at one spot. The exported functions pair effect names with an animation name and
 * its strokes or drawing, then hand the table to trails or bursts. They all share one rig, built
 * once when the module loads, while the tables are made on each call.
 */
import { fill, glow, line, place } from '#drawing/paint';
import { bursts } from '#drawing/rig/bursts';
import { type Colours, type Stroke, trails } from '#drawing/rig/trails';
import { partnerRig } from './partnerRig';
import { qian } from './partners/qian';

const moon: Colours = ['#ffffff', '#8ff6ff', '#3f7bff'];
const jade: Colours = ['#f4fff4', '#8ff3c6', '#1f9aa0'];
const gold: Colours = ['#fffbe0', '#ffd65a', '#ff7a2a'];

/** All partners move alike, so one of them leads the light of all their weapons. */
const hero = partnerRig(qian);

type Sweep = (from: number, to: number) => Stroke;
/**
 * The outer reach of 184 lies a little past the sword's tip, drawn 176 from the hand.
 */
const blade: Sweep = (from, to) => ({ from, to, inner: 78, outer: 184, colours: moon });
const spearhead: Sweep = (from, to) => ({ from, to, inner: 110, outer: 234, colours: jade });
const stab: Sweep = (from, to) => ({ from, to, inner: -60, outer: 234, colours: jade, stab: 60 });
const axeHead: Sweep = (from, to) => ({ from, to, inner: 66, outer: 168, colours: gold });
/**
 * Copies the stroke and adds a ring whose third number grows with the reach: 184 + 82 = 266 for
 * the sword, 168 + 82 = 250 for the axe.
 */
const around = (stroke: Stroke): Stroke => ({ ...stroke, ring: [0, -120, stroke.outer + 82, 66] });

export const swordLight = () =>
  trails(hero, {
    attack1: ['attack_sword_1_1', blade(174, 236)],
    attack2: ['attack_sword_1_2', blade(362, 436)],
    attack3: ['attack_sword_2', around(blade(175, 290)), blade(566, 646)],
  });

export const spearLight = () =>
  trails(hero, {
    attack1: ['attack_spear_1_1', stab(160, 217)],
    attack2: ['attack_spear_1_2', spearhead(250, 320)],
    attack3: [
      'attack_spear_2',
      spearhead(200, 300),
      spearhead(350, 450),
      spearhead(500, 600),
      spearhead(650, 740),
      stab(910, 967),
    ],
  });

export const axeLight = () =>
  trails(hero, {
    axe_atk_1_1: ['attack_axe_1_1', axeHead(212, 280)],
    axe_atk_1_2: ['attack_axe_1_2', axeHead(548, 636)],
    axe_atk_3: [
      'attack_axe_2',
      around(axeHead(230, 350)),
      around(axeHead(480, 600)),
      around(axeHead(730, 850)),
      axeHead(1258, 1336),
    ],
  });

/** Rings that leave the mouth of the bell. */
const sound = (size: number) => () => {
  // An arc that bulges to the right, drawn twice: the brown line is 7 wider and leaves an edge of
  // 3.5 on both sides of the pale one.
  const ring = (radius: number, width: number, opacity: number) => {
    const arc = `M${radius * 0.5},${-radius} C${radius * 1.3},${-radius * 0.5} ${radius * 1.3},${radius * 0.5} ${radius * 0.5},${radius}`;
    return line(arc, width + 7, '#c9702c', opacity * 0.6) + line(arc, width, '#fff0a8', opacity);
  };
  const rings = ring(26, 13, 1) + ring(58, 10, 0.85) + ring(92, 7, 0.6);
  return place(30, 10, 0, size, glow(10, 0, 110, '#ffd65a', 0.6) + rings);
};

export const bellSound = () =>
  bursts(hero, {
    bell_yinbo: ['attack_bell_1', sound(1), 'charm'],
    bell_yinbo2: ['attack_bell_2', sound(1.4), 'charm'],
  });

/** The flame in which a paper leaves the hand. */
const flare = (size: number) => () => {
  const tongue = 'M0,16C-20,10 -26,-18 -8,-34 C-6,-20 4,-22 6,-44 C26,-26 26,8 0,16Z';
  const flame =
    fill(tongue, '#e8283a') +
    place(0, 2, 0, 0.7, fill(tongue, '#ff8a2a')) +
    place(0, 4, 0, 0.4, fill(tongue, '#ffe26a'));
  // Six flames 34 from the centre, pointing outwards. Dividing by 57.3 turns degrees into radians
  // for sin and cos, while place gets the degrees: turn 0 lands at 0,-34, turn 60 at about 29,-17.
  const crown = [0, 60, 120, 180, 240, 300].map(turn =>
    place(Math.sin(turn / 57.3) * 34, -Math.cos(turn / 57.3) * 34, turn, 1, flame),
  );
  const spark = line('M0,-24 V24 M-24,0 H24', 9, '#fffbe0') + line('M-14,-14 L14,14 M14,-14 L-14,14', 6, '#ffe26a');
  return place(24, 0, 0, size, glow(0, 0, 96, '#ff8a2a', 0.8) + crown.join('') + spark);
};

export const paperFlare = () =>
  bursts(hero, {
    attack_tailsman_1: ['attack_tailsman_1', flare(0.6), 'weapon', 'hand_r'],
    attack_tailsman_2: ['attack_tailsman_2', flare(1.2), 'weapon'],
  });
