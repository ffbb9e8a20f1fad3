import { Sprite } from '../../../src/engine/visuals/Sprite';
import { ToastItem } from '../../../src/frame/screens/ToastItem';
import { Words } from '../../blocks/Words';

/** A short notice: a stroke of ink with a few words on it. */
export default () => (
  <node name="notify" with={ToastItem}>
    <Sprite picture="Texture/Common/kit/headline_ink" size={[720, 124]} />
    <Words link="prompt" fontSize={24} room={620} wrap lineHeight={1.1} />
  </node>
);
