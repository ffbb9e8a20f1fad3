import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { ItemSlot } from '#blocks/Items';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { UISidebarPopup } from '#platform/miniGameHosts/screens/UISidebarPopup';

/** The last two are long enough for two lines. */
const STEPS = { UISidebarPopup_2: 242, UISidebarPopup_3: 192, UISidebarPopup_4: 126, UISidebarPopup_5: 46 };

export default () => (
  <Popup with={UISidebarPopup} title="UISidebarPopup_1" size={[640, 740]} paper>
    {Object.entries(STEPS).map(([step, y]) => (
      <Words k={step} look="paper" fontSize={25} align="left" x={-250} y={y} room={500} wrap />
    ))}
    <Layout gap={16} y={-108}>
      <ItemSlot link="awardItems" side={112} />
      <ItemSlot link="awardItems" side={112} />
    </Layout>
    <PushButton link="go" look="red" k="UISidebarPopup_6" size={[300, 96]} y={-254} />
    <PushButton link="get" look="jade" k="UISidebarPopup_7" size={[300, 96]} y={-254} />
  </Popup>
);
