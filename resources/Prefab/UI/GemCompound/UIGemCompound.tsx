import { Popup, Sheet } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Bag } from '#blocks/Gear';
import { GemSlot } from '#blocks/Gems';
import { kit } from '#blocks/kit';
import { Badge } from '#blocks/Marks';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { RedPointType } from '#frame/types/RedPointType';
import { Turning } from '#frame/widgets/Turning';
import { UIGemCompound } from '#gems/screens/UIGemCompound';

const Material = ({ x }: NodeProps) => (
  <node x={x} y={184}>
    <GemSlot link="materialsGemGroup" side={116} tells />
    <Sprite link="minusGroup" picture={`${kit}minus`} size={[38, 38]} x={48} y={48} />
  </node>
);

export default () => (
  <Popup with={UIGemCompound} title="UIRoleEquip_16" size={[700, 1130]}>
    <Sprite
      picture={`${kit}rays`}
      size={[420, 420]}
      y={392}
      tint={0xc98af6}
      opacity={150}
      with={[Turning, { speed: 8 }]}
    />
    <GemSlot link="finishGem" side={140} tells y={410} />
    <Sprite picture={`${kit}arrow_up`} size={[46, 46]} y={267} />
    <Material x={-200} />
    <Material x={0} />
    <Material x={200} />
    <Layout gap={30} height={84} y={28}>
      <PushButton link="compound" look="jade" k="UIGemCompound_4" size={[250, 84]}>
        <Badge type={RedPointType.GemSynthesis} x={112} y={30} />
      </PushButton>
      <PushButton link="putIn" look="violet" k="UIGemCompound_1" size={[250, 84]} />
      <PushButton link="compound2" k="UIGemCompound_2" size={[250, 84]} hesitates />
    </Layout>
    <Sheet size={[652, 500]} y={-282}>
      <Words k="UIGemCompound_3" look="paper" fontSize={26} y={222} room={600} />
      <Bag link="bag" width={634} height={420} y={-16} row={112} cell={() => <GemSlot link="items" />} />
    </Sheet>
  </Popup>
);
