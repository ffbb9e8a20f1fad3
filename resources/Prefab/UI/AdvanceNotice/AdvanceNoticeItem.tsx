import { ItemSlot } from '#blocks/Items';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Flotage } from '#frame/widgets/Flotage';
import { AdvanceNoticeItem } from '#hub/unlocks/AdvanceNoticeItem';

const SIZE = [624, 128] as const;

export default () => (
  <AdvanceNoticeItem size={SIZE}>
    <ButtonExt link="bgBtn" isBool={false} size={SIZE}>
      <Sprite link="light" picture={`${kit}chosen`} size={[630, 132]} y={3} />
      <Sprite link="bg" picture="Texture/AdvanceNotice/tgyg_bg_4" size={SIZE} />
      <Sprite link="icon" size={[88, 88]} x={-246} y={3} />
      <Words link="noticeName" fontSize={29} align="left" x={-188} y={28} room={350} />
      <Words link="noticeDes" fontSize={22} align="left" x={-188} y={-20} room={370} lineHeight={1.05} />
      <Sprite link="recommend" picture={`${kit}star_on`} size={[40, 40]} x={-286} y={44} />
    </ButtonExt>
    <ItemSlot link="awardItem" side={92} x={240} y={3} />
    <Sprite link="alreadyReceived" picture={`${kit}shade`} opacity={130} size={[612, 112]} y={4} />
    <Sprite link="alreadyReceived" picture={`${kit}check`} size={[78, 69]} x={240} y={3} />
    <Sprite link="red" picture={`${kit}red_point`} x={292} y={46} with={Flotage} />
  </AdvanceNoticeItem>
);
