import type { NodeProps } from '../../src/engine/jsx-runtime';
import { Sprite } from '../../src/engine/visuals/Sprite';
import { Turning } from '../../src/frame/widgets/Turning';
import { Popup } from './Boards';
import { PushButton } from './Buttons';
import { Words } from './Words';

interface OfferProps extends NodeProps {
  title: string;
  /** What the video brings. */
  icon: string;
}

/** A popup with one thing that can be had for a video. */
export const VideoOffer = ({ title, icon, children, ...screen }: OfferProps) => (
  <Popup {...screen} title={title} size={[580, 560]} paper>
    <Sprite picture="Texture/Common/kit/rays" size={[330, 330]} y={66} tint={0xffb35a} opacity={170} with={Turning} />
    <Sprite picture={icon} size={[176, 176]} y={72} />
    <Words link="adCount" fontSize={46} y={-18} />
    <Words link="adResidueCount" look="paper" fontSize={25} y={-88} room={480} />
    <PushButton link="ad" look="gold" k="UIAttachQuick_2" y={-176} size={[270, 96]} />
    {children}
  </Popup>
);
