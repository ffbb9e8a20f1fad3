/*
 * Lays out the screen for choosing a campaign level: the landscape of the level above, a row of
 * bounty chests across it, and a board below with the list of levels, two helps and the buttons to
 * start. UILevelSelection sits on the whole, and the repeated pieces carry item components of
 * their own. Heights are tied together by constants measured from the upper edge, while the lower
 * rows are measured from the bottom, so the list between them takes up any difference in screen
 * height.
 */
import { Bar } from '#blocks/Bars';
import { Board, Plate, Screen } from '#blocks/Boards';
import { IconButton, PushButton } from '#blocks/Buttons';
import { Purse } from '#blocks/Counters';
import { kit } from '#blocks/kit';
import { Badge } from '#blocks/Marks';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Mask } from '#engine/visuals/Mask';
import { Sprite } from '#engine/visuals/Sprite';
import { RedPointType } from '#frame/types/RedPointType';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Flotage } from '#frame/widgets/Flotage';
import { ScrollList } from '#frame/widgets/ScrollList';
import { Showcase } from '#frame/widgets/Showcase';
import { Turning } from '#frame/widgets/Turning';
import { AwardBoxItem } from '#modes/campaign/screens/AwardBoxItem';
import { BountyChest } from '#modes/campaign/screens/BountyChest';
import { LevelPropItem } from '#modes/campaign/screens/LevelPropItem';
import { SelectionLevelItem } from '#modes/campaign/screens/SelectionLevelItem';
import { UILevelSelection } from '#modes/campaign/screens/UILevelSelection';

/** Where the road of the chosen level lies, and where the board begins, below the upper edge. */
const PLACE = 428;
/**
 * Lies 18 below the road, so the board hides the landscape just under it. The Prospect plate
 * starts 44 higher, at 402, and with its height of 70 ends at 472, four above the list's top of
 * 476.
 */
const TABLE = 446;
/** The landscape's road above its lower edge. */
const ROAD = 322;
/**
 * The node, its button and its plate share this size, so the whole row reacts to a tap. The chosen
 * frame is 712 wide and still fits the list's 716, whose mask would cut anything wider.
 */
const ROW = [700, 108] as const;
/**
 * Drawn twice in a row: once plainly, and once darkened under the check mark for an award already
 * received.
 */
const BOX = 'Texture/PropIcon/icon_box_weapon_3';

/**
 * Only the width of size is used, so a chest is square, 80 by default. The picture follows it, but
 * the button never drops below 80: a chest of 68 gets an icon of 68 and a touch surface of 80. The
 * remaining props go to the node, and BountyChest comes after them, so a with passed by a caller
 * is replaced.
 */
const Chest = ({ size: [side] = [80, 80], ...props }: NodeProps) => (
  <node {...props} with={BountyChest}>
    <Sprite link="light" picture={`${kit}rays`} glow size={[side * 1.8, side * 1.8]} with={[Turning, { speed: 24 }]} />
    <ButtonExt link="btn" size={[Math.max(80, side), Math.max(80, side)]}>
      <Sprite link="icon" size={[side, side]} />
    </ButtonExt>
    <Sprite link="redPoint" picture={`${kit}red_point`} x={side * 0.36} y={side * 0.36} with={Flotage} />
  </node>
);

/**
 * Also sets the places of the chests, a fifth of the bar apart. The bar starts at -70 - 265 =
 * -335, the first chest stands one step of 106 further at -229, and the fifth at 195, exactly on
 * the right end.
 */
const BAR = 530;

/** Chests along a bar that fills with every beaten demon, and the grand prize beside it. */
const Bounty = () => (
  <Plate size={[726, 156]} edges={{ top: 96, centerX: 0 }}>
    <Words k="UILevelSelection_3" fontSize={24} x={-311} y={16} room={82} />
    <Bar link="scheduleBar" x={-70} y={-30} width={BAR} height={16} />
    {[1, 2, 3, 4, 5].map(i => (
      <node link="awardGroup" x={-70 - BAR / 2 + (i * BAR) / 5} y={14} with={AwardBoxItem}>
        <Chest link="chest" size={[68, 68]} />
        <Words link="monster" fontSize={18} y={-70} room={88} />
      </node>
    ))}
    <Words k="UILevelSelection_4" fontSize={20} x={296} y={54} room={112} />
    <Chest link="removalAward" x={296} y={0} size={[88, 88]} />
    <Words link="removalCount" fontSize={20} x={296} y={-56} room={124} />
  </Plate>
);

/** What the chosen level promises, between its place and the board. */
const Prospect = () => (
  <Plate size={[690, 70]} edges={{ top: TABLE - 44, centerX: 0 }}>
    <Words link="des" rich fontSize={23} lineHeight={1} y={3} room={650} />
  </Plate>
);

/**
 * The award button stands beside the row's button, not inside it, so each has a touch surface of
 * its own. Widths are tight: the badge text runs from 46 to at most 218, and the award button
 * begins at 221. The received and locked layers come after what they darken, and the chosen frame
 * comes last so that nothing covers it.
 */
