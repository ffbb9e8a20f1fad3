import type { Component } from '#engine/Component';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import type { Node } from '#engine/Node';
import { TouchArea } from '#engine/touch/TouchArea';
import { Sprite } from '#engine/visuals/Sprite';
import { AffixItem } from '#gear/screens/AffixItem';
import { CardRow } from '#gear/screens/CardRow';
import { EquipHead } from '#gear/screens/EquipHead';
import { EquipProperty } from '#gear/screens/EquipProperty';
import { GemItem } from '#gear/screens/GemItem';
import { GiveQuickItem } from '#gear/screens/GiveQuickItem';
import { Around, Board, Screen, Shade, Sheet, TapToClose } from './Boards';
import { PushButton } from './Buttons';
import { everywhere } from './everywhere';
import { GearSlot } from './Gear';
import { kit } from './kit';
import { ScrollColumn } from './Lists';
import { Words } from './Words';

/** Width of the lines on a card. */
export const LINE = 296;

interface ComparisonProps extends NodeProps {
  /** Makes a card. */
  card: (props: NodeProps) => Node;
}

/** A screen with the card of something to wear, beside that of what is worn in its place. */
export const Comparison = ({ card: Card, children, ...screen }: ComparisonProps) => (
  <Screen {...screen}>
    <Shade />
    <Around />
    <Layout gap={4} with={CardRow}>
      <Card link="oldEquipInfoItem" />
      <Card link="newEquipInfoItem" />
      <TapToClose edges={{ bottom: -52, centerX: 0 }} />
    </Layout>
    {children}
  </Screen>
);

interface CardProps extends NodeProps {
  /** The class of the card. */
  kind: new () => Component;
  /** How far above its lower edge it says that this one is worn. */
  worn: number;
}

/** The ground of a card, and the word for what the hero wears. */
export const GearCard = ({ link, kind, worn, children }: CardProps) => (
  <node link={link} width={364} with={[kind, TouchArea]}>
    <Board edges={everywhere}>
      <Sheet edges={{ left: 20, right: 20, top: 24, bottom: 32 }} />
      {children}
      <Words
        link="putOn"
        k="EquipInfoItem_7"
        look="headline"
        fontSize={40}
        edges={{ bottom: worn, centerX: 0 }}
        angle={6}
        room={250}
      />
    </Board>
  </node>
);

/** Breaks the piece down. */
export const BreakDown = () => (
  <PushButton link="resolve" look="violet" k="EquipInfoItem_5" size={[150, 74]} fontSize={26} hesitates />
);

/** The head of a piece's card; its origin is the middle of the name. */
export const GearHead = (props: NodeProps) => (
  <node {...props} with={EquipHead}>
    <Sprite link="titleBg" size={[330, 58]} picture="Texture/RoleEquip/EquipContrast/zbdb_bg_1" />
    <Words link="goodsName" fontSize={25} room={290} />
    <Words link="equipTypeName" look="paper" fontSize={21} y={-47} room={300} />
    <GearSlot link="equipItem" side={104} x={-96} y={-122} />
    <Layout direction="row" gap={5} x={-32} y={-96} height={34} anchor={[0, 0.5]}>
      <Words link="propertyName" look="paper" fontSize={24} />
      <Words link="propertyNumber" look="paper" fontSize={28} />
    </Layout>
    <Words link="addPropertyNumber" color="#2a6d20" outline="#fff4d2" fontSize={24} align="left" x={-32} y={-126} />
    <Words link="levelAstrict" look="paper" fontSize={19} align="left" x={-32} y={-156} room={176} />
  </node>
);

/** Stands over a part of a card. */
export const CardTitle = ({ k, link }: NodeProps & { k: string }) => (
  <node link={link} size={[LINE, 36]}>
    <Sprite picture={`${kit}plate`} size={[LINE, 40]} opacity={225} />
    <Words k={k} fontSize={20} y={3} room={LINE - 30} />
  </node>
);

const Lines = ({ link }: NodeProps) => <Layout link={link} direction="column" gap={0} width={LINE} />;

/** All stats of a piece, as many as there are. */
export const GearStats = ({ size, ...props }: NodeProps & { size: readonly [number, number] }) => (
  <node {...props} size={size} with={EquipProperty}>
    <ScrollColumn link="scroll" size={size} edges={everywhere} gap={4}>
      <CardTitle k="EquipInfoItem_2" />
      <Lines link="affixGroup" />
      <CardTitle link="gemTitle" k="EquipInfoItem_3" />
      <Lines link="gemGroup" />
      <CardTitle link="giveQuickTitle" k="EquipInfoItem_4" />
      <Lines link="giveQuickGroup" />
    </ScrollColumn>
  </node>
);

const NameAndGain = ({ name, gain }: { name: string; gain: string }) => (
  <>
    <Words link={name} look="paper" fontSize={21} align="left" x={-LINE / 2 + 8} room={176} />
    <Words link={gain} look="paper" fontSize={21} align="right" x={LINE / 2 - 8} room={170} />
  </>
);

export const StatLine = () => (
  <AffixItem size={[LINE, 32]}>
    <NameAndGain name="affixName" gain="affixAddition" />
  </AffixItem>
);

export const SpiritLine = () => (
  <GiveQuickItem size={[LINE, 32]}>
    <NameAndGain name="giveName" gain="giveAddition" />
  </GiveQuickItem>
);

export const SocketLine = () => (
  <GemItem size={[LINE, 34]}>
    <Sprite picture="Texture/Common/quality/ty_pzk_0" size={[37, 37]} x={-LINE / 2 + 22} />
    <Sprite link="gemIcon" size={[30, 30]} x={-LINE / 2 + 22} />
    <node link="gemEmpty" />
    <Words link="addition" look="paper" fontSize={20} align="left" x={-LINE / 2 + 50} room={LINE - 56} />
    <node link="lock">
      <Sprite picture={`${kit}lock`} size={[21, 26]} x={-LINE / 2 + 22} />
      <Words k="gemItem_1" look="paper" fontSize={20} align="left" x={-LINE / 2 + 50} room={LINE - 56} />
    </node>
  </GemItem>
);
