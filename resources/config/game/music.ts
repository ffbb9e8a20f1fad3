/*
 * Builds the sound table at load from two lists of names separated by white space. Each name
 * passes through `rowsOf` into `row`, and the pairs are merged into one object keyed by name, so a
 * name listed twice would keep its last row, that of an effect over that of a piece.
 */
import type { SoundColumns } from '#tables/music_info';

const pieces = `
  bbz fight_1 fight_2 fight_3 fight_4 fight_5 fight_6 fmm home loading mj shop zyt
`;
const effects = `
  gain box b1 b1_j b2 b2_j b3 b3_j b4 b4_j b5 b5_j b6 b6_j d1 d2 d3 d3_j d4 d4_j d5 d5_j d6 d6_j d7 d7_j d8 d8_j
  d9 d9_j d10 d11 d12 d12_j j1 j1_j j2 j2_j j3 j3_j j4 j4_j j5 j5_j j6 j6_j j7 j7_j j8 j9 j9_j j10 j10_j j11
  j11_j j12 j12_j j13 j13_j button door open column gxhd new level star skill genius gemstone blacksmith shop1
  egg statue bomb win lose boss Pet_attack_1 Pet_attack_2 Pet_attack_3 Pet_attack_4 Pet_attack_5 Pet_2_2_s
  Pet_2_3_s Pet_2_5_s Pet_3_1_s Pet_3_4_s Pet_3_5_s Pet_4_1_s Pet_4_4_s Pet_5_1_s Pet_6_1_s daoism_1 daoism_2
  daoism_3 daoism_4 daoism_5 daoism_6 daoism_7 daoism_8 daoism_9 daoism_10 daoism_11 daoism_12 daoism_13
  daoism_14 daoism_15 sword_1 sword_2 sword_3 spear_1 spear_2 spear_3 axe_1 axe_2 axe_3 tailsman_1 tailsman_2
  bell_1 bell_2 orb_1 orb_2
`;

/**
 * `home` gets PlayScene 0, while `fight_3`, and each effect by its Type 1, gets 1.
 */
const row = (Filename: string, Type: number): SoundColumns => ({
  Type,
  PlayScene: Filename.startsWith('fight_') || Type === 1 ? 1 : 0,
  Filename,
  Volume: 1,
});
/**
 * Without the trim, the line breaks around a list would yield empty names and with them a row
 * under an empty key.
 */
const rowsOf = (names: string, type: number) =>
  names
    .trim()
    .split(/\s+/)
    .map(name => [name, row(name, type)]);

/** By the names of the sounds. */
export default Object.fromEntries([...rowsOf(pieces, 0), ...rowsOf(effects, 1)]) as Record<string, SoundColumns>;
