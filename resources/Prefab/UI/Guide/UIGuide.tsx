/*
 * Lays out the screen that leads a player by the hand: a dimmed view, two speakers behind a text
 * box, and a finger with rings of light at the wanted spot. UIGuide sits on the screen, and every
 * part it may need has a link. The order of the children matters, because guideGroup comes before
 * the dim layer and the touch area comes last, across everything.
 */
import { Screen, Sheet } from '#blocks/Boards';
import { everywhere } from '#blocks/everywhere';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Puppet } from '#engine/skeleton/Puppet';
import { TouchArea } from '#engine/touch/TouchArea';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import { Glide } from '#frame/widgets/Glide';
import { UIGuide } from '#guides/UIGuide';

/**
 * Ends in a slash because the skeleton's name is joined straight to it.
 */
const people = 'spine/Role/People/';

/** Size of the text box; the speakers stand behind its ends. */
const BOX = [700, 204] as const;

/**
 * Inner positions derive from BOX, so the text follows a new size: it starts at -350 + 40 = -310
 * and its room of 700 - 80 = 620 ends it at 310, leaving 40 on both sides. The name plate is
 * centred on the upper edge, at 204 / 2 = 102. The negative x scale mirrors the left speaker so
 * that the two differ in facing.
 */
const Dialogue = () => (
  <node link="guideTip">
    <Puppet link="leftRole" skeleton={`${people}juniorBrother`} idle="talk" x={-230} y={-318} scale={[-0.68, 0.68]} />
    <Puppet link="rightRole" skeleton={`${people}seniorSister`} idle="talk" x={230} y={-318} scale={0.68} />
    <Sheet link="tipBg" y={-330} size={BOX}>
      <Words
        link="tipText"
        look="story"
        fontSize={34}
        align="left"
        x={-BOX[0] / 2 + 40}
        y={2}
        room={BOX[0] - 80}
        wrap
      />
      <Sprite link="namePlate" picture={`${kit}plate`} size={[250, 62]} x={-196} y={BOX[1] / 2}>
        <Words link="nameLabel" look="title" fontSize={30} y={3} room={220} />
      </Sprite>
      <Words k="UIGuide_1" look="paper" fontSize={19} align="right" x={BOX[0] / 2 - 56} y={-BOX[1] / 2 + 26} />
      <Sprite
        picture={`${kit}arrow_down`}
        size={[26, 26]}
        x={BOX[0] / 2 - 38}
        y={-BOX[1] / 2 + 30}
        with={[Glide, { up: -7, seconds: 0.7, repeats: true, easing: 'sineOut' }]}
      />
    </Sheet>
  </node>
);

/** Light spreads from where the tap is wanted. */
const Ripple = ({ after }: { after: number }) => (
  <Sprite
    picture={`${kit}glow`}
    tint={0xffe07a}
    scale={0.3}
    with={[Glide, { scale: 1.15, opacity: 0, seconds: 1.1, after, repeats: true, easing: 'quadOut' }]}
  />
);

/**
 * The origin of finger is the spot to tap. Both ripples start there, the second 0.4 seconds later,
 * while the picture is shifted and turned beside it. The hand has a node of its own, so it can
 * move without dragging the ripples along.
 */
const Hand = () => (
  <node link="finger">
    <Ripple after={0} />
    <Ripple after={0.4} />
    <node link="hand">
      <Sprite picture={`${kit}finger`} x={44} y={-66} angle={30} />
    </node>
  </node>
);

/**
 * Everything that spans the screen uses the same edges, so the dim layer and the touch area cover
 * the same surface.
 */
export default () => (
  <Screen with={UIGuide}>
    <node link="guideGroup" edges={everywhere} />
    <Plain link="bg" edges={everywhere} opacity={96} />
    <Dialogue />
    <Hand />
    <TouchArea link="shade" edges={everywhere} />
  </Screen>
);
