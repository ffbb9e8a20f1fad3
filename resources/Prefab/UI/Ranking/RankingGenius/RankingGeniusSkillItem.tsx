/*
 * Draws one talent in the ranking's talent tree: a glow, a button with the icon, a selection frame
 * and the name.
 */
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { RankingGeniusSkillItem } from '#features/ranking/screens/RankingGeniusSkillItem';
import { ButtonExt } from '#frame/widgets/ButtonExt';

/**
 * The parts share one centre, and the button covers just 104 of the 190 wide glow.
 */
export default () => (
  <node with={RankingGeniusSkillItem}>
    <Sprite link="fire" picture={`${kit}glow`} glow size={[190, 190]} tint={0xff9a3a} />
    <ButtonExt link="btn" size={[104, 104]}>
      <Sprite link="geniusIcon" size={[100, 100]} />
    </ButtonExt>
    <Sprite link="select" picture={`${kit}chosen`} size={[120, 120]} />
    <Words link="geniusName" fontSize={20} y={-62} room={180} />
  </node>
);
