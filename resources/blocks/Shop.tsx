import { Layout } from '#engine/controls/Layout';
import { ScrollView } from '#engine/controls/ScrollView';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Mask } from '#engine/visuals/Mask';
import { Sprite } from '#engine/visuals/Sprite';
import { OfferList } from '#features/shop/screens/OfferList';
import { Shopkeeper } from '#features/shop/screens/Shopkeeper';
import { ShoppingMallItem } from '#features/shop/screens/ShoppingMallItem';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Glide } from '#frame/widgets/Glide';
import { Plate } from './Boards';
import { everywhere } from './everywhere';
import { ItemSlot } from './Items';
import { kit } from './kit';
import { Speech } from './Speech';
import { Words } from './Words';

/** The merchant in his stall, and what he says. The counter, whose edge is at the origin, belongs in front of him. */
export const Keeper = (props: NodeProps) => (
  <node {...props} with={Shopkeeper}>
    <Sprite picture="Texture/ShoppingMall/stall" anchor={[0.5, 16 / 360]} />
    <node x={-222}>
      <Puppet link="figure" scale={0.95} />
    </node>
    <Speech link="speech" width={430} x={-56} y={70} />
  </node>
);

const CARD = [216, 300] as const;

/** A card with an offer and its price. */
export const OfferCard = () => (
  <node size={CARD} with={ShoppingMallItem}>
    <Sprite picture={`${kit}board_plain`} size={[CARD[0] + 6, CARD[1] + 8]} />
    <Words link="residueCount" look="dim" fontSize={19} y={126} room={184} />
    <ItemSlot link="awardItem" side={112} y={53}>
      <Words link="goodsName" fontSize={20} lineHeight={1.05} y={-81} room={200} wrap />
    </ItemSlot>
    <ButtonExt link="buy" size={[188, 80]} y={-103} hesitates>
      <Sprite link="buySprite" size={[230, 93]} scale={0.82} />
      <Sprite link="buyIcon" size={[38, 38]} x={-54} y={3} />
      <Words link="money" fontSize={30} x={20} y={3} room={100} />
    </ButtonExt>
    <node link="shade">
      <Sprite picture={`${kit}board_plain`} size={[CARD[0] + 6, CARD[1] + 8]} tint={0x1a1230} opacity={150} />
    </node>
    <node link="empty" angle={12} y={50} scale={1.6} with={[Glide, { scale: 1, seconds: 0.18, easing: 'quadIn' }]}>
      <Sprite picture="Texture/ShoppingMall/sold_out" />
      <Words k="ShoppingMallItem_n_8" look="paper" color="#ffe9c8" fontSize={34} room={150} />
    </node>
    <Sprite link="red" picture={`${kit}red_point`} x={86} y={-72} />
    <ButtonExt link="vipShade" size={CARD} isBool={false}>
      <Sprite picture={`${kit}board_plain`} size={[CARD[0] + 6, CARD[1] + 8]} tint={0x1a1230} opacity={175} />
      <Sprite picture={`${kit}lock`} y={53} />
      <Plate size={[206, 70]} y={-32}>
        <Words k="ShoppingMallItem_n_7" fontSize={23} lineHeight={1} y={3} room={180} />
      </Plate>
    </ButtonExt>
  </node>
);

/** The cards of all offers of a shop, three in a row. */
export const Offers = ({ shop, width = 680, ...props }: NodeProps & { shop: number }) => (
  <node {...props} width={width} with={[OfferList, { shop }]}>
    <ScrollView link="list" edges={everywhere} with={Mask}>
      <Layout
        link="content itemGroup"
        direction="wrap"
        justify="start"
        gap={12}
        padding={[4, 10, 4, 14]}
        anchor={[0.5, 1]}
        width={width}
      />
    </ScrollView>
  </node>
);
