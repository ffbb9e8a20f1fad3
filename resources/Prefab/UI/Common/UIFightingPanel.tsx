import { Screen } from '#blocks/Boards';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { AutoSafeArea } from '#frame/widgets/AutoSafeArea';
import { UIFightItem } from '#hero/screens/UIFightItem';
import { UIFightingPanel } from '#hero/screens/UIFightingPanel';

export default () => (
  <Screen with={UIFightingPanel}>
    <node link="usualPlace" y={370} />
    <node link="chest" edges={{ top: 422, centerX: 0 }} with={AutoSafeArea} />
    <node link="fightItem" with={UIFightItem}>
      <Sprite picture={`${kit}headline_ink`} size={[530, 116]} opacity={225} />
      <Puppet link="anim" scale={0.88} />
      <Layout gap={14} height={60} y={4}>
        <Words link="fightingText" look="title" fontSize={52} />
        <Words link="addFightingText" outline="#fff6dc" fontSize={34} />
      </Layout>
    </node>
  </Screen>
);
