import { everywhere } from '#blocks/everywhere';
import { TouchArea } from '#engine/touch/TouchArea';
import { Sprite } from '#engine/visuals/Sprite';
import { Turning } from '#frame/widgets/Turning';

/** The sign that something is loading; it keeps every touch. */
export default () => (
  <TouchArea name="wait" edges={everywhere}>
    <Sprite picture="Texture/Load/medallion" size={[120, 120]} />
    <Sprite picture="Texture/Load/spark" size={[64, 64]} with={[Turning, { speed: -180 }]} />
  </TouchArea>
);
