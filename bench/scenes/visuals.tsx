/*
 * Sets the kinds of visuals side by side on one screen, to be judged by eye. Many pieces are
 * variations of a neighbour: the same star whole, filled from the side, filled upwards, tiled and
 * tinted, or the same hero idle and then running, mirrored and grey. The two gold bars are filled
 * to 0.06 and 0.6, which is 8.4 and 84 of 140, so the very short fill can be seen as well. Places
 * inside the board count from its centre at y = 200, so its stars at -160 stand at 40 in the
 * scene. Only the Wanderer has code of its own here.
 */
import { Bar } from '#blocks/Bars';
import { Board, Plaque, Sheet } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Words } from '#blocks/Words';
import { Component } from '#engine/Component';
import { Puppet } from '#engine/skeleton/Puppet';
import { Darkness } from '#engine/visuals/Darkness';
import { Drift } from '#engine/visuals/Drift';
import { FilledImage } from '#engine/visuals/FilledImage';
import { Gradient } from '#engine/visuals/Gradient';
import { Label } from '#engine/visuals/Label';
import { Mask } from '#engine/visuals/Mask';
import { Plain } from '#engine/visuals/Plain';
import { RichText } from '#engine/visuals/RichText';
import { Sprite } from '#engine/visuals/Sprite';
import { Streak } from '#engine/visuals/Streak';

/**
 * Ends with a slash, since the names are appended directly: star_on becomes
 * Texture/Common/kit/star_on.
 */
const kit = 'Texture/Common/kit/';

/** Flies in a circle. */
class Wanderer extends Component {
  /**
   * The angle in radians. It grows without being wrapped, which sine and cosine do not mind.
   */
  private turned = 0;

  override update(dt: number): void {
    // Six radians a second make a full circle in about 1.05 seconds; a frame of 1/60 second turns
    // it by 0.1, some 9 units along the way.
    this.turned += dt * 6;
    // Worked out from the angle each time instead of added to the last place, so that no error
    // builds up. The centre lies at (0, -520) and y swings between -610 and -430, which gives the
    // Streak inside a moving node to follow.
    this.node.position = { x: Math.cos(this.turned) * 90, y: Math.sin(this.turned) * 90 - 520 };
  }
}

/** One of everything that can be seen. */
export default () => (
  <node size={[750, 1334]}>
    <Board size={[640, 700]} y={200}>
      <Plaque width={420} y={340}>
        <Words text="枯竹古寺" look="title" fontSize={42} />
      </Plaque>
      <Sheet size={[560, 200]} y={180}>
        <Words
          text="A cold night falls. The lanterns sway, and something with too many teeth sniffs at the temple gate."
          look="paper"
          room={500}
          wrap
        />
      </Sheet>
      <PushButton look="red" text="Begin" x={-170} y={0} />
      <PushButton look="jade" text="开始降妖" x={70} y={0} grey />
      <Bar look="green" width={240} x={-170} y={-90} />
      <Sprite picture={`${kit}star_on`} x={-260} y={-160} />
      <Sprite
        picture={`${kit}star_on`}
        x={-200}
        y={-160}
        kind="filled"
        fill={{ direction: 'right', start: 0, range: 0.5 }}
      />
      <Sprite picture={`${kit}star_on`} x={-140} y={-160} fill={{ direction: 'up', start: 0, range: 0.5 }} />
      <FilledImage picture={`${kit}bar_gold`} x={60} y={-90} size={[140, 24]} fillAmount={0.06} />
      <FilledImage picture={`${kit}bar_gold`} x={220} y={-90} size={[140, 24]} fillAmount={0.6} />
      <Sprite picture={`${kit}medallion`} x={-60} y={-170} fill={{ direction: 'clockwise', start: 0.1, range: 0.7 }} />
      <Sprite picture={`${kit}star_on`} x={120} y={-170} size={[150, 100]} kind="tiled" />
      <Sprite picture={`${kit}star_on`} x={250} y={-160} angle={30} tint={0xff8888} opacity={150} />
      <Plain color="#d93a33" radius={20} size={[100, 60]} x={-240} y={-260} />
      <Mask size={[100, 60]} x={-100} y={-260}>
        <Plain color="#3fcf9a" size={[80, 80]} x={40} angle={45} />
      </Mask>
      <Label
        text="123,456"
        fontSize={66}
        font="title"
        gradient={['#fffde0', '#ffd65a', '#e8602a']}
        outline={{ color: '#1a1230', width: 8 }}
        x={120}
        y={-270}
      />
    </Board>
    <Darkness size={[1200, 520]} x={100} y={-430} cone={{ direction: 180, inner: 40, outer: 80 }} />
    <RichText
      y={-190}
      text={
        '<outline color=black width=3>Gain <color=#EDAD3F>12%</color> <u>attack</u> from</outline>\n<size=36>the moon</size>'
      }
    />
    <Gradient
      stops={[
        [0, '#1d2668'],
        [0.6, '#c98fc0'],
        [1, '#c98fc0', 0],
      ]}
      size={[200, 160]}
      x={-250}
      y={-600}
    />
    <Drift
      picture="Texture/Air/leaf"
      count={5}
      size={[750, 300]}
      y={-500}
      from={[[0, 0, 750]]}
      way={[-100, 300]}
      turn={40}
    />
    <Wanderer>
      <Streak />
    </Wanderer>
    <Puppet skeleton="spine/Role/Hero/hero_1" idle="idle" x={-150} y={-480} />
    <Puppet skeleton="spine/Role/Hero/hero_1" idle="run" x={150} y={-480} scale={[-0.7, 0.7]} grey />
  </node>
);
