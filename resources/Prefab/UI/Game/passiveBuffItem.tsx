import { PassiveBuffItem } from '#battle/states/PassiveBuffItem';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';

const size = [56, 56] as const;

/** The icon of something that is at work: its shadow shrinks clockwise as the time runs out. */
export default () => (
  <node link="btn" size={size} with={[PassiveBuffItem, ButtonExt]}>
    <Sprite link="icon" size={size} />
    <Sprite
      link="cd"
      picture="Texture/BattleBuffIcon/shade"
      size={size}
      fill={{ direction: 'clockwise', start: 0, range: 1 }}
      active={false}
    />
    <Words link="count" text="" fontSize={22} y={-20} active={false} />
  </node>
);
