/*
 * Lays out the spell screen: a stormy backdrop, a board with three stat gains, and five groups of
 * three spells. Each group is a node with its own PropTypeItem, while UIPropPopup is attached to
 * the whole screen. The group number, from 1 to 5, picks the row's picture and also its delay.
 */
import { Board, Plaque, Plate, Screen } from '#blocks/Boards';
import { Purse } from '#blocks/Counters';
import { everywhere } from '#blocks/everywhere';
import { SpellSlot } from '#blocks/Spells';
import { Thunderstorm } from '#blocks/Thunderstorm';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { Sprite } from '#engine/visuals/Sprite';
import { Glide } from '#frame/widgets/Glide';
import { OnTallScreens } from '#frame/widgets/OnTallScreens';
import { Turning } from '#frame/widgets/Turning';
import { CurrentPlace } from '#hub/scenery/CurrentPlace';
import { PropTypeItem } from '#spells/screens/PropTypeItem';
import { UIPropPopup } from '#spells/screens/UIPropPopup';

const art = 'Texture/Prop/';
const BOARD = [746, 1004] as const;
/**
 * Five rows without gaps take 860 of the board's 1004, which leaves room for the stats plate above
 * them.
 */
const ROW = [684, 172] as const;

/**
 * Three cells of 178 make 534, which fits to the right of the group's own icon. The name hangs
 * from its top edge, so a second line grows downward.
 */
const Spell = () => (
  <node size={[178, ROW[1]]}>
    <SpellSlot link="propGroup" side={96} y={29}>
      <Words link="lockCondition" fontSize={19} y={-36} room={120} />
      <Words link="goodsName" fontSize={19} lineHeight={0.95} anchor={[0.5, 1]} y={-48} room={176} wrap />
    </SpellSlot>
  </node>
);

/** The rows come in one after another. */
const Group = ({ group }: { group: number }) => (
  <node link="PropTypeGroup" size={ROW} with={PropTypeItem}>
    <Sprite
      picture={`${art}group_${group}`}
      size={ROW}
      x={-50}
      opacity={0}
      with={[Glide, { right: 50, opacity: 255, seconds: 0.22, after: group * 0.05, easing: 'quadOut' }]}
    >
      <Sprite link="bg" size={[92, 92]} x={-268} y={27} />
      <Words link="des" fontSize={22} lineHeight={1} x={-268} y={-48} room={134} wrap />
      <Layout x={72} gap={0} height={ROW[1]}>
        <Spell />
        <Spell />
        <Spell />
      </Layout>
    </Sprite>
  </node>
);

/**
 * The rows slide on an inner picture, from x -50 to 0, while the outer node keeps its place in the
 * column. Group 1 waits 0.05 seconds and group 5 waits 0.25, so the last one is in place at 0.47.
 * The stat labels stand at x -66, 92 and 250, 10 clear of each other. The plaque's y is 1004 / 2 +
 * 22 = 524, so it straddles the board's top edge.
 */
export default () => (
  <Screen with={UIPropPopup}>
    <CurrentPlace edges={everywhere} />
    <node edges={{ top: 0, centerX: 0 }}>
      <Thunderstorm
        bolts={[
          [-290, -400, 0.7],
          [270, -420, 0.9],
          [90, -340, 0.5],
        ]}
      />
      <Sprite picture={`${art}trigrams`} x={-100} y={-340} with={[[Turning, { speed: 6 }], OnTallScreens]} />
    </node>
    <Board size={BOARD} edges={{ bottom: 142, centerX: 0 }}>
      <Plate size={[ROW[0], 64]} y={440}>
        <Words k="UIPropPopup_2" fontSize={23} align="left" x={-322} y={3} room={176} />
        {['attack', 'defense', 'hp'].map((link, i) => (
          <Words link={link} look="gain" fontSize={23} x={-66 + i * 158} y={3} room={148} />
        ))}
      </Plate>
      <Layout direction="column" gap={0} width={ROW[0]} y={-27}>
        {[1, 2, 3, 4, 5].map(group => (
          <Group group={group} />
        ))}
      </Layout>
      <Plaque title="UIPropPopup_1" width={380} y={BOARD[1] / 2 + 22} />
    </Board>
    <Purse />
  </Screen>
);
