import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { ItemSlot } from '#blocks/Items';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Mask } from '#engine/visuals/Mask';
import { Sprite } from '#engine/visuals/Sprite';
import { ScrollList } from '#frame/widgets/ScrollList';
import { SelectGemItem } from '#gems/screens/SelectGemItem';
import { UISelectGem } from '#gems/screens/UISelectGem';

const WIDTH = 590;

const Gem = () => (
  <SelectGemItem size={[WIDTH, 116]}>
    <Sprite picture={`${kit}plate`} size={[WIDTH, 116]} />
    <Sprite link="atPresent" picture={`${kit}chosen`} size={[WIDTH, 120]} />
    <ItemSlot link="awardItem" side={88} x={-234} y={4} />
    <Words link="gemName" fontSize={26} align="left" x={-172} y={24} room={270} />
    <Words link="gemAddition" look="gain" fontSize={23} align="left" x={-172} y={-16} room={270} />
    <PushButton link="inlay" look="jade" k="holeItem_1" size={[160, 74]} x={200} y={4} />
    <PushButton link="discharge" look="violet" k="selectGemItem_1" size={[160, 74]} x={200} y={4} />
  </SelectGemItem>
);

export default () => (
  <Popup with={UISelectGem} title="UISelectGem_1" size={[660, 800]} paper closable={false} around="bg">
    <ScrollList link="itemGroup" size={[WIDTH, 660]} y={-16} itemPrefab={Gem} with={Mask}>
      <node link="content" anchor={[0.5, 1]} width={WIDTH} />
    </ScrollList>
    <Words link="empty" look="paper" k="UISelectGem_2" fontSize={27} room={500} />
  </Popup>
);
