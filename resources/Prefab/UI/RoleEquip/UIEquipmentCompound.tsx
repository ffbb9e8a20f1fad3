import { Plate, Popup, Sheet } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Bag, GearSlot } from '#blocks/Gear';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { Flotage } from '#frame/widgets/Flotage';
import { UIEquipmentCompound } from '#gear/screens/UIEquipmentCompound';

const WIDTH = 640;

/** Shows an empty anvil what will lie on it. */
const Ghost = ({ size: [side] = [106, 106], x }: NodeProps) => (
  <node x={x} opacity={120}>
    <Sprite picture="Texture/Common/quality/ty_pzk_0" size={[side * 1.14, side * 1.14]} />
    <Sprite picture="Texture/RoleEquip/EquipmentCompound/wqhc_icon_8" size={[side * 0.66, side * 0.66]} grey />
  </node>
);

const Material = ({ link, children, x }: NodeProps) => (
  <node x={x}>
    <GearSlot link={link} side={106} />
    <Sprite link="wanted" size={[74, 74]} opacity={130} />
    {children}
  </node>
);

export default () => (
  <Popup with={UIEquipmentCompound} size={[710, 1170]}>
    <Sprite picture={`${kit}glow`} glow size={[620, 420]} x={-70} y={380} tint={0xff8a35} opacity={170} />
    <Sprite picture={`${kit}shadow`} size={[360, 50]} x={-110} y={306} />
    <Puppet link="effect" skeleton="spine/Role/People/auntieIron" x={-160} y={310} scale={0.78} />
    <Sprite picture={`${kit}bubble`} size={[330, 130]} x={150} y={478}>
      <Words k="UIEquipmentCompound_1" look="story" fontSize={24} y={10} room={296} wrap />
    </Sprite>

    <Plate size={[664, 320]} y={126}>
      <Words link="materialsNumber" fontSize={25} y={126} room={600} />
      <node y={40}>
        <Ghost x={-246} />
        <Sprite picture={`${kit}plus`} size={[34, 34]} x={-174} />
        <Ghost x={-102} />
        <Ghost x={20} />
        <Sprite picture={`${kit}arrow_right`} size={[56, 56]} x={122} />
        <Ghost x={230} size={[124, 124]} />
      </node>
      <node link="addition" y={40}>
        <GearSlot link="materials" side={106} x={-246} />
        <Material link="materials2" x={-102} />
        <Material link="materials3" x={20}>
          <Words link="stones" rich fontSize={23} y={-40} />
        </Material>
        <GearSlot link="result" side={124} x={230} />
      </node>
      <Layout gap={30} height={84} y={-98}>
        <PushButton link="oneKeyCompound" look="jade" k="UIEquipmentCompound_4" size={[260, 84]}>
          <Sprite link="oneKeyCompoundRed" picture={`${kit}red_point`} x={116} y={32} with={Flotage} />
        </PushButton>
        <PushButton link="compound" k="UIEquipmentCompound_2" size={[260, 84]} />
      </Layout>
    </Plate>

    <Sheet size={[664, 510]} y={-298}>
      <Words k="UIEquipmentCompound_3" look="paper" fontSize={26} y={228} room={600} />
      <Bag link="bag" width={WIDTH} height={430} y={-16} row={112} />
    </Sheet>
  </Popup>
);
