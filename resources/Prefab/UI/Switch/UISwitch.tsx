import { Screen } from '#blocks/Boards';
import { kit } from '#blocks/kit';
import { TouchArea } from '#engine/touch/TouchArea';
import { Sprite } from '#engine/visuals/Sprite';
import { UISwitch } from '#frame/screens/UISwitch';

const art = 'Texture/Switch/';
/** Wide and high enough for every window, and a little over the middle, where the wings overlap. */
const wing = [560, 1932] as const;

/** One wing of the gate; its origin is 21.5 before the edge. */
const Wing = ({ link, mirrored = false }: { link: string; mirrored?: boolean }) => (
  <node link={link} x={mirrored ? 375 : -375}>
    <node x={mirrored ? -21.5 : 21.5} scale={[mirrored ? -1 : 1, 1]}>
      <Sprite picture={`${art}boards`} kind="tiled" anchor={[1, 0.5]} size={wing} />
      <Sprite picture={`${art}edge`} anchor={[1, 0.5]} size={[44, wing[1]]} />
      <Sprite picture={`${art}lion`} x={-190} y={-20} />
      <Sprite
        picture={`${art}seal_${mirrored ? 'right' : 'left'}`}
        anchor={[mirrored ? 0 : 1, 0.5]}
        y={60}
        scale={[mirrored ? -1 : 1, 1]}
      />
      <Sprite link={mirrored ? 'rightScratch' : 'leftScratch'} picture={`${art}scratch`} x={-210} y={330} angle={24} />
    </node>
  </node>
);

export default () => (
  <Screen with={[UISwitch, TouchArea]}>
    <Wing link="left" />
    <Wing link="right" mirrored />
    <Sprite link="light" picture={`${kit}rays`} size={[900, 900]} tint={0xffb060} />
    <Sprite link="light2" picture={`${kit}glow`} size={[300, 1500]} tint={0xff9a4a} />
    <Sprite link="light3" picture={`${kit}glow`} size={[900, 900]} tint={0xffe9b0} />
    <node link="leftHandPos" x={-20} y={-420} />
    <node link="rightHandPos" x={20} y={-420} />
    <node link="leftHandEndPos" x={-96} y={-236} />
    <node link="rightHandEndPos" x={96} y={-236} />
    <Sprite link="leftHand" picture={`${art}hand`} />
    <Sprite link="rightHand" picture={`${art}hand`} scale={[-1, 1]} />
  </Screen>
);
