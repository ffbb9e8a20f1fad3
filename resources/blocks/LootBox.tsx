import { Loot } from '#battle/screens/Loot';
import { Layout } from '#engine/controls/Layout';
import { ScrollView } from '#engine/controls/ScrollView';
import type { NodeProps } from '#engine/jsx-runtime';
import { Mask } from '#engine/visuals/Mask';
import { Words } from './Words';

/** Room for what a battle has brought, found under "loot"; it scrolls when there is more. */
export const LootBox = ({ size: [width, height] = [584, 300], ...props }: NodeProps) => (
  <node link="loot" {...props} with={Loot}>
    <ScrollView size={[width, height]} with={Mask}>
      <Layout
        link="content awardGroup"
        direction="wrap"
        gap={10}
        padding={[14, 10, 14, 10]}
        anchor={[0.5, 1]}
        width={width}
      />
    </ScrollView>
    <Words link="empty" k="UIBattleBackpack_2" look="paper" fontSize={28} room={width - 40} />
  </node>
);
