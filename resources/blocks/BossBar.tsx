import { UIPassiveBuff } from '#battle/effects/UIPassiveBuff';
import { BossHpItem } from '#battle/enemies/BossHpItem';
import { Layout } from '#engine/controls/Layout';
import { ProgressBar } from '#engine/controls/ProgressBar';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { Bar } from './Bars';
import { kit } from './kit';
import { Words } from './Words';

const WIDTH = 520;
const HEIGHT = 30;

/** The boss's bar on the battle screen; one bar lies on top of the next. */
export const BossBar = (props: NodeProps) => (
  <node {...props} with={BossHpItem}>
    <ProgressBar link="progress" size={[WIDTH, HEIGHT]}>
      <Sprite picture={`${kit}trough`} size={[WIDTH + 12, HEIGHT + 12]} />
      <Sprite link="subProgressSprite" picture={`${kit}bar_white`} size={[WIDTH, HEIGHT]} />
      <Sprite
        link="bar progressSprite"
        picture={`${kit}bar_white`}
        anchor={[0, 0.5]}
        x={-WIDTH / 2}
        size={[WIDTH, HEIGHT]}
      />
    </ProgressBar>
    <Words link="hpText" text="" fontSize={30} x={WIDTH / 2 - 34} />
    <Bar link="toughnessProgress" look="gold" width={WIDTH * 0.72} height={10} y={-28} />
    <node link="uiPassiveBuff" y={-66} with={[UIPassiveBuff, [Layout, { gap: 6 }]]} />
  </node>
);
