import type { Picture, Pictures } from '#drawing/Picture';
import { clearing, fence, MORE_SKY, pit, prison, tomb } from '#drawing/regions/camp';

/** The Secret Realm: the clearing and what stands in it. Each building stands on the lower edge of its picture. */
const building = (width: number, height: number, draw: () => string) => (): Picture => ({
  width,
  height,
  box: [-width / 2, 16 - height, width, height],
  svg: draw(),
});

export default {
  clearing: () => ({
    width: 1000,
    height: 1334 + MORE_SKY,
    box: [0, -MORE_SKY, 1000, 1334 + MORE_SKY],
    svg: clearing(),
    density: 1,
  }),
  tower: building(240, 420, prison),
  abyss: building(320, 190, pit),
  tomb: building(370, 210, tomb),
  unknown: building(300, 210, fence),
} as Pictures;
