/*
 * Lays out the popup for one pet skill: its name, picture and description, and below them either a
 * lock with a hint or the price with the level-up and reset buttons. UIPetSkill is the class
 * attached to it.
 */
import { Plaque, Popup } from '#blocks/Boards';
import { PushButton, ResetButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { PetSkill } from '#blocks/PetCards';
import { Words } from '#blocks/Words';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { UIPetSkill } from '#pets/screens/UIPetSkill';

const BOARD = [600, 640] as const;

/**
 * The lock and unLock nodes sit at the same y of -170 and would overlap, so they are meant as
 * alternatives. The price lies inside unLock and therefore goes with it. The plaque's y is 640 / 2
 * - 8 = 312, just under the top edge.
 */
export default () => (
  <Popup with={UIPetSkill} size={BOARD} paper closable={false} around="bg">
    <Plaque caption="skillName" width={440} y={BOARD[1] / 2 - 8} />
    <PetSkill link="petSkillItem" scale={1.3} y={160} />
    <Puppet link="levelUpEffect" skeleton="spine/Effect/Battle/levelUpEffect" y={90} active={false} />
    <Words link="desc" look="story" rich fontSize={26} y={14} room={500} wrap />

    <node link="lock" y={-170}>
      <Sprite picture={`${kit}lock`} size={[52, 64]} y={40} />
      <Words k="UIPetSkill_1" look="paper" fontSize={28} y={-18} room={500} />
      <Words link="lockHint" look="story" fontSize={24} y={-60} room={500} />
    </node>
    <node link="unLock" y={-170}>
      <node link="price" y={56}>
        <Sprite link="materials" size={[60, 60]} x={-40} />
        <Words link="materialsCount" look="paper" rich fontSize={27} align="left" x={0} />
      </node>
      <PushButton link="levelUp" k="UIPet_7" size={[204, 94]} fontSize={30} x={-162} y={-32} />
      <ResetButton size={[304, 94]} x={104} y={-32} />
    </node>
  </Popup>
);
