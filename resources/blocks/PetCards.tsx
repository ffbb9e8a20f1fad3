import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { CultivateItem } from '#pets/screens/CultivateItem';
import { PassivitySkillItem } from '#pets/screens/PassivitySkillItem';
import { PetSkillItem } from '#pets/screens/PetSkillItem';
import { kit } from './kit';
import { Words } from './Words';

/** One of a pet's three skills in its round frame. */
export const PetSkill = (props: NodeProps) => (
  <PetSkillItem {...props}>
    <ButtonExt link="bg" size={[110, 130]}>
      <Sprite link="skillQuality" size={[104, 104]} y={12} />
      <Sprite link="icon" size={[70, 70]} y={12} />
      <node link="shade" y={12}>
        <Sprite picture={`${kit}medallion`} size={[94, 94]} tint={0x1a1230} opacity={190} />
        <Sprite picture={`${kit}lock`} size={[34, 42]} />
      </node>
      <Words link="skillLevel" fontSize={20} y={-28} />
      <Words link="skillHint" fontSize={20} y={-54} room={130} />
    </ButtonExt>
  </PetSkillItem>
);

/** A place for a passive of a pet. */
export const Passive = ({ size = [340, 58], ...props }: NodeProps) => (
  <PassivitySkillItem {...props} size={size}>
    <PassiveCard size={size} />
  </PassivitySkillItem>
);

/** The same to tap on. */
export const PassiveToKeep = ({ size = [620, 70], ...props }: NodeProps) => (
  <CultivateItem {...props} size={size}>
    <ButtonExt link="bgBtn" size={size}>
      <PassiveCard size={size} />
      <Sprite link="initiativeLock" picture={`${kit}lock`} size={[40, 50]} x={size[0] / 2 - 30} />
      <Puppet link="light" skeleton="spine/Effect/rareFind" x={-size[0] / 2 + 40} active={false} />
    </ButtonExt>
  </CultivateItem>
);

const PassiveCard = ({ size: [width, height] }: { size: readonly [number, number] }) => (
  <>
    <Sprite link="bg" size={[width, height + 6]} y={-3} />
    <Sprite link="skillQuality" size={[74, 48]} x={-width / 2 + 40} />
    <Words link="question" text="?" look="title" fontSize={40} x={-width / 2 + 40} />
    <Words link="des" fontSize={height * 0.38} align="left" x={-width / 2 + 78} room={width - 92} />
    <Sprite link="shade" picture={`${kit}shade`} size={[width - 12, height - 10]} opacity={150} />
    <Sprite link="lock" picture={`${kit}lock`} size={[28, 34]} x={-width / 2 + 40} />
  </>
);
