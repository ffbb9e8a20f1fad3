/*
 * Lays out the pet screen: a garden with the chosen pet, its skills and growth above, and a board
 * below with the strip of pets, the level, the stars, the passives and the roads to other screens.
 * UIPet sits on the whole screen. Both halves count from the middle of the board's upper edge, the
 * garden upwards and the board's contents downwards, so a change of BOARD moves them together.
 * Links made from lists of names tie each text to one value.
 */
import { Bar } from '#blocks/Bars';
import { Board, CloseButton, Plaque, Plate, Screen, Sheet } from '#blocks/Boards';
import { ButtonRow, PushButton, ResetButton } from '#blocks/Buttons';
import { everywhere } from '#blocks/everywhere';
import { kit } from '#blocks/kit';
import { Badge } from '#blocks/Marks';
import { Passive, PetSkill } from '#blocks/PetCards';
import { Words } from '#blocks/Words';
import { Button } from '#engine/controls/Button';
import { Layout } from '#engine/controls/Layout';
import { ScrollView } from '#engine/controls/ScrollView';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { TouchArea } from '#engine/touch/TouchArea';
import { Mask } from '#engine/visuals/Mask';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import { RedPointType } from '#frame/types/RedPointType';
import { PetPlace } from '#pets/screens/PetPlace';
import { StarItem } from '#pets/screens/StarItem';
import { UIPet } from '#pets/screens/UIPet';

/**
 * Price joins an icon's name to this. The buttons in Roads spell out their full paths instead.
 */
const props = 'Texture/PropIcon/';

/** Height of the board, and where pets stand above it. */
const BOARD = 664;
/**
 * Measured from the board's upper edge, so the pet's feet are 664 + 70 = 734 above the bottom of
 * the screen.
 */
const MAT = 70;
/** The left edge of everything that is read. */
const LEFT = -334;

/** Everything counts from the middle of the board's upper edge. */
const Garden = ({ children }: NodeProps) => (
  <node size={[1004, 964]} edges={{ bottom: BOARD - 20, centerX: 0 }} anchor={[0.5, 0]}>
    <Sprite picture="Texture/Pet/Garden/garden" size={[1004, 964]} anchor={[0.5, 0]} />
    <node y={20}>{children}</node>
  </node>
);

/**
 * Each name is both the link and the place in the list, at 18, -16 and -50. The order differs from
 * that in Level, where hp comes before defense, so the two lists cannot be matched by index.
 */
const Growth = () => (
  <Plate size={[180, 172]} x={-273} y={396}>
    <Words k="UIPet_1" fontSize={21} y={56} room={160} oneLine />
    {['growthAttack', 'growthDefense', 'growthHp'].map((link, i) => (
      <Words link={link} fontSize={22} align="left" x={-68} y={18 - i * 34} room={140} />
    ))}
  </Plate>
);

/**
 * The touch surface is anchored at its lower middle, so it rises 340 from the mat along with the
 * pet inside it, and the effect shares that origin. The goFight button and the follow medallion
 * overlap at the left, so only one of the two should be visible at a time. The three skills stand
 * 130 apart, the first one on top.
 */
const Pet = () => (
  <>
    <node y={MAT}>
      <Puppet link="levelUpEffect" skeleton="spine/Effect/Battle/levelUpEffect" scale={1.6} active={false} />
      <Button link="petTouch" size={[380, 340]} anchor={[0.5, 0]}>
        <PetPlace link="petPos" scale={3} />
      </Button>
    </node>
    <Plate size={[690, 54]} y={26}>
      <Words link="temper" look="story" color="#fff6dc" fontSize={24} y={3} room={650} />
    </Plate>
    <Plaque caption="petName" width={500} y={606} />
    <Sprite link="qualityBg" size={[132, 44]} x={-74} y={536} />
    <Words link="stage" fontSize={24} align="left" x={4} y={536} room={180} />
    <Growth />
    {[462, 332, 202].map(y => (
      <PetSkill link="petSkillGroup" x={300} y={y} />
    ))}
    <PushButton link="goFight" look="jade" k="UIPet_2" size={[170, 74]} fontSize={25} x={-276} y={110} />
    <node link="follow" x={-306} y={112}>
      <Sprite picture={`${kit}medallion`} size={[86, 88]} />
      <Sprite picture="Texture/Main/page_3" size={[70, 70]} />
    </node>
    <CloseButton x={326} y={618} />
  </>
);

/**
 * The layout starts without cards and is anchored at its left end, so it grows to the right as
 * they are added. It answers to two links at once, content and pets, divided by a space. The mask
 * cuts off whatever reaches beyond the 690.
 */
const Pets = () => (
  <ScrollView link="list" direction="horizontal" size={[690, 116]} y={-66} with={Mask}>
    <Layout link="content pets" gap={12} padding={[12, 0, 12, 0]} height={116} anchor={[0, 0.5]} />
  </ScrollView>
);

/**
 * The count is not an amount but the link of the text that will show one. The link of the whole
 * node may be left out, as the first price in Level does; the pearl price has one, so it can be
 * reached as a unit.
 */
const Price = ({ icon, count, link }: NodeProps & { icon: string; count: string }) => (
  <node link={link} size={[130, 46]}>
    <Sprite picture={props + icon} size={[46, 46]} x={-42} />
    <Words link={count} look="paper" rich fontSize={23} align="left" x={-16} room={84} />
  </node>
);

