import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Words } from '#blocks/Words';
import { Alert } from '#frame/spare/Alert';

export default () => (
  <Popup with={Alert} size={[640, 400]} paper>
    <Words link="text" look="paper" fontSize={30} y={50} room={500} wrap />
    <PushButton link="confirm" look="red" k="UIMessage_1" y={-112} />
  </Popup>
);
