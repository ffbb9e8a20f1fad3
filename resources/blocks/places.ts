import { type Stir, weathers } from './airs';

/** How a place differs from the gate of its region. What stands in its middle is drawn in `resources/drawing/places/`. */
export interface Look {
  /** The colours of the night: zenith, high, low, haze, horizon. */
  night: readonly string[];
  /** Where the moon stands on a screen of 750 x 1334, and its size. */
  moon: readonly [x: number, y: number, size: number];
  /** What this night leaves of the colours of the ground and of the distance. */
  light: number;
  weather: readonly Stir[];
  /** What else hangs in the sky, in place of stars and clouds. */
  sky?: 'ribs' | 'surface';
}

const look = (night: string, moon: Look['moon'], light: number, ...weather: Stir[]): Look => ({
  night: night.split(' '),
  moon,
  light,
  weather,
});

const { drizzle, rain, snow, ash, dust, embers, wisps, leaves, petals, paper, bubbles, mist, heads, skyLanterns } =
  weathers;

/** The places of the campaign by their keys in `gk_level_map`; the gates of the regions look like their regions. */
export const places: Record<number, Look> = {
  // Cinnabar Ridge
  211: look('#080a2c #141d5c #2c4494 #6a7cc8 #b8b0e0', [590, 300, 0.8], 0xc8d0ff, leaves), // Broken Line Steps
  212: look('#0a1830 #1c3a58 #3f6a84 #7fa4a8 #c4c4b8', [600, 420, 1.15], 0xb8d8e0, drizzle), // Mute Bell Pavilion
  411: look('#06101f #0e2a48 #1c5274 #3f8a9c #8fc4c0', [160, 290, 0.6], 0x9cc8e8, heads), // Flying Head Academy
  412: look('#10103c #2c2c7c #5a58b8 #a08cd8 #f0c4d8', [460, 480, 1.5], 0xf0e8ff, mist), // Cliff Walkway
  413: look('#14061c #34102c #6a1c38 #a83c48 #e0785c', [170, 270, 0.7], 0xe09aa8, embers), // Old Cinnabar Mine

  // Bamboo Lantern Village
  221: look('#06181f #0d3a44 #1f6468 #5a9c8c #b8d0a0', [560, 290, 0.85], 0xa8e0d0), // Crooked Well
  222: look('#0b0e36 #1d2668 #3d4aa0 #7b6cc0 #c98fc0', [290, 260, 1], 0xffffff, leaves), // Withered Bamboo Temple
  421: look('#140c2c #2c2250 #4a4a74 #7c9878 #c4d890', [180, 330, 0.9], 0xc8e0b8), // No-Cure Pharmacy
  422: look('#04061c #0a1038 #141f5c #2a3a84 #5a68b0', [600, 240, 0.55], 0x8890d0), // Watchman's Lane
  423: look('#1c0828 #431448 #7a2c62 #b85c78 #f0a888', [560, 350, 1.1], 0xf0b8c8, petals), // Empty Opera Stage

  // Locust Mound
  231: look('#0c1420 #223448 #48607c #8098ac #c0d0d4', [180, 300, 0.8], 0xc8d8e0, drizzle), // Morgue Back Door
  232: look('#06141a #10303a #245a58 #5c9480 #a8d0a8', [570, 330, 1], 0xa8d8c8, wisps), // Hundred Coffin Slope
  431: look('#0c0824 #211a50 #3c3280 #6a58a8 #a890c8', [230, 330, 1.4], 0xb0a0e0, leaves), // Old Locust Hollow
  432: look('#1a1028 #3c2448 #74486a #b8807c #f0c090', [590, 290, 0.7], 0xe8c0b8, paper), // Paper Doll Workshop
  433: look('#1a2450 #36488c #6a7fc0 #a8b8e0 #e0e8f8', [420, 300, 0.9], 0xe0ecff, snow), // Nameless Steles

  // Sunken Moon Ferry
  241: look('#06182c #0e3a5a #1f6c8a #64aab0 #e0d8b0', [560, 470, 1.2], 0xd0e8f0, mist), // Half a Bridge
  242: look('#140a24 #2e1a44 #543060 #8a5478 #c08890', [560, 270, 0.75], 0xc8a8c0, rain), // Wedding Boat Wreck
  441: look('#140c38 #34206c #6c3c98 #b868a8 #f8b0b0', [200, 310, 0.8], 0xd8b8e8, skyLanterns), // Lotus Lamp Bay
  442: { ...look('#0a4858 #0e6a74 #148288 #1a8a8c #136a78', [430, 290, 1.2], 0x80d8d0, bubbles), sky: 'surface' }, // Drowned Shrine
  443: look('#04050f #0a0f28 #141f48 #2c3c6c #5c6c94', [600, 230, 0.4], 0x98a8d0, mist), // Sunken Moon Pool

  // Ember Kiln Valley
  251: look('#0c0c2c #222458 #444a8c #7c82bc #b8bce0', [570, 300, 0.9], 0x98a8f0, snow), // Cold Kiln Street
  252: look('#10102e #2a2a62 #50509a #8c84c0 #e0b8c8', [520, 440, 1.3], 0xb8b0f0, mist), // Broken China Shore
  451: look('#1c0610 #4a0e1c #8a2428 #d0583a #f8a858', [540, 310, 0.9], 0xffc8b0, embers), // Ox Drill Yard
  452: look('#0c0610 #2a1018 #5c2420 #a8502a #ffa040', [180, 250, 0.6], 0xffb890, embers), // Molten Canal
  453: look('#08060c #1a1018 #3a1a24 #6a2c2c #a84c34', [590, 280, 1.1], 0xc89090, ash, embers), // Great Dragon Kiln

  // Undawn City
  261: { ...look('#140a24 #3a1840 #703058 #b85a58 #f8a868', [180, 290, 0.7], 0xffc8b8, dust), sky: 'ribs' }, // Midnight Market
  262: { ...look('#0a0a14 #22203a #443e62 #78708c #b0a8b0', [580, 330, 1], 0xa8a0c0, dust), sky: 'ribs' }, // Shadow Pawnshop
  461: look('#0a0a30 #24206c #5434a0 #a050b0 #f088a8', [520, 240, 0.8], 0xd0c0ff, petals), // Umbrella Alley
  462: look('#180c2c #3c2858 #745888 #b090b0 #e8d0d8', [375, 400, 1.3], 0xe0d0e8, ash), // Rib Gallery
  463: { ...look('#0c0210 #300818 #6a1024 #b02c30 #f06a40', [150, 270, 0.6], 0xe8a0a0, embers), sky: 'ribs' }, // Palace of No Dawn
};
