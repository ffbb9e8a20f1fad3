import { UIMessage } from '../../../../src/frame/ui/UIMessage';
import { Popup } from '../../../blocks/Boards';
import { PushButton } from '../../../blocks/Buttons';
import { Words } from '../../../blocks/Words';

export default () => (
  <Popup with={UIMessage} size={[620, 420]} paper>
    <Words link="title" look="paper" fontSize={36} y={132} room={500} />
    <Words link="des" look="paper" fontSize={28} y={24} room={500} wrap />
    <PushButton link="cancel" look="violet" k="UIMessage_2" x={-140} y={-128} />
    <PushButton link="confirm" look="red" k="UIMessage_1" x={140} y={-128} />
    <PushButton link="ad" look="gold" k="UIMessage_1" x={140} y={-128} />
  </Popup>
);
