import { ButtonRow, PushButton } from '#blocks/Buttons';
import { BreakDown, Comparison, GearCard, GearHead, GearStats } from '#blocks/GearCards';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { EquipInfoItem } from '#gear/screens/EquipInfoItem';
import { UIEquipInfoPopup } from '#gear/screens/UIEquipInfoPopup';

const Card = ({ link }: NodeProps) => (
  <GearCard link={link} kind={EquipInfoItem} worn={48}>
    <GearHead link="head" edges={{ top: 59, centerX: 0 }} />
    <GearStats link="equipProperty" size={[310, 0]} edges={{ top: 240, bottom: 150, centerX: 0 }} />
    <Layout link="rating" gap={4} height={34} edges={{ bottom: 108, centerX: 0 }}>
      <Words k="EquipInfoItem_1" look="paper" fontSize={23} />
      <Words link="score" look="paper" fontSize={30} />
    </Layout>
    <ButtonRow link="btnGroup" height={74} edges={{ bottom: 36, centerX: 0 }}>
      <BreakDown />
      <PushButton link="change" k="EquipInfoItem_6" size={[150, 74]} fontSize={26} />
    </ButtonRow>
  </GearCard>
);

export default () => <Comparison card={Card} with={UIEquipInfoPopup} />;
