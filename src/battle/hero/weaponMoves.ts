import { WeaponType } from '#frame/types/WeaponData';
import type { HeroAnimType } from './HeroAnimType';

/** How the hero attacks with a kind of weapon, and how that sounds. */
export interface WeaponMoves {
  normal: HeroAnimType;
  heavy: HeroAnimType;
  charge: HeroAnimType;
  sound: string;
  heavySound: string;
  /** Seconds from the beginning of the movement to its sound. */
  soundDelay: number;
  heavySoundDelay: number;
  /** Where a normal swing lands, and any other. */
  hitEffect: string;
  heavyHitEffect: string;
  /** Of a shot that hits. */
  hitSound: string;
  bullet: string;
}

const blade = (kind: 'sword' | 'spear' | 'axe', heavySoundDelay: number): WeaponMoves => ({
  normal: `attack_${kind}_1_1`,
  heavy: `attack_${kind}_1_2`,
  charge: `attack_${kind}_2`,
  sound: `${kind}_1`,
  heavySound: `${kind}_2`,
  soundDelay: 0,
  heavySoundDelay,
  hitEffect: `hitEffect_hero_${kind}_1`,
  heavyHitEffect: `hitEffect_hero_${kind}_${kind === 'sword' ? 1 : 2}`,
  hitSound: '',
  bullet: 'bullet',
});

const artifact = (kind: 'tailsman' | 'bell' | 'orb', soundDelay: number, hitSound: string): WeaponMoves => ({
  normal: `attack_${kind}_1`,
  heavy: `attack_${kind}_1`,
  charge: `attack_${kind}_2`,
  sound: `${kind}_1`,
  heavySound: `${kind}_1`,
  soundDelay,
  heavySoundDelay: soundDelay,
  hitEffect: '',
  heavyHitEffect: '',
  hitSound,
  bullet: `bullet_hero_${kind}_1`,
});

/** Of whoever holds nothing. */
const bare: WeaponMoves = {
  ...blade('sword', 0),
  normal: 'attack_axe_1_1',
  heavy: 'attack_axe_1_1',
  charge: 'attack_axe_1_1',
  sound: '',
  heavySound: '',
};

export const weaponMoves: Record<Exclude<WeaponType, WeaponType.Null>, WeaponMoves> = {
  [WeaponType.sword]: blade('sword', 0.4),
  [WeaponType.spear]: blade('spear', 0),
  [WeaponType.axe]: blade('axe', 0.6),
  [WeaponType.tailsman]: artifact('tailsman', 0, 'tailsman_1_jz'),
  [WeaponType.bell]: artifact('bell', 0.4, 'bell_2_jz'),
  [WeaponType.orb]: artifact('orb', 0, 'bell_2_jz'),
};

export const movesWith = (kind: WeaponType): WeaponMoves => (kind === WeaponType.Null ? bare : weaponMoves[kind]);
