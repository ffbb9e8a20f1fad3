import { Plaque, Popup } from '#blocks/Boards';
import { PushButton, ResetButton } from '#blocks/Buttons';
import { PartnerSkill } from '#blocks/Partners';
import { Words } from '#blocks/Words';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { UISkinSkill } from '#partners/screens/UISkinSkill';

export default () => (
  <Popup with={UISkinSkill} size={[620, 640]} paper closable={false} around="bg">
    <Plaque caption="skillName" width={440} y={314} />
    <PartnerSkill link="roleSkinSkillItem" y={164} />
    <Puppet link="cheer" skeleton="spine/Effect/fanfare" y={174} scale={0.5} />
    <Words link="des" look="story" rich fontSize={25} lineHeight={1.2} y={14} room={510} wrap />
    <node link="lock" y={-118}>
      <Words k="UISkinSkill_1" look="paper" fontSize={28} y={20} room={500} />
      <Words link="lockHint" look="story" fontSize={24} y={-20} room={500} />
    </node>
    <node link="unLock" y={-112}>
      <Sprite picture="Texture/PropIcon/icon_prop_dj_18" size={[60, 60]} x={-44} />
      <Words link="materialsCount" look="paper" rich fontSize={28} align="left" x={-4} room={160} />
    </node>
    <PushButton link="levelUp" k="UIPet_7" size={[220, 84]} fontSize={30} x={-154} y={-212} />
    <ResetButton x={114} y={-212} />
  </Popup>
);
