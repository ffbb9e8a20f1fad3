/*
 * Lays out the screen for one piece of gear: a head that stays, three tabs, and three panels for
 * strengthening, sockets and spirits that share one place. Each panel has a class of its own:
 * EquipMessage, Equipinlay or AttachQuick. Link names such as money, change and successRateLabel
 * therefore repeat between panels and belong to the panel they stand in. UIEquipInfoInformation is
 * attached to the whole screen.
 */
import { Around, Board, Screen, Shade, Sheet, TapToClose } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Counter } from '#blocks/Counters';
import { everywhere } from '#blocks/everywhere';
import { GearHead, GearStats } from '#blocks/GearCards';
import { kit } from '#blocks/kit';
import { Hint } from '#blocks/Marks';
import { Tab, Tabs } from '#blocks/Tabs';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { TouchArea } from '#engine/touch/TouchArea';
import { Sprite } from '#engine/visuals/Sprite';
import { AutoSafeArea } from '#frame/widgets/AutoSafeArea';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { AttachQuick } from '#gear/screens/AttachQuick';
import { AttachQuickItem } from '#gear/screens/AttachQuickItem';
import { Equipinlay } from '#gear/screens/Equipinlay';
import { EquipMessage } from '#gear/screens/EquipMessage';
import { QuickItem } from '#gear/screens/QuickItem';
import { UIEquipInfoInformation } from '#gear/screens/UIEquipInfoInformation';
import { GoldItem } from '#items/wallet/GoldItem';

/**
 * The prices and the gold counter at the top use the same picture, so the player can match a cost
 * to a purse.
 */
const COIN = 'Texture/PropIcon/icon_prop_dj_4';
const HAMMER = 'Texture/PropIcon/icon_prop_dj_7';
/**
 * Shared by the second price on both spirit buttons and by the counter on the right.
 */
const STONE = 'Texture/PropIcon/icon_prop_dj_10';

/** What something costs: a picture, and how much of it the hero has. */
const Price = ({ icon, link, fontSize = 23, ...props }: NodeProps & { icon: string; fontSize?: number }) => (
  <Layout gap={6} height={38} {...props}>
    <Sprite picture={icon} size={[34, 34]} />
    <Words link={link} look="paper" rich fontSize={fontSize} />
  </Layout>
);

/**
 * The chance and the price are grouped under terms, so they can be hidden together while the
 * button below stays. The button's caption is a named label, not a fixed text key, because its
 * words can change.
 */
const Strengthening = () => (
  <node link="equipMessage" with={EquipMessage}>
    <GearStats link="equipProperty" size={[310, 352]} y={78} />
    <node link="terms" y={-128}>
      <Words link="successRateLabel" look="paper" fontSize={25} x={-140} room={270} />
      <Price link="money" icon={COIN} x={140} />
    </node>
    <PushButton link="change" caption="changeLabel" y={-196} size={[280, 92]} />
    <Words k="UIEquipInfoInformation_1" look="paper" fontSize={20} y={-262} room={600} />
  </node>
);

/**
 * The holeGroup column is empty here and filled at run time. It hangs from y 206 and has to end
 * above the button, whose top is at -176 + 44 = -132, so about 338 is free for the holes. The
 * price is anchored at its left edge to line up with the chance above it at x -284, however long
 * the number grows.
 */
const Sockets = () => (
  <node link="equipinlay" with={Equipinlay}>
    <Layout gap={2} height={36} y={228}>
      <Words k="UIEquipInfoInformation_6" look="paper" fontSize={26} />
      <Words link="holeNumber" look="paper" fontSize={28} />
    </Layout>
    <Layout link="holeGroup" direction="column" gap={4} width={580} anchor={[0.5, 1]} y={206} />
    <node link="successRate" y={-176}>
      <Words link="successRateLabel" look="paper" fontSize={23} align="left" x={-284} y={20} room={300} />
      <Price link="money" icon={HAMMER} x={-284} y={-20} anchor={[0, 0.5]} />
      <PushButton link="change" k="UIEquipInfoInformation_7" x={170} size={[230, 88]} />
    </node>
    <Puppet link="burst" skeleton="spine/Effect/fanfare" scale={0.5} />
  </node>
);

/**
 * One spirit line, used five times with the same link, so order tells the lines apart. The lock
 * node repeats a background of the same size and covers the normal contents. The selection frame
 * is drawn at 984 by 146 and scaled by 0.6 to about 590 by 88, slightly larger than the line, so
 * its border shows around it. The light effect sits on the icon and starts inactive.
 */