const Level = () => (
  <node size={ROW} with={SelectionLevelItem}>
    <ButtonExt link="bg" isBool={false} size={ROW}>
      <Plate size={ROW} />
      <Words link="levelName" fontSize={32} align="left" x={-324} y={18} room={250} />
      <Words link="place" look="dim" fontSize={22} align="left" x={-324} y={-22} room={284} />
      <node link="badge" x={50}>
        <Sprite link="badgeIcon" size={[84, 84]} x={-50} />
        <Words link="badgeText" fontSize={23} align="left" x={-4} room={172} />
      </node>
    </ButtonExt>
    <ButtonExt link="award" size={[110, 100]} x={276}>
      <Sprite link="awardLight" picture={`${kit}rays`} glow size={[150, 150]} with={[Turning, { speed: 24 }]} />
      <Sprite picture={BOX} size={[76, 76]} />
      <Sprite link="redPoint" picture={`${kit}red_point`} x={36} y={34} with={Flotage} />
      <node link="received">
        <Sprite picture={BOX} size={[76, 76]} tint={0x1a1230} opacity={150} />
        <Sprite picture={`${kit}check`} size={[60, 54]} />
      </node>
    </ButtonExt>
    <node link="locked">
      <Sprite picture={`${kit}shade`} size={[690, 98]} opacity={190} />
      <Sprite picture={`${kit}lock`} size={[42, 52]} x={276} />
    </node>
    <Sprite link="chosen" picture={`${kit}chosen`} size={[712, 120]} />
  </node>
);

/**
 * The activate button, the ad button and the effective text all lie at 58, -24, so no more than
 * one of them should show at a time. The red point is a child of activate and has no link, so it
 * comes and goes with that button.
 */
const Help = ({ x }: { x: number }) => (
  <node link="LevelPropGroup" x={x} size={[356, 128]} with={LevelPropItem}>
    <ButtonExt link="bgBtn" size={[356, 128]}>
      <Plate size={[356, 128]} />
      <Sprite link="frame" size={[104, 104]} x={-114} />
      <Sprite link="icon" size={[78, 78]} x={-114} />
      <Words link="des" fontSize={24} x={58} y={32} room={216} />
    </ButtonExt>
    <PushButton link="activate" look="jade" k="LevelPropItem_4" size={[212, 74]} fontSize={24} x={58} y={-24}>
      <Sprite picture={`${kit}red_point`} x={94} y={26} with={Flotage} />
    </PushButton>
    <PushButton
      link="adBtn"
      look="gold"
      k="LevelPropItem_2"
      below={{ link: 'downTime' }}
      size={[212, 74]}
      fontSize={22}
      x={58}
      y={-24}
    />
    <node link="effective" x={58} y={-24}>
      <Words k="LevelPropItem_1" look="gain" fontSize={24} y={14} room={210} />
      <Words link="rounds" fontSize={20} y={-16} room={210} />
    </node>
  </node>
);

/**
 * The landscape is PLACE + ROAD = 750 high, which puts its road, 322 above its lower edge, at 428
 * below the top. Rows of zero height let their children be centred on one line: the helps reach
 * from 144 to 272 above the bottom, just under the list's end at 284. The list's content hangs
 * from its upper edge and so grows downwards. The board runs 30 past three sides of the screen.
 * The -5 beside the stamina picture is fixed text without a link.
 */
export default () => (
  <Screen with={UILevelSelection}>
    <Showcase link="customsPassAnim" height={PLACE + ROAD} edges={{ left: 0, right: 0, top: 0 }} />
    <Board edges={{ left: -30, right: -30, top: TABLE, bottom: -30 }} />
    <Bounty />
    <Prospect />
    <ScrollList link="scroll" width={716} edges={{ top: 476, bottom: 284, centerX: 0 }} itemPrefab={Level} with={Mask}>
      <node link="content" anchor={[0.5, 1]} width={716} />
    </ScrollList>
    <node size={[750, 0]} edges={{ bottom: 208, centerX: 0 }}>
      <Help x={-184} />
      <Help x={184} />
    </node>
    <node size={[750, 0]} edges={{ bottom: 76, centerX: 0 }}>
      <IconButton link="close" picture={`${kit}arrow_left`} x={-310} size={[96, 96]} />
      <PushButton link="beginAdventure" size={[320, 108]}>
        <Layout gap={10} height={60} y={4}>
          <Words k="UILevelSelection_5" outline="#6d1330" fontSize={42} room={170} />
          <Sprite picture="Texture/PropIcon/icon_prop_dj_5" size={[46, 46]} />
          <Words text="-5" fontSize={28} />
        </Layout>
      </PushButton>
      <PushButton link="pass" look="violet" k="UILevelSelection_1" x={282} size={[156, 84]} />
      <Badge type={RedPointType.PassPreview} x={350} y={32} />
    </node>
    <Purse />
  </Screen>
);
