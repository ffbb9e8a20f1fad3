import { Plate, Popup } from '#blocks/Boards';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { UIRoleProperty } from '#hero/screens/UIRoleProperty';

/** Two stats share a line. */
const COLUMN = 300;

const Stat = ({ k, link }: { k: number; link: string }) => (
  <node size={[COLUMN, 44]}>
    <Words k={`UIRoleProperty_${k}`} look="paper" fontSize={23} align="left" x={-COLUMN / 2 + 8} room={178} />
    <Words link={link} look="paper" fontSize={24} align="right" x={COLUMN / 2 - 8} room={108} />
  </node>
);

/** What every fight is made of. */
const Great = ({ k, link, icon }: { k: number; link: string; icon: number }) => (
  <node size={[200, 104]}>
    <Sprite picture={`Texture/RoleEquip/GrowUp/djcz_icon_${icon}`} size={[72, 72]} x={-60} />
    <Words k={`UIRoleProperty_${k}`} look="paper" fontSize={22} align="left" x={-16} y={18} room={114} />
    <Words link={link} look="paper" fontSize={29} align="left" x={-16} y={-16} room={114} />
  </node>
);

const Part = ({ k, children }: NodeProps & { k: number }) => (
  <Layout direction="column" gap={2} width={2 * COLUMN}>
    <Plate size={[2 * COLUMN, 50]}>
      <Words k={`UIRoleProperty_${k}`} fontSize={24} y={4} room={400} />
    </Plate>
    <Layout direction="wrap" gap={0} justify="start" width={2 * COLUMN}>
      {children}
    </Layout>
  </Layout>
);

export default () => (
  <Popup with={UIRoleProperty} title="UIRoleProperty_1" size={[690, 880]} paper>
    <Layout direction="column" gap={20} width={2 * COLUMN} y={-14}>
      <Part k={2}>
        <Great k={3} link="attack" icon={1} />
        <Great k={4} link="defense" icon={3} />
        <Great k={5} link="hp" icon={2} />
      </Part>
      <Part k={6}>
        <Stat k={7} link="crit" />
        <Stat k={8} link="critDamage" />
        <Stat k={9} link="eva" />
        <Stat k={10} link="block" />
        <Stat k={11} link="blockRate" />
        <Stat k={12} link="chargeEfficiency" />
        <Stat k={13} link="quickness" />
        <Stat k={14} link="firearmsIncrease" />
        <Stat k={15} link="combatIncrease" />
        <Stat k={16} link="propIncrease" />
        <Stat k={17} link="goldncrease" />
        <Stat k={18} link="timberIncrease" />
        <Stat k={19} link="waterIncrease" />
        <Stat k={20} link="fireIncrease" />
        <Stat k={21} link="soilIncrease" />
      </Part>
      <Part k={22}>
        <Stat k={23} link="damageModified" />
        <Stat k={24} link="healingReduction" />
      </Part>
    </Layout>
  </Popup>
);
