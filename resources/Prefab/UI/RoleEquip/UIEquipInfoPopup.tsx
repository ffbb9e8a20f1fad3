import { Board, Screen, Shade, Sheet } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { everywhere } from '#blocks/everywhere';
import { GearHead, GearStats } from '#blocks/GearCards';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { TouchArea } from '#engine/touch/TouchArea';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Hesitant } from '#frame/widgets/Hesitant';
import { EquipInfoItem } from '#hero/screens/EquipInfoItem';
import { UIEquipInfoPopup } from '#hero/screens/UIEquipInfoPopup';

const CARD = [364, 750] as const;

const Card = ({ link }: NodeProps) => (
  <node link={link} size={CARD} with={[EquipInfoItem, TouchArea]}>
    <Board size={CARD}>
      <Sheet y={4} size={[CARD[0] - 40, CARD[1] - 56]} />
      <GearHead link="head" y={316} />
      <GearStats link="equipProperty" size={[310, 360]} y={-46} />
      <Layout link="rating" gap={4} height={34} y={-250}>
        <Words k="EquipInfoItem_1" look="paper" fontSize={23} />
        <Words link="score" look="paper" fontSize={30} />
      </Layout>
      <Layout link="btnGroup" gap={4} height={74} y={-302}>
        <PushButton link="resolve" look="violet" k="EquipInfoItem_5" size={[150, 74]} with={Hesitant} />
        <PushButton link="change" k="EquipInfoItem_6" size={[150, 74]} />
      </Layout>
      <Words link="putOn" k="EquipInfoItem_7" look="headline" fontSize={40} y={-302} angle={6} room={250} />
    </Board>
  </node>
);

export default () => (
  <Screen with={UIEquipInfoPopup}>
    <Shade />
    <ButtonExt link="bg" isBool={false} edges={everywhere} />
    <Layout gap={4} height={CARD[1]}>
      <Card link="oldEquipInfoItem" />
      <Card link="newEquipInfoItem" />
    </Layout>
    <Words link="hint" k="UISetting_12" look="dim" fontSize={25} />
  </Screen>
);
