import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { RoleSkinSkillItem } from '#partners/screens/RoleSkinSkillItem';
import { SkinItem } from '#partners/screens/SkinItem';
import { ItemSlot } from './Items';
import { kit } from './kit';
import { Words } from './Words';

/** A partner in the row of all eight. */
export const PartnerCard = () => (
  <ItemSlot side={118} with={SkinItem}>
    <node link="shader">
      <Sprite picture={`${kit}shade`} size={[112, 112]} />
    </node>
    <Words link="des" fontSize={18} lineHeight={1.05} y={4} room={116} wrap />
    <Words link="desCount" look="gain" fontSize={20} y={-46} room={110} />
    <Sprite link="select" picture={`${kit}chosen`} size={[144, 144]} />
    <Words link="goodsName" fontSize={22} y={-72} room={120} />
    <Sprite link="putOn" picture="Texture/Main/page_3" size={[44, 44]} x={-42} y={42} />
    <Sprite link="red" picture={`${kit}red_point`} x={48} y={48} />
  </ItemSlot>
);

/** The skill of a partner that can be raised. */
export const PartnerSkill = (props: NodeProps) => (
  <RoleSkinSkillItem {...props}>
    <ButtonExt link="bg" size={[120, 130]}>
      <Sprite link="icon" size={[108, 108]} y={10} />
      <node link="shade1" y={10}>
        <Sprite picture={`${kit}medallion`} size={[106, 108]} tint={0x1a1230} opacity={190} />
        <Sprite picture={`${kit}lock`} size={[34, 42]} />
      </node>
      <Words link="skillLevel" fontSize={23} y={-42} />
      <Words link="skillDes" fontSize={18} lineHeight={1.05} anchor={[0.5, 1]} y={-56} room={150} wrap />
    </ButtonExt>
  </RoleSkinSkillItem>
);
