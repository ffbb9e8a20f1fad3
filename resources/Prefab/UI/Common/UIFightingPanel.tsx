import { Screen } from '#blocks/Boards';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { UIFightItem } from '#hero/screens/UIFightItem';
import { UIFightingPanel } from '#hero/screens/UIFightingPanel';

export default () => (
  <Screen with={UIFightingPanel}>
    <node link="fightItem" y={370} with={UIFightItem}>
      <Sprite picture={`${kit}headline_ink`} size={[600, 130]} opacity={225} />
      <Puppet link="anim" />
      <Layout gap={14} height={60} y={4}>
        <Words link="fightingText" look="title" fontSize={52} />
        <Words link="addFightingText" outline="#fff6dc" fontSize={34} />
      </Layout>
    </node>
  </Screen>
);
