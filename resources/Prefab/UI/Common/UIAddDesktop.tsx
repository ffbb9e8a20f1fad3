import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { ItemSlot } from '#blocks/Items';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { UIAddDesktop } from '#platform/miniGameHosts/screens/UIAddDesktop';

export default () => (
  <Popup with={UIAddDesktop} title="UIAddDesktop_1" size={[640, 660]} paper>
    <Words k="UIAddDesktop_2" look="paper" fontSize={30} align="left" x={-250} y={206} room={500} />
    <Words
      k="UIAddDesktop_3"
      look="paper"
      fontSize={25}
      align="left"
      x={-250}
      y={100}
      room={500}
      wrap
      lineHeight={1.4}
    />
    <Layout gap={16} y={-74}>
      {[1, 2, 3, 4].map(() => (
        <ItemSlot link="awardGroup" side={112} />
      ))}
    </Layout>
    <PushButton link="confirm" look="red" k="UIAddDesktop_1" size={[300, 96]} y={-216} />
    <PushButton link="get" look="jade" k="UIAddDesktop_4" size={[300, 96]} y={-216} />
  </Popup>
);
