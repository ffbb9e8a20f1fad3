import type { Demon } from './Demons';

/** What each demon's body is like in a fight; whoever has no figure of its own yet borrows one. */
export const demons: Record<string, Demon> = {
  // Paper Footman, Talisman Ghost, Courier Corpse, Hairball
  d1: { figure: 'd2', body: [80, 160] },
  d2: { figure: 'd2', body: [80, 170] },
  d3: { figure: 'd2', body: [80, 170] },
  d4: { figure: 'd2', body: [90, 110] },
  // Steelyard Scorpion, Embroidery Spider, Nuo Mask Doll, Gossip Ghost
  d5: { figure: 'd2', body: [110, 110] },
  d6: { figure: 'd2', body: [110, 120] },
  d7: { figure: 'd2', body: [80, 140] },
  d8: { figure: 'd2', body: [80, 170] },
  // Wok Carrier, Vinegar Jar, Runaway Kite, Lantern Demon
  d9: { figure: 'd2', body: [100, 130] },
  d10: { figure: 'd2', body: [90, 140] },
  d11: { figure: 'd12', body: [100, 110], flies: true },
  d12: { figure: 'd12', body: [100, 130], flies: true },

  // Birdcage Ghost, Angry Stump, Worst Fortune, Five-Poison Doctor, Millstone Giant
  j1: { figure: 'd2', body: [120, 230] },
  j2: { figure: 'd2', body: [130, 220] },
  j3: { figure: 'd2', body: [110, 220] },
  j4: { figure: 'd2', body: [110, 230] },
  j5: { figure: 'd2', body: [150, 230] },
  // Door Soldier, Soul Caller, Soul Hound, Tall-Hat Bailiff
  j6: { figure: 'd2', body: [130, 230] },
  j7: { figure: 'd2', body: [90, 240] },
  j8: { figure: 'd2', body: [130, 130] },
  j9: { figure: 'd2', body: [90, 250] },
  // Fortune Bat, Thunder Apprentice, Ink Wolf, Miser Ghost
  j10: { figure: 'd12', body: [120, 130], flies: true },
  j11: { figure: 'd12', body: [120, 170], flies: true },
  j12: { figure: 'd2', body: [150, 140] },
  j13: { figure: 'd2', body: [120, 150] },

  // Sedan Bride, Stiff Abbot, Umbrella Witch, Ox-Demon General, The Headmaster, Granny No-Cure
  b1: { figure: 'b4', body: [180, 330], flies: true },
  b2: { figure: 'b4', body: [160, 340] },
  b3: { figure: 'b4', body: [160, 340] },
  b4: { figure: 'b4', body: [190, 340] },
  b5: { figure: 'b4', body: [160, 330], flies: true },
  b6: { figure: 'b4', body: [170, 330] },
};
