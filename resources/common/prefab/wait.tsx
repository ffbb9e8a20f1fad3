import { TouchArea } from '../../../src/engine/touch/TouchArea';
import { Sprite } from '../../../src/engine/visuals/Sprite';
import { Turning } from '../../../src/frame/widgets/Turning';
import { everywhere } from '../../blocks/everywhere';

/** The sign that something is loading; it keeps every touch. */
export default () => (
  <TouchArea name="wait" edges={everywhere}>
    <Sprite picture="Texture/Common/kit/medallion" size={[120, 120]} />
    <Sprite picture="Texture/Common/kit/spark" size={[64, 64]} with={[Turning, { speed: -180 }]} />
  </TouchArea>
);
