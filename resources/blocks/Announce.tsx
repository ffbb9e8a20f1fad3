import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Turning } from '#frame/widgets/Turning';
import { Plaque, Screen, Shade } from './Boards';
import { everywhere } from './everywhere';
import { kit } from './kit';
import { Words } from './Words';

/** One new thing in the middle of the night, in light of its colour; its class, an `Announcement`, comes in `with`. */
export const Announce = ({ light, rays, ...screen }: NodeProps & { light: number; rays: number }) => (
  <Screen {...screen}>
    <Shade />
    <ButtonExt link="bg" isBool={false} edges={everywhere} />
    <node y={60}>
      <Sprite picture={`${kit}rays`} size={[900, 900]} tint={rays} with={Turning} />
      <Sprite picture={`${kit}glow`} glow size={[560, 560]} tint={light} />
      <Puppet link="anim" skeleton="spine/Effect/fanfare" scale={0.7} />
      <node link="iconFather">
        <Sprite link="icon" size={[190, 190]} />
        <Plaque caption="propName" width={460} y={-176} />
      </node>
    </node>
    <Words k="UISetting_12" look="dim" fontSize={26} y={-250} />
  </Screen>
);
