import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { Turning } from '#frame/widgets/Turning';
import { Popup, type PopupProps } from './Boards';
import { PushButton } from './Buttons';
import { kit } from './kit';
import { Words } from './Words';

interface OfferProps extends Pick<PopupProps, 'plaque'>, NodeProps {
  title: string;
  /** What can be had; without it the screen shows it on "icon". */
  icon?: string;
}

/** A popup with one thing that can be had so many times a day; it needs a button, 176 below its middle. */
export const Offer = ({ title, icon = '', children, ...screen }: OfferProps) => (
  <Popup {...screen} title={title} size={[580, 560]} paper>
    <Sprite picture={`${kit}rays`} size={[330, 330]} y={66} tint={0xffb35a} opacity={170} with={Turning} />
    <Sprite link="icon" picture={icon} size={[176, 176]} y={72} />
    <Words link="adCount count" fontSize={46} y={-18} />
    <Words link="adResidueCount residueCount" look="paper" fontSize={25} y={-88} room={480} />
    {children}
  </Popup>
);

/** The same for a video. */
export const VideoOffer = ({ children, ...offer }: OfferProps) => (
  <Offer {...offer}>
    <PushButton link="ad" look="gold" k="UIAttachQuick_2" y={-176} size={[270, 96]} />
    {children}
  </Offer>
);

/** The price in VIP points is found under "money". */
export const BuyForPoints = () => (
  <PushButton link="buy" caption="money" icon="Texture/PropIcon/gbsd_icon_1" y={-176} size={[270, 96]} />
);