/**
 * Three columns share the line with little to spare. The values stand at -334, -208 and -82 with a
 * room of 119, so the last ends at 37; the prices cover 45 to 175, and the button starts at 182. A
 * wider text room would run into the prices.
 */
const Level = () => (
  <node y={-186}>
    <Words k="UIPet_4" look="paper" fontSize={25} align="left" x={LEFT} y={34} room={380} />
    {['attack', 'hp', 'defense'].map((link, i) => (
      <Words link={link} look="paper" fontSize={22} align="left" x={LEFT + i * 126} y={0} room={119} />
    ))}
    <Words link="levelHint" look="story" fontSize={21} align="left" x={LEFT} y={-32} room={390} />
    <Layout direction="column" gap={0} width={130} x={110}>
      <Price icon="icon_prop_dj_24" count="snackCount" />
      <Price link="pearl" icon="icon_prop_dj_23" count="pearlCount" />
    </Layout>
    <PushButton link="levelUp" k="UIPet_7" size={[160, 82]} fontSize={28} x={262} />
  </node>
);

/**
 * The bar and the stars are fitted to each other: five stars in steps of 72 run from -262 to 26,
 * which is the very span of a bar 288 wide centred on -118. Changing the step or the number of
 * stars means changing the bar's width and middle as well. Each star lays its light over the dark
 * picture, so hiding the light is enough to put it out. The large star at the left only carries
 * the count.
 */
const Stars = () => (
  <node y={-302}>
    <Bar link="starBar" width={288} height={20} x={-118} y={20} />
    <Sprite picture={`${kit}star_on`} size={[50, 50]} x={LEFT + 22} y={20} />
    <Words link="starCount" fontSize={23} x={LEFT + 22} y={2} />
    {[0, 1, 2, 3, 4].map(i => (
      <StarItem link="starGroup" x={-262 + i * 72} y={20}>
        <Sprite picture={`${kit}star_off`} size={[36, 36]} />
        <Sprite link="light" picture={`${kit}star_on`} size={[36, 36]} />
        <Words link="starNumber" look="paper" fontSize={19} y={-26} />
      </StarItem>
    ))}
    <Words link="starHint" look="story" fontSize={21} align="left" x={LEFT} y={-36} room={390} />
    <node link="starCost" x={131}>
      <Sprite link="fragmentIcon" size={[56, 56]} x={-42} />
      <Sprite link="fragmentMark" size={[28, 28]} x={-62} y={18} />
      <Words link="fragmentCount" look="paper" rich fontSize={23} align="left" x={-12} room={86} />
    </node>
    <PushButton link="starUp" look="jade" k="UIPet_8" size={[160, 82]} fontSize={25} x={262} />
  </node>
);

/**
 * Filled from left to right in two rows, so the third passive stands under the first. Tiles 334
 * wide with middles 340 apart leave a gap of 6.
 */
const Passives = () => (
  <node y={-380}>
    <Words k="UIPet_5" look="paper" fontSize={25} align="left" x={LEFT} room={500} />
    {[0, 1, 2, 3].map(i => (
      <Passive link="passivityGroup" size={[334, 56]} x={i % 2 ? 170 : -170} y={i < 2 ? -46 : -106} />
    ))}
  </node>
);

/**
 * Sizes match the row's height of 84. The red point is a child of the egg button and follows it
 * wherever the row puts it.
 */
const Roads = () => (
  <ButtonRow gap={8} height={84} y={-572}>
    <PushButton
      link="egg"
      look="violet"
      k="UIPet_3"
      icon="Texture/PropIcon/icon_prop_dj_45"
      size={[190, 84]}
      fontSize={24}
    >
      <Badge type={RedPointType.Pet} x={96} y={28} />
    </PushButton>
    <PushButton
      link="cultivate"
      look="violet"
      k="UIPet_6"
      icon="Texture/PropIcon/icon_prop_dj_21"
      size={[190, 84]}
      fontSize={24}
    />
    <ResetButton />
  </ButtonRow>
);

/**
 * The first plain fills the screen and takes touches, so the view behind it gets none. The second
 * is 40 lower than the board and backs it from edge to edge, since the board leaves 2 free at both
 * sides. The sheet begins 127 below the board's top, just under the strip of pets, which ends at
 * 66 + 58 = 124. The node inside the board has no size and sits on the upper edge, which is why
 * its parts have negative y. The burst comes last, over everything else.
 */
export default () => (
  <Screen with={UIPet}>
    <Plain color="#0b0e36" edges={everywhere} with={TouchArea} />
    <Garden>
      <Pet />
    </Garden>
    <Plain color="#190f36" height={BOARD - 40} edges={{ left: 0, right: 0, bottom: 0 }} />
    <Board height={BOARD} edges={{ left: 2, right: 2, bottom: 0 }}>
      <Sheet edges={{ left: 20, right: 20, top: 127, bottom: 27 }} />
      <node edges={{ top: 0, centerX: 0 }}>
        <Pets />
        <Level />
        <Stars />
        <Passives />
        <Roads />
      </node>
    </Board>
    <Puppet link="burst" skeleton="spine/Effect/fanfare" scale={0.5} />
  </Screen>
);
