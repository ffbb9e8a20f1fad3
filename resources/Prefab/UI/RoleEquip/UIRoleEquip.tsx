import { Bar } from '#blocks/Bars';
import { Board, Screen, Sheet } from '#blocks/Boards';
import { ButtonRow, PushButton } from '#blocks/Buttons';
import { Purse } from '#blocks/Counters';
import { Lock } from '#blocks/Entries';
import { Bag, GearSlot } from '#blocks/Gear';
import { kit } from '#blocks/kit';
import { Badge, Hint } from '#blocks/Marks';
import { Speech } from '#blocks/Speech';
import { Tab, Tabs } from '#blocks/Tabs';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import { isThere } from '#frame/screens/isThere';
import { UIID } from '#frame/screens/UIID';
import { RedPointType } from '#frame/types/RedPointType';
import { AutoSafeArea } from '#frame/widgets/AutoSafeArea';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { FightingItem } from '#frame/widgets/FightingItem';
import { Flotage } from '#frame/widgets/Flotage';
import { Showcase } from '#frame/widgets/Showcase';
import { Turning } from '#frame/widgets/Turning';
import { HeroBag } from '#hero/screens/HeroBag';
import { HeroLevel } from '#hero/screens/HeroLevel';
import { UIRoleEquip } from '#hero/screens/UIRoleEquip';
import { CurrentPlace } from '#hub/scenery/CurrentPlace';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { LockItem } from '#hub/unlocks/LockItem';

/** Where the hero's feet stand, and where the board begins, below the upper edge. */
const FEET = 560;
const BOARD = 584;
/** The landscape's road above its lower edge. */
const ROAD = 322;
/** Width of everything on the board. */
const WIDTH = 680;

const Place = ({ slot, link, x, y }: NodeProps & { slot: string }) => (
  <GearSlot link={link} side={108} ghost={`Texture/EquipIcon/icon_${slot}_1_1`} x={x} y={y} />
);

const Weapon = ({ k, ghost, link, x }: NodeProps & { k: string; ghost: string }) => (
  <node x={x} y={-508}>
    <GearSlot link={link} side={104} ghost={`Texture/RoleEquip/EquipmentCompound/${ghost}`} />
    <Words k={k} fontSize={19} y={-60} room={196} />
  </node>
);

interface RoadProps extends NodeProps {
  k: string;
  icon: string;
  screen: UIID;
  feature?: FunctionType;
  badge?: RedPointType;
}

/** A side road to another way of growing stronger; without its screen there is none. */
const Road = ({ k, icon, screen, feature, badge, link }: RoadProps) => (
  <node size={[166, 66]} active={isThere(screen)} with={feature ? [LockItem, { functionType: feature }] : []}>
    <PushButton link={link} look="violet" k={k} icon={icon} size={[166, 66]} fontSize={24} />
    {!!badge && <Badge type={badge} x={70} y={20} />}
    {!!feature && (
      <Lock size={[166, 66]} at={-49}>
        <Sprite picture={`${kit}button_violet`} size={[216, 86]} scale={0.77} tint={0x1a1230} opacity={170} />
      </Lock>
    )}
  </node>
);

const Level = () => (
  <node link="progress" size={[WIDTH, 76]} edges={{ top: 0, centerX: 0 }} with={HeroLevel}>
    <Words link="level" look="paper" fontSize={31} align="left" x={-WIDTH / 2} room={146} />
    <ButtonExt link="growthValue" size={[312, 80]} x={-26}>
      <Bar link="schedulebar" caption="scheduleLabel" width={290} height={25} y={17} />
      <Bar link="growthBar" look="teal" width={290} height={20} y={-19}>
        <Words k="UIRoleEquip_4" fontSize={18} align="left" x={-136} room={196} />
        <Words link="growthLabel" fontSize={18} align="right" x={136} room={76} />
      </Bar>
    </ButtonExt>
    {(['roleLevelUp', 'reincarnation', 'maxReincarnation'] as const).map((link, i) => (
      <PushButton
        link={link}
        look={link === 'maxReincarnation' ? 'grey' : 'red'}
        k={['UIRoleEquip_6', 'UIRoleEquip_5', 'UIRoleEquip_7'][i]}
        x={238}
        size={[206, 84]}
        fontSize={28}
      >
        {i < 2 && <Badge type={RedPointType.RoleLevelUp} x={90} y={30} />}
      </PushButton>
    ))}
  </node>
);

interface ToolProps extends NodeProps {
  k: string;
  badge?: RedPointType;
  look?: 'jade';
  hesitates?: boolean;
}

const Tool = ({ badge, width = 240, ...props }: ToolProps) => (
  <PushButton look="violet" fontSize={24} {...props} size={[width, 68]}>
    {!!badge && <Badge type={badge} x={width / 2 - 14} y={20} />}
  </PushButton>
);

const Tools = ({ children }: NodeProps) => (
  <ButtonRow link="tools" height={66} edges={{ bottom: 0, centerX: 0 }}>
    {children}
  </ButtonRow>
);

