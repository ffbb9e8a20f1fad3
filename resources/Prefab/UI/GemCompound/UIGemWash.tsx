/*
 * Builds the popup in which a gem is washed: the gem on turning rays, two result cards joined by
 * an arrow, the cost, a row of buttons and a bag of gems on a sheet below. The markup settles
 * places, sizes and starting states, while UIGemWash sits on the popup and WashItem on each card.
 * Parts that carry a link have a name to be found by; the others are plain decoration. Positions
 * count from the middle of the parent, with y growing upwards.
 */
import { Popup, Sheet } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Bag } from '#blocks/Gear';
import { GemSlot } from '#blocks/Gems';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { Turning } from '#frame/widgets/Turning';
import { UIGemWash } from '#gems/screens/UIGemWash';
import { WashItem } from '#gems/screens/WashItem';

/**
 * Shared by the live cards and the faint copies behind them, so a new picture changes both
 * together.
 */
const CARD = 'Texture/GemCompound/GemWash/bsxs_bg_1';

/**
 * The star sits over the upper right corner: with its middle at 128 and a width of 44 it reaches
 * 150, five past the card's edge at 145. Both texts keep to a room of 250 inside the width of 290.
 */
const Card = ({ x }: NodeProps) => (
  <node link="washGroup" x={x} with={WashItem}>
    <Sprite link="bg" size={[290, 130]} picture={CARD} />
    <Words link="washName" fontSize={22} y={34} room={250} />
    <Words link="des" fontSize={25} y={-12} room={250} />
    <Sprite link="newFlag" picture={`${kit}star_on`} size={[44, 44]} x={128} y={46} />
  </node>
);

/**
 * The two faint sprites have the size and x of the live cards, so a place still shows when its
 * card in washFather is hidden. Move both sets together. The four buttons with their gaps need 250
 * + 250 + 230 + 230 + 90 = 1050, more than the popup's 700, so the row fits only while some are
 * hidden.
 */
export default () => (
  <Popup with={UIGemWash} title="UIGemWash_3" size={[700, 1130]}>
    <Sprite
      picture={`${kit}rays`}
      size={[420, 420]}
      y={390}
      tint={0x6fe0c8}
      opacity={140}
      with={[Turning, { speed: 8 }]}
    />
    <GemSlot link="finishGem" side={146} y={400} />
    <Puppet link="levelUpEffect" skeleton="spine/Effect/strengthening" y={400} active={false} />
    <Words k="UIGemWash_2" look="dim" fontSize={23} y={292} room={600} />
    <node y={200}>
      {[-162, 162].map(x => (
        <Sprite picture={CARD} size={[290, 130]} x={x} opacity={110} />
      ))}
      <Sprite picture={`${kit}arrow_right`} size={[46, 46]} />
      <node link="washFather">
        <Card x={-162} />
        <Card x={162} />
      </node>
    </node>
    <Layout gap={8} height={44} y={106}>
      <Sprite picture="Texture/PropIcon/icon_prop_dj_12" size={[44, 44]} />
      <Words link="consume" rich fontSize={27} />
    </Layout>
    <Layout gap={30} height={88} y={34}>
      <PushButton link="putIn" look="violet" k="UIGemWash_1" size={[250, 88]} />
      <PushButton link="wash" k="UIGemWash_3" size={[250, 88]} hesitates />
      <PushButton link="retain" look="violet" k="UIGemWash_4" size={[230, 88]} hesitates />
      <PushButton link="replace" look="jade" k="UIGemWash_5" size={[230, 88]} hesitates />
    </Layout>
    <Sheet size={[652, 490]} y={-286}>
      <Words k="UIGemCompound_3" look="paper" fontSize={26} y={216} room={600} />
      <Bag link="bag" width={634} height={410} y={-16} row={112} cell={() => <GemSlot link="items" />} />
    </Sheet>
  </Popup>
);
