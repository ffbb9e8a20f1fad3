import { Popup } from '#blocks/Boards';
import { ButtonRow, PushButton } from '#blocks/Buttons';
import { ItemSlot } from '#blocks/Items';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { UISubscription } from '#platform/miniGameHosts/screens/UISubscription';

export default () => (
  <Popup with={UISubscription} title="UISubscription_3" plaque={510} size={[640, 600]} paper>
    <Words rich k="UISubscription_1" look="paper" fontSize={27} y={156} room={500} wrap />
    <Words k="UISubscription_2" look="paper" fontSize={30} y={72} room={500} />
    <Layout gap={16} y={-30}>
      {[1, 2, 3].map(() => (
        <ItemSlot link="awardGroup" side={112} />
      ))}
    </Layout>
    <ButtonRow gap={24} height={92} y={-180}>
      <PushButton link="go" look="red" k="UISubscription_4" size={[240, 92]} />
      <PushButton link="get" look="jade" k="UIAddDesktop_4" size={[240, 92]} />
    </ButtonRow>
  </Popup>
);
