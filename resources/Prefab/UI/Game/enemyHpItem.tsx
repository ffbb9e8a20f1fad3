import { EnemyHpItem } from '#battle/enemies/EnemyHpItem';
import { UIPassiveBuff } from '#battle/states/UIPassiveBuff';
import { Bar } from '#blocks/Bars';
import { Layout } from '#engine/controls/Layout';

/** The bar over a demon's head. */
export default () => (
  <node with={EnemyHpItem}>
    <Bar link="subProgress" look="gold" width={84} height={8} y={-10} />
    <Bar link="progress" look="red" width={104} height={12} />
    <node
      link="uiPassiveBuff"
      y={30}
      scale={0.6}
      with={[
        [UIPassiveBuff, { isUI: false }],
        [Layout, { gap: 4 }],
      ]}
    />
  </node>
);
