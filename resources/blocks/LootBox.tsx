import { Loot } from '#battle/screens/Loot';
import { Layout } from '#engine/controls/Layout';
import { ScrollView } from '#engine/controls/ScrollView';
import type { NodeProps } from '#engine/jsx-runtime';
import { Mask } from '#engine/visuals/Mask';
import { Sprite } from '#engine/visuals/Sprite';
import { Words } from './Words';

/** Room for what a battle has brought, found under "loot"; it scrolls when there is more. */
export const LootBox = ({ size: [width, height] = [584, 300], ...props }: NodeProps) => (
  <node link="loot" {...props} with={Loot}>
    <ScrollView size={[width, height]} with={Mask}>
      <Layout link="content awardGroup" direction="wrap" scaled={false} gap={10} anchor={[0.5, 1]} width={width} />
    </ScrollView>
    <node link="empty">
      <Sprite picture="Texture/PropIcon/icon_box_weapon_1" size={[150, 150]} y={36} opacity={110} />
      <Words k="UIBattleBackpack_2" look="paper" fontSize={30} y={-74} room={width - 40} />
    </node>
  </node>
);
