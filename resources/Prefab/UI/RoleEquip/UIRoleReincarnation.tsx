import { Debut } from '#blocks/Announce';
import { Plate, Popup, Screen } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { NewLife } from '#hero/screens/NewLife';
import { UIRoleReincarnation } from '#hero/screens/UIRoleReincarnation';

const LEFT = -272;

const Heading = ({ k, y }: NodeProps & { k: string }) => (
  <Plate size={[570, 48]} y={y}>
    <Words k={k} fontSize={24} align="left" x={-262} y={4} room={500} />
  </Plate>
);

const Condition = ({ number, y }: NodeProps & { number: 1 | 2 }) => (
  <node y={y}>
    <Words link={`condition${number}`} look="paper" fontSize={25} align="left" x={LEFT} room={470} />
    <Sprite link={`tick${number}`} picture={`${kit}check`} size={[44, 39]} x={248} />
    <Sprite link={`wrong${number}`} picture={`${kit}close`} size={[44, 44]} x={248} />
  </node>
);

const Gain = ({ old, now, y }: NodeProps & { old: string; now: string }) => (
  <node y={y}>
    <Words link={old} look="paper" fontSize={25} align="left" x={LEFT} room={340} />
    <Sprite picture={`${kit}arrow_right`} size={[34, 34]} x={106} />
    <Words link={now} color="#2a6d20" outline="#fff4d2" fontSize={29} align="left" x={146} room={130} />
  </node>
);

const Tier = ({ name, icon, x }: NodeProps & { icon: string }) => (
  <node x={x}>
    <Sprite picture={`Texture/Common/quality/ty_pzk_${x! > 0 ? 5 : 2}`} size={[126, 126]} y={16} />
    <Sprite link={icon} size={[84, 84]} y={16} />
    <Words link={name} look="paper" fontSize={22} y={-60} room={230} />
  </node>
);

export default () => (
  <Screen with={UIRoleReincarnation}>
    <Popup link="offer" title="UIRoleReincarnation_1" size={[650, 960]} paper closable={false} around="bg">
      <Words link="level" look="paper" fontSize={30} y={362} room={520} />
      <Heading k="UIRoleReincarnation_2" y={306} />
      <Condition number={1} y={252} />
      <Condition number={2} y={204} />
      <Heading k="UIRoleReincarnation_3" y={146} />
      <Gain old="oldHarm" now="newHarm" y={92} />
      <Gain old="oldSubtractHarm" now="newSubtractHarm" y={44} />
      <Heading k="UIRoleReincarnation_4" y={-14} />
      <node y={-120}>
        <Tier name="commonName" icon="commonIcon" x={-150} />
        <Sprite picture={`${kit}arrow_right`} size={[60, 60]} y={16} />
        <Tier name="advanceName" icon="advanceIcon" x={150} />
      </node>
      <Words k="UIRoleReincarnation_5" look="headline" fontSize={38} y={-226} room={520} />
      <Layout gap={8} height={46} y={-280}>
        <Sprite picture="Texture/PropIcon/icon_prop_dj_13" size={[46, 46]} />
        <Words link="useCount" look="paper" rich fontSize={28} />
      </Layout>
      <PushButton link="confirm" k="UIPropProperty_5" size={[270, 96]} y={-362} />
    </Popup>
    <Debut link="newLife" headline="UIRoleReincarnation_n_10" active={false} with={NewLife}>
      <Puppet link="stars" skeleton="spine/Effect/fanfare" y={90} scale={1.2} />
      <Puppet link="levelUpEffect" skeleton="spine/Effect/Battle/levelUpEffect" y={-120} scale={1.9} />
    </Debut>
  </Screen>
);
