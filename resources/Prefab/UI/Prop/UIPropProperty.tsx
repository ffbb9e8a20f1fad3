/*
 * Lays out the details of one spell: its slot and description, three stats, seven quality lines,
 * and buttons to level up, advance and equip. UIPropProperty is attached to the popup and
 * PropPropertyItem to each quality line. Values reach the labels by link name, and several links
 * repeat at different depths: des and lock, for example, also occur inside a quality line.
 */
import { Plate, Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Notes } from '#blocks/Notes';
import { SpellSlot } from '#blocks/Spells';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { PropPropertyItem } from '#spells/screens/PropPropertyItem';
import { UIPropProperty } from '#spells/screens/UIPropProperty';

const BOARD = [700, 1130] as const;
/**
 * Headings, quality lines and their column share this width, and the parts of a line are placed
 * from its left edge at -306.
 */
const WIDTH = 612;
const ROW = [WIDTH, 64] as const;

/**
 * `k` is a text key, and the label keeps 20 free on both sides of the plate.
 */
const Heading = ({ k, y }: { k: string; y: number }) => (
  <Plate size={[WIDTH, 48]} y={y}>
    <Words k={k} fontSize={23} y={3} room={WIDTH - 40} />
  </Plate>
);

/**
 * The link holds two names with a space between, so one node serves both as a member of
 * propertyGroup and as openDesBtn. The text starts at -306 + 62 = -244 and may run 546 to 302,
 * just inside the right edge at 306.
 */
const Quality = () => (
  <ButtonExt link="propertyGroup openDesBtn" isBool={false} size={ROW} with={PropPropertyItem}>
    <Sprite link="quality" size={[46, 50]} x={-WIDTH / 2 + 26} />
    <Sprite link="lock" picture={`${kit}lock`} size={[26, 32]} x={-WIDTH / 2 + 42} y={-12} />
    <Words
      link="des"
      look="story"
      rich
      fontSize={21}
      lineHeight={1.12}
      align="left"
      x={-WIDTH / 2 + 62}
      room={546}
      wrap
    />
  </ButtonExt>
);

/**
 * Extends NodeProps so that a caller can also place the whole cost; whatever is not named here is
 * passed on to the outer node.
 */
interface CostProps extends NodeProps {
  /**
   * This and the next two are link names. No picture is set for the icon here, so it has to be
   * given one at run time.
   */
  icon: string;
  /**
   * Names the small badge at the icon's upper left corner, whose picture is fixed.
   */
  fragment: string;
  count: string;
}

/** What a button takes. */
const Cost = ({ icon, fragment, count, ...props }: CostProps) => (
  <node {...props}>
    <Sprite link={icon} size={[56, 56]} x={-44} />
    <Sprite link={fragment} picture="Texture/PropIcon/icon_prop_dj_34" size={[30, 30]} x={-68} y={18} />
    <Words link={count} look="paper" rich fontSize={26} align="left" x={-8} room={130} />
  </node>
);

/**
 * The quality column is anchored at its top, so lines fill downward from y 116; seven of 64 take
 * 448. The stats use (i - 1) * 200 and stand at -200, 0 and 200. The costs sit at y 72 inside
 * their buttons, above the label, and so move and hide with them. The layout places the buttons,
 * which is why they have no x: two of 250 with the gap of 20 take 520 of the board's 700.
 */
export default () => (
  <Popup with={UIPropProperty} size={BOARD} paper closable={false} around="bg" over={<Notes />}>
    <Sprite link="titleBg" size={[560, 66]} y={490} picture="Texture/RoleEquip/EquipContrast/zbdb_bg_1" />
    <Words link="title" look="title" fontSize={38} y={492} room={460} />

    <SpellSlot link="propItem" side={136} x={-226} y={372}>
      <Words link="level" fontSize={23} y={-84} room={150} />
      <node link="consume" x={58} y={-48}>
        <Sprite picture={`${kit}drop_full`} size={[46, 56]} />
        <Words link="consumeCount" fontSize={24} y={-4} />
      </node>
    </SpellSlot>
    <ButtonExt link="desBtn" isBool={false} size={[450, 170]} x={82} y={362}>
      <Words link="des" look="story" rich fontSize={24} lineHeight={1.2} align="left" x={-222} room={444} wrap />
    </ButtonExt>

    <Heading k="UIPropProperty_1" y={232} />
    {['attack', 'defense', 'hp'].map((link, i) => (
      <Words link={link} look="paper" fontSize={25} x={(i - 1) * 200} y={188} room={190} />
    ))}
    <Heading k="UIPropProperty_2" y={142} />
    <Layout direction="column" width={WIDTH} anchor={[0.5, 1]} y={116}>
      {Array.from({ length: 7 }, () => (
        <Quality />
      ))}
    </Layout>

    <Layout gap={20} height={150} y={-444}>
      <PushButton link="levelUp" k="UIPropProperty_3" size={[250, 92]}>
        <Cost icon="levelUpIcon" fragment="levelUpDebris" count="money" y={72} />
        <Sprite link="levelUpRed" picture={`${kit}red_point`} x={112} y={38} />
      </PushButton>
      <PushButton link="advance" k="UIPropProperty_5" size={[250, 92]}>
        <Cost icon="advanceSprite" fragment="advanceDebris" count="materialsCount" y={72} />
        <Sprite link="advanceRed" picture={`${kit}red_point`} x={112} y={38} />
      </PushButton>
      <PushButton link="equip" look="jade" k="UIPropProperty_4" size={[250, 92]} />
    </Layout>
    <Puppet link="cheer" skeleton="spine/Effect/fanfare" scale={0.6} />
  </Popup>
);
