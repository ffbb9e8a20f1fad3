import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import type { With } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { ActivatedBuffFlyItem } from '#items/flights/ActivatedBuffFlyItem';
import { BuyIconFlyItem } from '#items/flights/BuyIconFlyItem';
import { FunctionFlyItem } from '#items/flights/FunctionFlyItem';
import { LivenessFlyItem } from '#items/flights/LivenessFlyItem';
import { TaoistMagicFlyItem } from '#items/flights/TaoistMagicFlyItem';

const FlyingIcon = (props: { with: With; size: number }) => (
  <node with={props.with}>
    <Sprite picture={`${kit}glow`} glow size={[props.size * 1.7, props.size * 1.7]} />
    <Sprite link="icon" size={[props.size, props.size]} />
  </node>
);

/** What flies to where it lives from now on. */
export default {
  functionFlyItem: () => <FlyingIcon with={FunctionFlyItem} size={110} />,
  activatedBuffFlyItem: () => <FlyingIcon with={ActivatedBuffFlyItem} size={100} />,
  taoistMagicFlyItem: () => <FlyingIcon with={TaoistMagicFlyItem} size={110} />,
  buyIconFlyItem: () => <FlyingIcon with={BuyIconFlyItem} size={64} />,
  energyFlyItem: () => <Sprite picture={`${kit}drop_full`} size={[44, 54]} />,
  livenessFlyItem: () => (
    <node with={LivenessFlyItem}>
      <Sprite picture={`${kit}drop_full`} size={[58, 70]} />
      <Words link="integralNumber" fontSize={30} y={-4} />
    </node>
  ),
};
