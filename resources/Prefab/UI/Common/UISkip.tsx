import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { ItemSlot } from '#blocks/Items';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { Sprite } from '#engine/visuals/Sprite';
import { SkipItem } from '#items/screens/SkipItem';
import { UISkip } from '#items/screens/UISkip';

const Way = () => (
  <SkipItem link="skipGroup" size={[540, 90]}>
    <Sprite picture={`${kit}plate`} size={[540, 90]} />
    <Sprite link="icon" size={[74, 74]} x={-218} y={3} />
    <Words link="skipName" fontSize={27} align="left" x={-170} y={3} room={246} />
    <PushButton link="goChallenge" look="jade" k="UIAdvanceNotice_2" size={[160, 74]} x={174} />
  </SkipItem>
);

export default () => (
  <Popup with={UISkip} title="UISkip_1" size={[640, 700]} paper closable={false} around="bg">
    <ItemSlot link="awardItem" side={132} x={-196} y={202} />
    <Words link="gemName" look="paper" fontSize={32} align="left" x={-112} y={234} room={380} />
    <Words link="useCount" look="paper" fontSize={25} align="left" x={-112} y={188} room={380} />
    <Words link="gemDes" look="story" fontSize={25} align="left" anchor={[0, 1]} x={-266} y={116} room={532} wrap />
    <Layout link="skipGroupNode" direction="column" gap={8} width={560} y={-138}>
      <Way />
      <Way />
      <Way />
    </Layout>
    <Words link="empty" look="paper" k="UISkip_2" fontSize={26} y={-120} room={520} />
  </Popup>
);
