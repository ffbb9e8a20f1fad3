/*
 * Lays out the popup for cultivating a pet: a masked garden view with the pet and its facts, a
 * level line with a progress bar, four passive slots, and a paid button beside a free one. The
 * tree holds no logic of its own. Changing values sit on nodes with link names, and UIPetCultivate
 * is the class attached to the popup, so renaming a link here means changing its user too.
 */
import { Bar } from '#blocks/Bars';
import { Plate, Popup } from '#blocks/Boards';
import { OddsButton, PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { PassiveToKeep } from '#blocks/PetCards';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Mask } from '#engine/visuals/Mask';
import { Sprite } from '#engine/visuals/Sprite';
import { PetPlace } from '#pets/screens/PetPlace';
import { UIPetCultivate } from '#pets/screens/UIPetCultivate';

const BOARD = [700, 1050] as const;
/**
 * Shared by the mask and the plate behind it. The plate adds 14 and 24, giving 654 by 354, so a
 * rim shows around the view.
 */
const WINDOW = [640, 330] as const;

/** A look into the garden. */
const Pet = () => (
  <node size={WINDOW} with={Mask}>
    <Sprite picture="Texture/Pet/Garden/garden" size={[780, 749]} y={184} />
    <Puppet link="levelUpEffect" skeleton="spine/Effect/Battle/levelUpEffect" x={40} y={-136} active={false} />
    <PetPlace link="petPos" scale={2} x={40} y={-136} />
    <Words link="petName" look="title" fontSize={36} align="left" x={-304} y={130} room={330} />
    <Sprite link="qualityBg" size={[126, 42]} x={-240} y={84} />
    <Words link="level" fontSize={26} align="left" x={-304} y={42} room={150} />
    <Words link="stage" fontSize={24} align="left" x={-304} y={8} room={160} />
    <Sprite picture={`${kit}star_on`} size={[36, 36]} x={-286} y={-32} />
    <Words link="starCount" fontSize={26} align="left" x={-262} y={-32} />
  </node>
);

/**
 * `count` is the link name of the number's label, not the number. `link` is optional and names the
 * whole price, as lockCost does, so that price can be handled apart from its neighbour.
 */
const Price = ({ icon, count, link }: NodeProps & { icon: string; count: string }) => (
  <node link={link} size={[140, 56]}>
    <Sprite picture={`Texture/PropIcon/${icon}`} size={[54, 54]} x={-42} />
    <Words link={count} fontSize={25} align="left" x={-10} room={90} />
  </node>
);

/**
 * The four passives share one link name and step down by 78: y is -12, -90, -168 and -246. Two
 * prices of 140 with a gap of 16 make 296, the width of the button below them.
 */
export default () => (
  <Popup with={UIPetCultivate} title="UIPetCultivate_1" size={BOARD} around="bg">
    <Plate size={[WINDOW[0] + 14, WINDOW[1] + 24]} y={302} />
    <node y={306}>
      <Pet />
    </node>
    <node y={96}>
      <Words link="cultivateLevel" rich fontSize={26} align="left" x={-306} room={290} />
      <Bar link="scheduleBar" caption="scheduleLabel" look="teal" width={250} height={26} x={120} />
      <OddsButton x={290} />
    </node>
    <Words k="UIPetCultivate_2" look="dim" fontSize={25} y={44} />
    {[0, 1, 2, 3].map(place => (
      <PassiveToKeep link="cultivateGroup" y={-12 - place * 78} />
    ))}
    <Layout gap={16} height={56} x={-158} y={-344}>
      <Price icon="icon_prop_dj_21" count="pillCount" />
      <Price link="lockCost" icon="icon_prop_dj_22" count="lockCount" />
    </Layout>
    <PushButton link="cultivate" k="UIPetCultivate_3" size={[296, 98]} fontSize={30} x={-158} y={-424} />
    <Words link="freeCount" fontSize={25} x={158} y={-344} />
    <PushButton link="free" look="gold" size={[296, 98]} x={158} y={-424}>
      <Words k="UIPetCultivate_4" outline="#8f4520" fontSize={30} lineHeight={1} x={30} y={4} room={204} wrap />
    </PushButton>
  </Popup>
);
