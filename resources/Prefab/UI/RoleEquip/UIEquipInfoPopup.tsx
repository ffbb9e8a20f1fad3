import { Board, Sheet } from '#blocks/Boards';
import { ButtonRow, PushButton } from '#blocks/Buttons';
import { everywhere } from '#blocks/everywhere';
import { Comparison, GearHead, GearStats } from '#blocks/GearCards';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { TouchArea } from '#engine/touch/TouchArea';
import { Hesitant } from '#frame/widgets/Hesitant';
import { EquipInfoItem } from '#hero/screens/EquipInfoItem';
import { UIEquipInfoPopup } from '#hero/screens/UIEquipInfoPopup';

const WIDTH = 364;

const Card = ({ link }: NodeProps) => (
  <node link={link} width={WIDTH} with={[EquipInfoItem, TouchArea]}>
    <Board edges={everywhere}>
      <Sheet edges={{ left: 20, right: 20, top: 24, bottom: 32 }} />
      <GearHead link="head" edges={{ top: 59, centerX: 0 }} />
      <GearStats link="equipProperty" size={[310, 0]} edges={{ top: 240, bottom: 150, centerX: 0 }} />
      <Layout link="rating" gap={4} height={34} edges={{ bottom: 108, centerX: 0 }}>
        <Words k="EquipInfoItem_1" look="paper" fontSize={23} />
        <Words link="score" look="paper" fontSize={30} />
      </Layout>
      <ButtonRow link="btnGroup" height={74} edges={{ bottom: 36, centerX: 0 }}>
        <PushButton link="resolve" look="violet" k="EquipInfoItem_5" size={[150, 74]} fontSize={26} with={Hesitant} />
        <PushButton link="change" k="EquipInfoItem_6" size={[150, 74]} fontSize={26} />
      </ButtonRow>
      <Words
        link="putOn"
        k="EquipInfoItem_7"
        look="headline"
        fontSize={40}
        edges={{ bottom: 48, centerX: 0 }}
        angle={6}
        room={250}
      />
    </Board>
  </node>
);

export default () => <Comparison card={Card} with={UIEquipInfoPopup} />;
