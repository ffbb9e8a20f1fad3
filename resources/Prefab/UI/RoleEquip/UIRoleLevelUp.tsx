import { Board, Screen, Shade, Sheet } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { Glide } from '#frame/widgets/Glide';
import { Turning } from '#frame/widgets/Turning';
import { LevelUpItem } from '#hero/screens/LevelUpItem';
import { UIRoleLevelUp } from '#hero/screens/UIRoleLevelUp';

const Gain = (props: NodeProps) => (
  <LevelUpItem {...props} size={[184, 84]}>
    <Sprite link="bg" size={[184, 84]} picture="Texture/RoleEquip/LevelUp/djts_bg_1" />
    <Sprite link="icon" size={[52, 52]} x={-58} y={3} />
    <Words link="gain" fontSize={25} x={24} y={3} room={112} />
  </LevelUpItem>
);

const Choice = ({ y, children }: NodeProps) => (
  <node y={y}>
    <Sheet size={[620, 226]} />
    {children}
  </node>
);

export default () => (
  <Screen with={UIRoleLevelUp}>
    <Shade />
    <Sprite picture={`${kit}rays`} size={[1300, 1300]} y={330} tint={0xffd98a} with={Turning} />
    <Puppet link="anim" skeleton="spine/Effect/fanfare" y={330} />
    <Sprite picture={`${kit}medallion`} size={[230, 234]} y={330} />
    <Words text="Lv" fontSize={34} y={396} />
    <Words link="level" look="headline" fontSize={92} y={314} room={190} />
    <node opacity={0} y={-110} with={[Glide, { opacity: 255, seconds: 0.2, after: 0.3 }]}>
      <Board size={[690, 640]}>
        <Words k="UIRoleLevelUp_3" fontSize={31} y={266} room={560} />
        <Choice y={118}>
          <Gain link="levelUpItem" y={50} />
          <PushButton link="levelUp" k="UIPet_7" size={[260, 88]} y={-52} />
        </Choice>
        <Choice y={-132}>
          <Layout gap={10} height={84} y={50}>
            <Gain link="levelUpGroup" />
            <Gain link="levelUpGroup" />
            <Gain link="levelUpGroup" />
          </Layout>
          <PushButton link="adLevel" look="gold" k="UIRoleLevelUp_1" size={[300, 88]} y={-52} />
        </Choice>
      </Board>
    </node>
  </Screen>
);
