import { Bar } from '#blocks/Bars';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Flotage } from '#frame/widgets/Flotage';
import { GeniusItem } from '#talents/screens/GeniusItem';
import { GeniusLevelItem } from '#talents/screens/GeniusLevelItem';
import { RoleGeniusItem } from '#talents/screens/RoleGeniusItem';
import { UILineItem } from '#talents/screens/UILineItem';

const art = 'Texture/RoleGenius/';
/** From one floor to the next, and where the talents stand between them. */
const STOREY = 236;
const TALENTS = 96;

const Talent = () => (
  <node size={[168, 150]} with={GeniusItem}>
    <Puppet link="fire" skeleton="spine/Effect/talentFlame" idle="burn" y={18} />
    <Sprite link="select" picture={`${art}chosen`} y={18} />
    <ButtonExt link="btn" size={[118, 118]} y={18}>
      <Sprite link="geniusIcon" size={[112, 112]} />
      <node link="seal">
        <Sprite picture={`${kit}medallion`} size={[110, 112]} tint={0x1a1230} opacity={130} />
        <Sprite picture={`${art}seal`} size={[64, 77]} />
      </node>
    </ButtonExt>
    <Words link="geniusName" fontSize={22} lineHeight={1} anchor={[0.5, 1]} y={-42} room={172} wrap />
    <Sprite link="red" picture={`${kit}red_point`} x={44} y={62} with={Flotage} />
  </node>
);

/** The ladder beside the tower: a rung for each tier, and how far the hero has climbed towards it. */
const Level = (props: NodeProps) => (
  <node {...props} with={GeniusLevelItem}>
    <node link="scheduleBg" y={-STOREY / 2} angle={90}>
      <Bar link="scheduleBar" width={STOREY - 96} height={14} />
    </node>
    <Sprite picture={`${kit}medallion`} size={[84, 86]} />
    <Words link="level" fontSize={32} y={6} />
    <Words k="geniusLevelItem_1" fontSize={18} y={-22} room={80} />
  </node>
);

/** What the talent tower is built of. Storeys stand on their floor. */
export default {
  RoleGeniusBgItem: () => <Sprite picture={`${art}storey`} anchor={[0.5, 0]} />,
  RoleGeniusItem: () => (
    <node with={RoleGeniusItem}>
      <Sprite link="spire" picture={`${art}spire`} anchor={[0.5, 0]} y={STOREY - 12} />
      <Layout link="geniusGroup" gap={0} height={150} y={TALENTS} />
      <Level link="geniusLevelItem" x={-322} y={TALENTS - 6} />
    </node>
  ),
  GeniusItem: Talent,
  GeniusLevelItem: Level,
  lineItem: () => (
    <Sprite picture={`${art}groove`} anchor={[0, 0.5]} size={[60, 20]} with={UILineItem}>
      <Sprite link="light" picture={`${art}light`} anchor={[0.5, 0]} size={[34, 60]} angle={90}>
        <Sprite link="spark" picture={`${kit}glow`} glow size={[56, 56]} tint={0xffd98a} />
      </Sprite>
    </Sprite>
  ),
};
