import { Bar } from '#blocks/Bars';
import { Plate, Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import type { NodeProps } from '#engine/jsx-runtime';
import { Mask } from '#engine/visuals/Mask';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import { ScrollList } from '#frame/widgets/ScrollList';
import { GrowUpItem } from '#hero/screens/GrowUpItem';
import { PropertyItem } from '#hero/screens/PropertyItem';
import { UIRoleLevelGrowUp } from '#hero/screens/UIRoleLevelGrowUp';

const ROW = [626, 128] as const;

const Property = ({ x }: NodeProps) => (
  <node link="properties" x={x} y={3} with={PropertyItem}>
    <Sprite link="frame" size={[86, 86]} y={14} />
    <Sprite link="icon" size={[54, 54]} y={14} />
    <Sprite link="shade" picture={`${kit}shade`} size={[72, 72]} y={14} opacity={150} />
    <Sprite link="tick" picture={`${kit}check`} size={[34, 30]} x={28} y={-6} />
    <Words link="number" fontSize={20} y={-40} room={98} />
  </node>
);

/** Its sign stands on the line that leads up to the next level. */
const Rung = () => (
  <GrowUpItem size={ROW}>
    <node link="connector" x={-252} y={67}>
      <Plain color="#1a1230" size={[18, 78]} />
      <Plain color="#6a5f9c" size={[10, 78]} />
      <Plain link="connectorFull" color="#ffc23c" size={[10, 78]} />
    </node>
    <Sprite link="bg" size={[500, 126]} x={62} />
    <Sprite link="levelBg" size={[122, 70]} x={-252} />
    <Words link="level" fontSize={24} x={-252} y={3} room={96} />
    <Property x={-130} />
    <Property x={-30} />
    <Property x={70} />
    <PushButton link="promote" look="gold" k="GrowUpItem_1" size={[172, 78]} fontSize={25} x={212} y={3} />
    <Sprite link="accomplish" picture={`${kit}check`} size={[64, 57]} x={212} y={3} />
  </GrowUpItem>
);

const Total = ({ link, x, y }: NodeProps) => (
  <Words link={link} look="paper" fontSize={22} align="left" x={x} y={y} room={290} />
);

export default () => (
  <Popup with={UIRoleLevelGrowUp} title="UIRoleLevelGrowUp_1" size={[700, 1060]} paper around="bg">
    <Bar link="growthBar" look="teal" width={560} height={30} y={414}>
      <Words k="UIRoleEquip_4" fontSize={22} align="left" x={-264} room={380} />
      <Words link="growthLabel" fontSize={24} align="right" x={264} room={120} />
    </Bar>
    <ScrollList link="infiniteScroll" size={[634, 640]} y={66} itemPrefab={Rung} with={Mask}>
      <node link="content" anchor={[0.5, 1]} width={ROW[0]} />
    </ScrollList>
    <node y={-372}>
      <Plate size={[300, 40]} x={-164} y={86} />
      <Words k="UIRoleLevelGrowUp_2" fontSize={21} x={-164} y={89} room={270} />
      <Total link="attac" x={-300} y={46} />
      <Total link="defense" x={-300} y={16} />
      <Total link="hp" x={-300} y={-14} />
      <Plate size={[300, 40]} x={152} y={86} />
      <Words k="UIRoleLevelGrowUp_3" fontSize={21} x={152} y={89} room={270} />
      <Total link="increaseDamage" x={16} y={46} />
      <Total link="reduceHarm" x={16} y={16} />
      <PushButton link="reincarnation" k="UIPropProperty_5" size={[240, 84]} x={0} y={-70} />
    </node>
  </Popup>
);