const Spirit = ({ y }: NodeProps) => (
  <node link="quickGroup" y={y} size={[580, 74]} with={QuickItem}>
    <ButtonExt link="click" isBool={false} size={[580, 74]}>
      <Sprite link="bg" size={[580, 80]} picture="Texture/RoleEquip/AttachQuick/zbfl_bg_2">
        <Sprite link="icon" size={[62, 62]} x={-244} y={3} />
        <Words link="quickName" fontSize={26} align="left" x={-200} y={3} room={270} />
        <Words link="quickAddition" fontSize={27} align="right" x={264} y={3} room={170} />
      </Sprite>
      <node link="lock">
        <Sprite picture="Texture/RoleEquip/GrowUp/djcz_bg_2" size={[580, 80]} />
        <Sprite picture={`${kit}lock`} size={[36, 44]} x={-244} y={3} />
        <Layout gap={2} height={34} y={3}>
          <Words k="quickItem_1" look="dim" fontSize={24} />
          <Words link="lockLevel" look="dim" fontSize={26} />
        </Layout>
      </node>
      <Sprite link="select" picture={`${kit}chosen`} size={[984, 146]} scale={0.6} y={3} tint={0xff6a2a} />
      <Puppet link="light" skeleton="spine/Effect/rareFind" x={-244} y={3} active={false} />
    </ButtonExt>
  </node>
);

/** Whoever is rich has long prices; two of them stand side by side. */
const SpiritPrice = ({ gold, stones }: { gold: string; stones: string }) => (
  <Layout gap={10} height={38} y={58}>
    <Price link={gold} icon={COIN} fontSize={20} />
    <Price link={stones} icon={STONE} fontSize={20} />
  </Layout>
);

/**
 * The lines are 78 apart and 74 high, so the last one ends at -144 - 37 = -181. The prices stand
 * 58 above the middle of their buttons, at -204, and reach up to -185. That leaves just 4 between
 * them and the last line, so a sixth line or a taller price would collide. Both buttons and their
 * gap take 560.
 */
const Spirits = () => (
  <node link="attachQuick" with={AttachQuick}>
    <Layout gap={4} height={36} y={228}>
      <Words k="UIEquipInfoInformation_8" look="paper" fontSize={26} />
      <Words link="level" look="paper" fontSize={28} />
    </Layout>
    {[168, 90, 12, -66, -144].map(y => (
      <Spirit y={y} />
    ))}
    <Layout gap={60} height={80} y={-262}>
      <PushButton link="reset" look="violet" k="UIEquipInfoInformation_10" size={[250, 80]}>
        <SpiritPrice gold="resetMoney" stones="propCount2" />
      </PushButton>
      <PushButton link="attach" k="UIEquipInfoInformation_9" size={[250, 80]}>
        <SpiritPrice gold="attachMoney" stones="propCount" />
      </PushButton>
    </Layout>
  </node>
);

/**
 * The description is a sibling of the sheet, not its child, and comes after it at the same y.
 * Moving one means moving the other.
 */
const Skill = () => (
  <Around link="closeSkill">
    <Sprite picture={`${kit}shade`} edges={everywhere} />
    <Sprite link="skillBg" size={[560, 300]} picture="Texture/RoleEquip/AttachQuick/zbfl_bg_2">
      <Sprite link="icon" size={[110, 110]} x={-200} y={70} />
      <Words link="skillName" fontSize={34} align="left" x={-128} y={70} room={380} />
      <Sheet size={[520, 140]} y={-62} />
      <Words link="skillDes" look="story" rich fontSize={25} y={-62} room={470} wrap />
    </Sprite>
  </Around>
);

/**
 * The panels stand in one node at y -138, and nothing here hides two of them, so that is left to
 * the code behind the tabs. The strengthening effect lies outside the panels and does not vanish
 * with them. The skill card comes after the board and the counters, so that its shade covers both.
 * TapToClose at y -516 falls 36 below the board's lower edge. The counters hang from the top of
 * the screen and use AutoSafeArea, apart from the board.
 */
export default () => (
  <Screen with={UIEquipInfoInformation}>
    <Shade />
    <Around />
    <Board size={[680, 960]} y={-20} with={TouchArea}>
      <Sheet y={4} size={[630, 906]} />
      <GearHead link="head" y={398} scale={1.15} />
      <Tabs y={154}>
        <Tab k="UIEquipInfoInformation_2" size={[190, 62]} />
        <Tab k="UIEquipInfoInformation_3" size={[190, 62]} />
        <Tab k="UIEquipInfoInformation_4" size={[190, 62]} />
      </Tabs>
      <node y={-138}>
        <Strengthening />
        <Sockets />
        <Spirits />
      </node>
      <Puppet link="intensifyEffect" skeleton="spine/Effect/strengthening" x={-110} y={258} active={false} />
      <TapToClose y={-516} />
    </Board>
    <node size={[750, 80]} edges={{ top: 8, centerX: 0 }} with={AutoSafeArea}>
      <Counter link="gold" with={GoldItem} icon={COIN} x={-78} />
      <Counter link="attachQuickItem" with={AttachQuickItem} icon={STONE} x={174} />
    </node>
    <Skill />
    <Hint />
  </Screen>
);
