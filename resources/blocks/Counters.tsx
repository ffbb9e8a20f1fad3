import type { NodeProps, With } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { Physical } from '#features/stamina/screens/Physical';
import { isThere } from '#frame/screens/isThere';
import { UIID } from '#frame/screens/UIID';
import { AutoSafeArea } from '#frame/widgets/AutoSafeArea';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Diamond } from '#items/wallet/Diamond';
import { GoldItem } from '#items/wallet/GoldItem';
import { kit } from './kit';
import { Words } from './Words';

interface CounterProps extends NodeProps {
  /** The class that knows the amount. */
  with: With;
  icon: string;
  /** Where more can be had. */
  shop?: UIID;
  width?: number;
}

/** An amount with its picture. The origin is the picture: that is where things fly to. */
export function Counter({ icon, shop, width = 206, with: kind, children, ...props }: CounterProps) {
  const canBuy = shop !== undefined && isThere(shop);
  const room = width - (canBuy ? 110 : 70);
  return (
    <node {...props} with={kind}>
      <ButtonExt link={canBuy ? 'bgBtn' : ''} interactable={canBuy} size={[width, 80]} anchor={[26 / width, 0.5]}>
        <Sprite picture={`${kit}chip`} size={[width - 12, 52]} x={width / 2 - 20} />
        <Words link="text" fontSize={26} x={34 + room / 2} room={room} />
        <Sprite picture={icon} size={[60, 60]} />
        {canBuy && <Sprite picture={`${kit}plus`} size={[38, 38]} x={width - 52} />}
      </ButtonExt>
      {children}
    </node>
  );
}

const stamina = {
  link: 'stamina',
  with: Physical,
  icon: `${kit}purse_stamina`,
  shop: UIID.UIPhysicalPower,
};

/** What the player has, along the upper edge of the hub's pages. Where stamina is of no use, another counter takes its place. */
export const Purse = ({ first }: { first?: Omit<CounterProps, 'x'> }) => (
  <node size={[750, 80]} edges={{ top: 8, centerX: 0 }} with={AutoSafeArea}>
    <Counter {...(first ?? stamina)} x={-325} />
    <Counter with={GoldItem} icon={`${kit}purse_coins`} shop={UIID.UIGold} x={-78}>
      <ButtonExt link="gm" size={[64, 80]} active={false} />
    </Counter>
    <Counter with={Diamond} icon={`${kit}purse_stones`} shop={UIID.UIDiamond} x={174} />
  </node>
);
