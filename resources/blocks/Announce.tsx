import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { Turning } from '#frame/widgets/Turning';
import { PartnerPlace } from '#partners/screens/PartnerPlace';
import { Around, Plaque, Screen, Shade, TapToClose } from './Boards';
import { kit } from './kit';
import { Words } from './Words';

/**
 * One new thing in the middle of the night, in light of its colour; its class, an `Announcement`, comes in `with`. More about it finds
 * room around the point below its name.
 */
export const Announce = ({ light, rays, children, ...screen }: NodeProps & { light: number; rays: number }) => (
  <Screen {...screen}>
    <Shade />
    <Around leadsOn />
    <node y={60}>
      <Sprite picture={`${kit}rays`} size={[900, 900]} tint={rays} with={Turning} />
      <Sprite picture={`${kit}glow`} glow size={[560, 560]} tint={light} />
      <Puppet link="anim" skeleton="spine/Effect/fanfare" scale={0.7} />
      <node link="iconFather">
        <Sprite link="propIcon" size={[190, 190]} />
        <Plaque caption="propName" width={460} y={-176} />
      </node>
    </node>
    <node y={-264}>{children}</node>
    <TapToClose y={children ? -400 : -250} />
  </Screen>
);

/** Somebody steps into golden light, below a great word and above his name (`roleName`). More about him finds room below that. */
export const Debut = ({ headline, children, ...screen }: NodeProps & { headline: string }) => (
  <Screen {...screen}>
    <Shade />
    <Around leadsOn />
    <Sprite picture={`${kit}rays`} size={[1300, 1300]} y={90} tint={0xffd98a} with={Turning} />
    <Sprite picture={`${kit}glow`} glow size={[760, 760]} y={90} tint={0xffa84a} />
    <Words k={headline} look="headline" fontSize={84} y={490} room={660} />
    <PartnerPlace link="rolePos" y={-120} scale={1.9} />
    <Plaque caption="roleName" width={400} y={-190} />
    {children}
    <TapToClose y={-510} />
  </Screen>
);
