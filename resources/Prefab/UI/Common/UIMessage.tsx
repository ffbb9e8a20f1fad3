import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Words } from '#blocks/Words';
import { UIMessage } from '#frame/ui/UIMessage';

export default () => (
  <Popup with={UIMessage} size={[640, 460]} paper>
    <Words link="title" look="paper" fontSize={38} y={122} room={500} />
    <Words link="des" look="paper" fontSize={28} y={26} room={500} wrap />
    <PushButton link="cancel" look="violet" k="UIMessage_2" x={-140} y={-142} />
    <PushButton link="confirm" look="red" k="UIMessage_1" x={140} y={-142} />
    <PushButton link="ad" look="gold" k="UIMessage_1" x={140} y={-142} />
  </Popup>
);
