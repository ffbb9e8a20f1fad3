import { BossHpItem } from '#battle/enemies/BossHpItem';
import { UIPassiveBuff } from '#battle/states/UIPassiveBuff';
import { Layout } from '#engine/controls/Layout';
import { ProgressBar } from '#engine/controls/ProgressBar';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { Bar } from './Bars';
import { kit } from './kit';
import { Words } from './Words';

/** The boss's bar on the battle screen; one bar lies on top of the next. */
export const BossBar = (props: NodeProps) => (
  <node {...props} with={BossHpItem}>
    <ProgressBar link="progress" size={[452, 28]}>
      <Sprite picture={`${kit}trough`} size={[464, 40]} />
      <Sprite link="subProgressSprite" picture={`${kit}bar_white`} size={[452, 28]} />
      <Sprite link="bar progressSprite" picture={`${kit}bar_white`} anchor={[0, 0.5]} x={-226} size={[452, 28]} />
    </ProgressBar>
    <Words link="bossName" fontSize={26} y={32} color="#f6dcff" room={380} />
    <Words link="hpText" fontSize={24} x={196} room={60} />
    <Bar link="toughnessProgress" look="gold" x={24} y={-24} width={380} height={8} />
    <Sprite picture={`${kit}boss_seal`} x={-248} size={[84, 84]} />
    <Words k="UIBattle_2" look="warning" fontSize={20} x={-248} y={-52} room={110} oneLine />
    <node
      link="uiPassiveBuff"
      x={226}
      y={-58}
      anchor={[1, 0.5]}
      scale={0.82}
      with={[UIPassiveBuff, [Layout, { gap: 6 }]]}
    />
  </node>
);