const Bags = () => (
  <node link="bag" width={WIDTH} edges={{ top: 146, bottom: 0, centerX: 0 }} with={HeroBag}>
    <Tabs edges={{ top: 0, left: 0 }}>
      <Tab k="UIRoleEquip_11">
        <Badge type={RedPointType.Equip} x={56} y={16} />
      </Tab>
      <Tab k="UIRoleEquip_12">
        <Badge type={RedPointType.WeaponSynthesis} x={56} y={16} />
        <node link="betterWeapon" x={56} y={16} with={Flotage}>
          <Sprite picture={`${kit}red_point`} />
        </node>
      </Tab>
      <Tab k="UIRoleEquip_13">
        <Badge type={RedPointType.GemSynthesis} x={56} y={16} />
      </Tab>
      <Tab k="UIRoleEquip_14" />
    </Tabs>
    <Words link="capacity" look="paper" fontSize={24} align="right" edges={{ top: 14, right: 0 }} room={120} />
    <Bag link="grid" width={WIDTH} edges={{ top: 58, bottom: 66, centerX: 0 }} />
    <Tools>
      <Tool link="resolve" k="UIRoleEquip_15" look="jade" width={340} hesitates />
      <Tool link="batchResolve" k="UIRoleEquip_18" width={280} />
      <Tool link="waiveResolve" k="UIRoleEquip_19" width={190} />
      <Tool link="affirmResolve" k="UIRoleEquip_20" look="jade" width={190} hesitates />
    </Tools>
    <Tools>
      <Tool link="compound" k="UIRoleEquip_16" badge={RedPointType.WeaponSynthesis} />
    </Tools>
    <Tools>
      <Tool link="gemCompound" k="UIRoleEquip_16" badge={RedPointType.GemSynthesis} />
      <Tool link="gemWash" k="UIRoleEquip_17" />
    </Tools>
    <Tools />
  </node>
);

export default () => (
  <Screen with={UIRoleEquip}>
    <CurrentPlace height={FEET + ROAD} edges={{ left: 0, right: 0, top: 0 }} />
    <node size={[750, 0]} edges={{ top: 0, centerX: 0 }} with={AutoSafeArea}>
      <Sprite picture={`${kit}rays`} glow size={[900, 900]} y={-350} opacity={120} with={[Turning, { speed: 4 }]} />
      <Showcase link="rolePos" y={-FEET} />
      <Puppet link="levelUpEffect" skeleton="spine/Effect/Battle/levelUpEffect" y={-FEET} scale={1.6} active={false} />
      <Speech link="partner" active={false} />

      <Place link="clothingItem" slot="yf" x={-306} y={-232} />
      <Place link="trousersItem" slot="kz" x={-306} y={-352} />
      <Place link="shoesItem" slot="xz" x={-306} y={-472} />
      <Place link="gloveItem" slot="st" x={306} y={-232} />
      <Place link="ringItem" slot="jz" x={306} y={-352} />
      <Place link="ornamentItem" slot="gz" x={306} y={-472} />
      <Weapon link="weaponItem" k="UIRoleEquip_10" ghost="wqhc_icon_8" x={-172} />
      <Weapon link="magicWeaponItem" k="UIRoleEquip_9" ghost="wqhc_icon_5" x={172} />

      <Sprite link="fightingItem" picture={`${kit}plaque`} size={[520, 104]} y={-132} with={FightingItem}>
        <Layout gap={10} y={9} height={60}>
          <Words look="title" k="UISetting_2" fontSize={34} room={210} />
          <Words look="title" link="fightingLabel" fontSize={42} />
        </Layout>
      </Sprite>
    </node>

    <Plain color="#190f36" edges={{ left: 0, right: 0, top: BOARD + 40, bottom: 0 }} />
    <Board edges={{ left: 2, right: 2, top: BOARD, bottom: 146 }} with={AutoSafeArea}>
      <Sheet edges={{ left: 22, right: 22, top: 22, bottom: 28 }}>
        <node width={WIDTH} edges={{ top: 8, bottom: 4, centerX: 0 }}>
          <Level />
          <ButtonRow height={66} edges={{ top: 78, centerX: 0 }}>
            <Road
              link="talentBtn"
              k="UIRoleEquip_1"
              icon="Texture/Main/function_10"
              screen={UIID.UIRoleGenius}
              feature={FunctionType.Talent}
              badge={RedPointType.RoleTalent}
            />
            <Road
              link="petBtn"
              k="UIRoleEquip_2"
              icon="Texture/Main/function_11"
              screen={UIID.UIPet}
              feature={FunctionType.Pet}
              badge={RedPointType.Pet}
            />
            <Road
              link="skinBtn"
              k="UIRoleEquip_3"
              icon="Texture/Main/function_9"
              screen={UIID.UISkin}
              feature={FunctionType.Skin}
              badge={RedPointType.Skin}
            />
            <Road link="issue" k="UIRoleEquip_8" icon="Texture/Main/function_7" screen={UIID.UIRoleProperty} />
          </ButtonRow>
          <Bags />
        </node>
      </Sheet>
    </Board>
    <Purse />
    <Hint />
  </Screen>
);
