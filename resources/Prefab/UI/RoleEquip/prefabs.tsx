import { Plate } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { GearSlot } from '#blocks/Gear';
import { LINE, SocketLine, SpiritLine, StatLine } from '#blocks/GearCards';
import { ItemSlot } from '#blocks/Items';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { HoleItem } from '#gear/screens/HoleItem';
import { WeaponentryItem } from '#gear/screens/WeaponentryItem';
import { WeaponentryStarItem } from '#gear/screens/WeaponentryStarItem';

const ROW = [580, 70] as const;

const Socket = () => (
  <HoleItem size={ROW}>
    <Plate size={[ROW[0], 76]} />
    <node link="bg">
      <ItemSlot link="awardItem" side={58} x={-250} y={3} />
      <Words link="des" fontSize={24} align="left" x={-208} y={3} room={290} />
      <PushButton link="inlay" look="jade" k="holeItem_1" size={[160, 62]} x={200} y={3} />
      <PushButton link="change" look="violet" k="EquipInfoItem_6" size={[160, 62]} x={200} y={3} />
    </node>
    <node link="shade">
      <Sprite picture={`${kit}lock`} size={[34, 42]} x={-250} y={3} />
      <Words k="holeItem_2" look="dim" fontSize={24} align="left" x={-208} y={3} />
    </node>
  </HoleItem>
);

const Effect = () => (
  <WeaponentryItem size={[LINE, 50]}>
    <ButtonExt link="openDesBtn" isBool={false} size={[LINE, 50]}>
      <Sprite link="quality" size={[34, 37]} x={-130} />
      <Words link="des" look="paper" rich fontSize={19} align="left" x={-106} room={250} lineHeight={1.15} wrap />
      <Sprite link="lock" picture={`${kit}lock`} size={[24, 29]} x={-130} />
    </ButtonExt>
  </WeaponentryItem>
);

const Awakening = () => (
  <WeaponentryStarItem size={[LINE, 42]}>
    <Sprite picture={`${kit}star_on`} size={[38, 38]} x={-130} />
    <Words link="starNumber" fontSize={18} x={-130} y={-1} />
    <Words link="des" look="paper" rich fontSize={19} align="left" x={-106} room={250} lineHeight={1.15} wrap />
    <Sprite link="shade" picture={`${kit}star_off`} size={[38, 38]} x={-130} />
  </WeaponentryStarItem>
);

/** Rows and cells that the hero's screens fill their lists with. */
export default {
  EquipItem: () => <GearSlot />,
  affixItem: StatLine,
  gemItem: SocketLine,
  giveQuickItem: SpiritLine,
  holeItem: Socket,
  weaponentryItem: Effect,
  weaponentryStarItem: Awakening,
};
