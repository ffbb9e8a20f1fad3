import { Around, Screen, Shade } from '#blocks/Boards';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { StatueItem } from '#features/tomb/screens/StatueItem';
import { UIOpenStatue } from '#features/tomb/screens/UIOpenStatue';
import { Spray } from '#frame/widgets/Spray';
import { Turning } from '#frame/widgets/Turning';

/** A step, face down until the player taps. */
const Step = ({ x }: { x: number }) => (
  <node link="statueItemGroup" x={x} y={-330} with={StatueItem}>
    <Sprite picture={`${kit}medallion`} size={[104, 104]} />
    <Words link="question" text="?" look="headline" fontSize={56} y={2} />
    <Sprite link="right" picture={`${kit}better`} size={[62, 66]} />
    <Sprite link="wrong" picture={`${kit}minus`} size={[46, 46]} tint={0x8d86b0} />
  </node>
);

export default () => (
  <Screen with={UIOpenStatue}>
    <Shade />
    <Around link="confirm" />
    <node y={70}>
      <Sprite link="lights" picture={`${kit}rays`} glow size={[1100, 1100]} with={[Turning, { speed: 14 }]} />
      <Sprite link="lights" picture={`${kit}glow`} glow size={[760, 760]} />
      <Sprite link="lights" picture={`${kit}glow`} glow size={[420, 420]} opacity={140} />
      <Spray link="sparks" pictures={[`${kit}star_on`, `${kit}spark`]} pieces={14} across={54} up={900} aside={460} />
      <node scale={1.3}>
        <Sprite link="icon" rawSize />
      </node>
    </node>
    {[-2, -1, 0, 1, 2].map(i => (
      <Step x={i * 118} />
    ))}
    <Words link="hint" fontSize={34} y={-442} room={640} />
  </Screen>
);
