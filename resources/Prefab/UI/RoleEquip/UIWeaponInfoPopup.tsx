import { ButtonRow, PushButton } from '#blocks/Buttons';
import { GearSlot } from '#blocks/Gear';
import { BreakDown, CardTitle, Comparison, GearCard, LINE } from '#blocks/GearCards';
import { kit } from '#blocks/kit';
import { ScrollColumn } from '#blocks/Lists';
import { Notes } from '#blocks/Notes';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { UIWeaponInfoPopup } from '#gear/screens/UIWeaponInfoPopup';
import { WeaponInfoItem } from '#gear/screens/WeaponInfoItem';

const Fact = ({ k, link, y }: NodeProps & { k: string }) => (
  <node x={-36} y={y}>
    <Words k={k} look="paper" fontSize={19} align="left" y={13} room={180} />
    <Words link={link} look="paper" fontSize={25} align="left" y={-13} room={180} />
  </node>
);

const Card = ({ link }: NodeProps) => (
  <GearCard link={link} kind={WeaponInfoItem} worn={70}>
    <node edges={{ top: 58, centerX: 0 }}>
      <Sprite link="titleBg" size={[330, 58]} picture="Texture/RoleEquip/EquipContrast/zbdb_bg_1" />
      <Words link="title" fontSize={25} room={300} />
      <Words link="qualityName" look="paper" fontSize={21} y={-46} room={300} />
      <GearSlot link="equipItem" side={104} x={-96} y={-120} />
      <Fact k="EquipInfoItem_1" link="grade" y={-91} />
      <Fact k="WeaponInfoItem_6" link="multiplyingPower" y={-147} />
      <Words link="weaponDes" look="story" fontSize={20} y={-204} room={300} lineHeight={1.1} wrap />
    </node>
    <ScrollColumn link="scrollView" size={[310, 0]} gap={4} edges={{ top: 295, bottom: 155, centerX: 0 }}>
      <CardTitle k="WeaponInfoItem_1" />
      <Layout link="itemGroup" direction="column" gap={2} width={LINE} />
      <CardTitle link="starParts" k="WeaponInfoItem_2" />
      <node link="starParts" size={[LINE, 62]}>
        <Sprite picture={`${kit}star_on`} size={[46, 46]} x={-122} />
        <Words link="starNumber" fontSize={20} x={-122} y={-2} />
        <Words k="WeaponInfoItem_5" look="paper" fontSize={21} align="left" x={-92} y={12} room={150} />
        <Words link="addition" look="paper" fontSize={24} align="right" x={140} y={12} room={100} />
        <Words k="WeaponInfoItem_3" look="paper" fontSize={18} align="left" x={-92} y={-14} room={230} />
      </node>
      <CardTitle link="starParts" k="WeaponInfoItem_4" />
      <Layout link="staraWakeningGroup" direction="column" gap={2} width={LINE} />
    </ScrollColumn>
    <node link="btnGroup" edges={{ bottom: 114, centerX: 0 }}>
      <ButtonRow height={74}>
        <BreakDown />
        <PushButton link="outfit" k="UIPropProperty_4" size={[150, 74]} fontSize={26} />
      </ButtonRow>
      <Words k="UIWeaponInfoPopup_1" look="paper" fontSize={18} y={-58} room={312} lineHeight={1.05} wrap />
    </node>
  </GearCard>
);

export default () => (
  <Comparison card={Card} with={UIWeaponInfoPopup}>
    <Notes />
  </Comparison>
);
