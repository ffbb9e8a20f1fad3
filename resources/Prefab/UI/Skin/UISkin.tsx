import { Board, CloseButton, Plaque, Plate, Screen, Sheet } from '#blocks/Boards';
import { PushButton, ResetButton } from '#blocks/Buttons';
import { everywhere } from '#blocks/everywhere';
import { kit } from '#blocks/kit';
import { PartnerSkill } from '#blocks/Partners';
import { Thunderstorm } from '#blocks/Thunderstorm';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { ScrollView } from '#engine/controls/ScrollView';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { TouchArea } from '#engine/touch/TouchArea';
import { Mask } from '#engine/visuals/Mask';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import { CurrentPlace } from '#hub/scenery/CurrentPlace';
import { PartnerPlace } from '#partners/screens/PartnerPlace';
import { UISkin } from '#partners/screens/UISkin';

/** Height of the board, and where partners stand above it. */
const BOARD = 690;
const FEET = 74;
/** The landscape's road above its lower edge. */
const ROAD = 322;
/** Its words need two lines in English. */
const BUTTON = [178, 84] as const;
/** The left edge of everything that is read. */
const LEFT = -334;

/** Everything counts from the middle of the board's upper edge. */
const Stage = () => (
  <node edges={{ bottom: BOARD, centerX: 0 }}>
    <Thunderstorm
      between={0.8}
      bolts={[
        [-250, 330, 0.6],
        [290, 300, 0.7],
      ]}
    />
    <PartnerPlace link="rolePos" y={FEET} scale={1.75} />
    <Puppet link="levelUpEffect" skeleton="spine/Effect/Battle/levelUpEffect" y={FEET} scale={1.7} active={false} />
    <Plate size={[560, 62]} y={28}>
      <Sprite link="roleQuality" size={[92, 60]} x={-216} y={4} />
      <Words link="roleName" look="title" fontSize={36} y={3} room={230} />
      <Words link="roleLevel" fontSize={27} x={204} y={3} room={130} />
    </Plate>
    <Plate size={[176, 176]} x={-276} y={420}>
      <Words k="UISkin_5" fontSize={22} y={56} room={156} />
      {['attack', 'defense', 'hp'].map((link, i) => (
        <Words link={link} fontSize={21} align="left" x={-76} y={20 - i * 32} room={154} />
      ))}
    </Plate>
    <PartnerSkill link="roleSkinSkillItem" x={292} y={424} />
    <PushButton link="equip" look="jade" k="UISkin_4" size={[180, 78]} fontSize={25} x={-270} y={140} />
    <node link="alreadyEquip" x={-300} y={138}>
      <Sprite picture={`${kit}medallion`} size={[86, 88]} />
      <Sprite picture="Texture/Main/page_3" size={[70, 70]} />
    </node>
    <Plaque title="UISkin_1" width={440} y={580} />
    <CloseButton x={326} y={592} />
  </node>
);

const Partners = () => (
  <ScrollView link="list" direction="horizontal" size={[696, 162]} y={-94} with={Mask}>
    <Layout link="content itemGroup" gap={12} padding={[14, 0, 14, 24]} height={162} anchor={[0, 0.5]} />
  </ScrollView>
);

const Level = () => (
  <node y={-232}>
    <Words k="UISkin_2" look="paper" fontSize={24} align="left" x={LEFT} y={20} room={370} />
    {['levelAttack', 'levelDefense', 'levelHp'].map((link, i) => (
      <Words link={link} look="paper" fontSize={21} align="left" x={LEFT + i * 120} y={-16} room={114} />
    ))}
    <node link="levelCost" x={78}>
      <Sprite picture="Texture/PropIcon/icon_prop_dj_17" size={[48, 48]} x={-30} />
      <Words link="materialsCount" look="paper" rich fontSize={23} align="left" x={0} room={82} />
    </node>
    <PushButton link="levelUp" size={BUTTON} x={252}>
      <Words link="levelUpDes" outline="#6d1330" fontSize={25} lineHeight={1} y={4} room={BUTTON[0] - 36} wrap />
      <Sprite link="levelUpRed" picture={`${kit}red_point`} x={74} y={34} />
    </PushButton>
  </node>
);

const Stars = () => (
  <node y={-322}>
    {[0, 1, 2, 3, 4].map(i => (
      <node x={LEFT + 30 + i * 62}>
        <Sprite picture={`${kit}star_off`} size={[58, 58]} />
        <Sprite link="lightGroup" picture={`${kit}star_on`} size={[58, 58]} />
      </node>
    ))}
    <node link="starCost" x={78}>
      <Sprite link="starMaterials" size={[56, 56]} x={-32} />
      <Sprite link="starDebris" size={[28, 28]} x={-52} y={18} />
      <Words link="starMaterialsCount" look="paper" rich fontSize={23} align="left" x={0} room={82} />
    </node>
    <PushButton link="levelStar" look="jade" size={BUTTON} x={252}>
      <Words link="levelStarDes" outline="#0c4256" fontSize={26} lineHeight={1} y={4} room={BUTTON[0] - 36} wrap />
      <Sprite link="levelStarRed" picture={`${kit}red_point`} x={74} y={34} />
    </PushButton>
  </node>
);

const StarSkill = ({ stars, words, condition, y }: NodeProps & { stars: number; words: string; condition: string }) => (
  <Plate link="starSkills" size={[690, 88]} y={y}>
    <Sprite picture={`${kit}star_on`} size={[54, 54]} x={-308} y={4} />
    <Words text={stars} fontSize={25} x={-308} y={2} />
    <Words link={words} fontSize={20} lineHeight={1.08} align="left" x={-272} y={4} room={456} wrap />
    <Words link={condition} fontSize={19} x={262} y={4} room={140} wrap />
  </Plate>
);

export default () => (
  <Screen with={UISkin}>
    <Plain color="#0b0e36" edges={everywhere} with={TouchArea} />
    <CurrentPlace edges={{ left: 0, right: 0, top: 0, bottom: BOARD + FEET - ROAD }} />
    <Stage />
    <Plain color="#190f36" height={BOARD - 40} edges={{ left: 0, right: 0, bottom: 0 }} />
    <Board height={BOARD} edges={{ left: 2, right: 2, bottom: 0 }}>
      <node edges={{ top: 0, centerX: 0 }}>
        <Partners />
        <Sheet size={[704, 488]} y={-424} />
        <Level />
        <Stars />
        <Words k="UISkin_3" look="paper" fontSize={24} align="left" x={LEFT} y={-386} room={400} />
        <StarSkill stars={3} words="describe1" condition="unlockCondition1" y={-448} />
        <StarSkill stars={5} words="describe2" condition="unlockCondition2" y={-532} />
        <ResetButton y={-620} />
      </node>
    </Board>
    <Puppet link="burst" skeleton="spine/Effect/fanfare" scale={0.5} />
  </Screen>
);
