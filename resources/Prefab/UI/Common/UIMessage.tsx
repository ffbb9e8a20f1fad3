import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { UIMessage } from '#frame/screens/UIMessage';

export default () => (
  <Popup with={UIMessage} size={[640, 460]} paper>
    <Layout direction="column" gap={26} width={520} y={52}>
      <Words link="title" look="paper" fontSize={36} lineHeight={1} room={520} />
      <Words link="des" look="paper" fontSize={28} room={500} wrap />
    </Layout>
    <PushButton link="cancel" look="violet" k="UIMessage_2" x={-140} y={-142} />
    <PushButton link="confirm" look="red" k="UIMessage_1" x={140} y={-142} />
    <PushButton link="ad" look="gold" k="UIMessage_1" x={140} y={-142} />
  </Popup>
);
