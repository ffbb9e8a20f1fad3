/*
 * Lays out the home panel: a landscape with the hero, the next partner and the pet on a common
 * road, the battle button below them, and a column of entries at either side. UIMainPanel sits on
 * the screen, while NextPartner, HubPet, OnlineChests and FreeStamina look after their own
 * corners. The figures and their signs take their height from ROAD, so they move together when it
 * changes. An entry is described by its props alone: a screen, a feature and a badge are each
 * optional.
 */
import { Plaque, Plate, Screen } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Purse } from '#blocks/Counters';
import { Entry } from '#blocks/Entries';
import { everywhere } from '#blocks/everywhere';
import { Badge, Hint } from '#blocks/Marks';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { isThere } from '#frame/screens/isThere';
import { UIID } from '#frame/screens/UIID';
import { RedPointType } from '#frame/types/RedPointType';
import { Showcase } from '#frame/widgets/Showcase';
import { FreeStamina } from '#hub/mainPanel/FreeStamina';
import { HubPet } from '#hub/mainPanel/HubPet';
import { NextPartner } from '#hub/mainPanel/NextPartner';
import { OnlineChests } from '#hub/mainPanel/OnlineChests';
import { UIMainPanel } from '#hub/mainPanel/UIMainPanel';
import { FunctionType } from '#hub/unlocks/FunctionType';

/** Where everybody walks, above the lower edge. */
const ROAD = 322;

/**
 * The caller's edges are spread after the default, so a column given left: 16 ends up with top:
 * 180 and left: 16, and a caller that passes its own top wins. Both columns therefore start at the
 * same height without saying so.
 */
const Entries = ({ children, edges }: NodeProps) => (
  <Layout direction="column" gap={2} width={130} edges={{ top: 180, ...edges }}>
    {children}
  </Layout>
);

/**
 * The figures stand in a box of 750 by 900 held at the middle of the lower edge, with its anchor
 * there too, so y means height above the screen's bottom on screens of any size. Small offsets
 * from ROAD give depth: the pet stands at 308, the hero at 322 and the partner at 328. The
 * level-up effect shares the hero's spot and has to move with it. The battle button and its badge
 * are in one node, so both vanish if the level screen does not exist. The button's upper edge, 232
 * + 56 = 288, stays below the road.
 */
export default () => (
  <Screen with={UIMainPanel}>
    <Showcase link="landscape" edges={everywhere} />

    <node size={[750, 900]} edges={{ bottom: 0, centerX: 0 }} anchor={[0.5, 0]}>
      <NextPartner>
        <Showcase link="rolePos2" x={226} y={ROAD + 6} />
        <Plate x={226} y={ROAD + 340} size={[240, 72]}>
          <Words link="unLockCondition" fontSize={20} lineHeight={1.15} y={4} room={216} wrap />
        </Plate>
      </NextPartner>
      <Showcase link="rolePos" x={-62} y={ROAD} />
      <HubPet link="pet">
        <Showcase link="petPos" x={-254} y={ROAD - 14} />
        <Plate link="sign" x={-262} y={ROAD + 190} size={[210, 68]}>
          <Words link="petUnLockDes" fontSize={19} lineHeight={1.15} y={4} room={190} wrap />
        </Plate>
      </HubPet>
      <Puppet
        link="levelUpEffect"
        skeleton="spine/Effect/Battle/levelUpEffect"
        x={-62}
        y={ROAD}
        scale={1.3}
        active={false}
      />
      <node y={232} active={isThere(UIID.UILevelSelection)}>
        <PushButton link="battle" k="UIMainPanel_11" size={[350, 112]} fontSize={44} />
        <Badge type={RedPointType.AdventureStart} x={158} y={44} />
      </node>
    </node>

    <Plaque caption="section" width={500} edges={{ top: 92, centerX: 0 }} />
    <Purse />

    <Entries edges={{ left: 16 }}>
      <Entry
        link="task"
        icon="function_7"
        k="UIMainPanel_8"
        screen={UIID.UITaskPopup}
        feature={FunctionType.Task}
        badge={RedPointType.Task}
      />
      <Entry
        link="sign"
        icon="function_6"
        k="UIMainPanel_9"
        screen={UIID.UISignPopup}
        feature={FunctionType.SignIn}
        badge={RedPointType.SignIn}
      />
      <Entry
        link="enjoyGift"
        icon="entry_honours"
        k="UIMainPanel_7"
        screen={UIID.UIVIPEnjoy}
        badge={RedPointType.VIP}
      />
    </Entries>

    <Entries edges={{ right: 16 }}>
      <Entry
        link="onlineBox"
        icon="function_8"
        k="UIMainPanel_2"
        screen={UIID.UISweepBox}
        feature={FunctionType.OnlineBox}
        badge={RedPointType.Box}
        with={OnlineChests}
      />
      <Entry
        link="freeStamina"
        icon="entry_stamina"
        k="UIMainPanel_3"
        badge={RedPointType.FreeAward}
        with={FreeStamina}
      />
      <Entry link="setting" icon="entry_settings" k="UIMainPanel_1" screen={UIID.UISetting} />
    </Entries>

    <Hint />
  </Screen>
);
