import { Bar } from '#blocks/Bars';
import { Plate, Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { ItemSlot } from '#blocks/Items';
import { kit } from '#blocks/kit';
import { Tick } from '#blocks/Tick';
import { Words } from '#blocks/Words';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { CollectionAward } from '#features/tomb/screens/CollectionAward';
import { CollectionAwardItem } from '#features/tomb/screens/CollectionAwardItem';
import { UICollectionPopup } from '#features/tomb/screens/UICollectionPopup';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Flotage } from '#frame/widgets/Flotage';
import { Turning } from '#frame/widgets/Turning';

/** Bubbles fill an upper row first, then a lower one. */
const BUBBLES = [90, 0].flatMap(y => [-2, -1, 0, 1, 2].map(i => ({ x: i * 122, y })));

const Bubble = ({ x, y }: { x: number; y: number }) => (
  <node link="collectionAwardList" x={x} y={y} with={CollectionAward}>
    <ButtonExt link="awardBtn" size={[92, 92]}>
      <Sprite picture={`${kit}glow`} glow size={[130, 130]} tint={0x8fe0ff} />
      <Sprite picture={`${kit}medallion`} size={[88, 88]} opacity={170} />
      <Sprite picture="Texture/Common/icon/ty_icon_6" size={[52, 50]} />
    </ButtonExt>
  </node>
);

export default () => (
  <Popup title="UICollectionPopup_1" size={[690, 1090]} with={UICollectionPopup} around="bgBtn">
    <node y={316}>
      <Sprite picture={`${kit}rays`} size={[470, 470]} tint={0xb48aff} opacity={150} with={Turning} />
      <node with={Flotage}>
        <Sprite link="iconEffect" size={[230, 230]} />
      </node>
      <Words link="collectionName" look="headline" fontSize={42} y={156} room={560} />
    </node>
    <node y={266}>
      {BUBBLES.map(place => (
        <Bubble {...place} />
      ))}
    </node>
    <Plate size={[630, 126]} y={112}>
      <Words link="level" look="headline" fontSize={38} x={-254} y={4} room={110} />
      <Bar link="scheduleBar" caption="scheduleLabel" look="violet" width={330} height={30} x={-18} y={4} />
      <ItemSlot link="awardItem" side={92} x={232} y={4} />
    </Plate>
    <Plate size={[630, 168]} y={-46}>
      {[-200, 0, 200].map(x => (
        <Words link="stats" fontSize={25} x={x} y={46} room={190} />
      ))}
      <Words link="effect" look="gain" fontSize={28} y={2} room={590} />
      <Words link="hint" look="dim" fontSize={21} y={-42} room={590} />
      <Puppet link="burst" skeleton="spine/Effect/fanfare" scale={0.5} />
    </Plate>
    {[-130, 0, 130].map(x => (
      <ItemSlot link="propGroup" side={106} x={x} y={-214} with={CollectionAwardItem}>
        <Sprite link="select" picture={`${kit}chosen`} size={[128, 128]} />
      </ItemSlot>
    ))}
    <Tick link="toggle" k="UICollectionPopup_3" width={330} x={0} y={-322} />
    <PushButton link="giveGift" look="red" k="UICollectionPopup_2" size={[300, 104]} y={-428}>
      <Sprite link="red" picture={`${kit}red_point`} x={138} y={40} />
    </PushButton>
  </Popup>
);
