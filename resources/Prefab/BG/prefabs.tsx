import { Landscape } from '#blocks/Landscape';

/** What the hub shows of the six regions. */
export default {
  MainBg_1: () => <Landscape scenery="map1_1" />,
  MainBg_2: () => <Landscape scenery="map2_1" />,
  MainBg_3: () => <Landscape scenery="map3_1" />,
  MainBg_4: () => <Landscape scenery="map4_1" />,
  MainBg_5: () => <Landscape scenery="map5_1" />,
  MainBg_6: () => <Landscape scenery="map6_1" />,
};
