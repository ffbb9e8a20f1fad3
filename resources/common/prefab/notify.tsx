import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { ToastItem } from '#frame/screens/ToastItem';

/** A short notice: a stroke of ink with a few words on it. */
export default () => (
  <node name="notify" with={ToastItem}>
    <Sprite link="ink" picture={`${kit}headline_ink`} />
    <Words link="prompt" fontSize={24} room={580} lineHeight={1.1} />
  </node>
);
