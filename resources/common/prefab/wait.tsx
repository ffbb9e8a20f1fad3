import { TouchArea } from '../../../src/engine/touch/TouchArea';
import { Sprite } from '../../../src/engine/visuals/Sprite';
import { Turning } from '../../../src/frame/widgets/Turning';

const all = { left: 0, right: 0, top: 0, bottom: 0 };

/** The sign that something is loading; it keeps every touch. */
export default () => (
  <TouchArea name="wait" edges={all}>
    <Sprite picture="Texture/Common/kit/medallion" size={[120, 120]} />
    <Sprite picture="Texture/Common/kit/spark" size={[64, 64]} with={[Turning, { speed: -180 }]} />
  </TouchArea>
);
