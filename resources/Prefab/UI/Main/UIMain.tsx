/*
 * Builds the bar of five tabs along the lower edge of the main screen. Each tab gets its picture
 * and caption from its page number, hides itself if its screen does not exist, and wears a lock if
 * it depends on a feature. UIMain sits on the screen, and a single ToggleGroup holds the tabs so
 * that they act as one choice. The captions are evened out on that same node.
 */
import { Screen } from '#blocks/Boards';
import { Lock } from '#blocks/Entries';
import { everywhere } from '#blocks/everywhere';
import { kit } from '#blocks/kit';
import { Badge } from '#blocks/Marks';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { ToggleGroup } from '#engine/controls/Toggle';
import { Sprite } from '#engine/visuals/Sprite';
import { isThere } from '#frame/screens/isThere';
import { UIID } from '#frame/screens/UIID';
import { RedPointType } from '#frame/types/RedPointType';
import { EvenCaptions } from '#frame/widgets/EvenCaptions';
import { Glide } from '#frame/widgets/Glide';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { UIMain } from '#hub/screens/UIMain';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { LockItem } from '#hub/unlocks/LockItem';

/**
 * What sets one tab apart from the next; sizes and pictures of the bar itself are the same for all
 * five.
 */
interface TabProps {
  /**
   * Used in two names at once: page 3 takes the picture Texture/Main/page_3 and the caption
   * UIMain_3. A sixth page would need both of these and a wider type.
   */
  page: 1 | 2 | 3 | 4 | 5;
  /**
   * Only decides whether the tab is active. It is not handed to the toggle, so changing it here
   * does not change what a tap opens.
   */
  screen: UIID;
  /**
   * Passed on to the red point in the upper right corner, whether or not the tab has a feature.
   */
  badge: RedPointType;
  /** The feature that has to be open. */
  feature?: FunctionType;
}

/** A tab grows when it is chosen, and its lock with it. */
const Tab = ({ page, screen, badge, feature }: TabProps) => {
  // One picture serves both states, 82 wide at rest and 112 when lit.
  const icon = `Texture/Main/page_${page}`;
  // The lit picture starts at a scale of 0.7, about 78 wide, close to the resting 82, so it seems
  // to grow out of the unlit one. A feature is tested for truth both for LockItem and for the
  // lock's picture, so a feature whose value is 0 would count as none.
  return (
    <Layout
      anchor={[0.5, 0]}
      height={170}
      active={isThere(screen)}
      with={feature ? [LockItem, { functionType: feature }] : []}
    >
      <ToggleExt link="toggleGroup" anchor={[0.5, 0]} size={[142, 155]}>
        <node link="unlit" edges={everywhere}>
          <Sprite picture={`${kit}bottom_tab_off`} edges={everywhere} />
          <Sprite picture={icon} size={[82, 82]} y={16} />
        </node>
        <node link="lit" edges={everywhere}>
          <Sprite picture={`${kit}bottom_tab_on`} edges={everywhere} />
          <Sprite
            picture={icon}
            size={[112, 112]}
            y={36}
            scale={0.7}
            with={[Glide, { scale: 1, seconds: 0.25, easing: 'backOut' }]}
          />
        </node>
        <Words link="toggleLabelGroup" k={`UIMain_${page}`} fontSize={32} lineHeight={0.95} y={38} room={124} />
      </ToggleExt>
      <Badge type={badge} edges={{ right: 14, top: 22 }} />
      {!!feature && (
        <Lock edges={everywhere}>
          <Sprite
            picture={`${kit}plate`}
            tint={0x1a1230}
            opacity={150}
            edges={{ left: 6, right: 6, top: 20, bottom: -12 }}
          />
        </Lock>
      )}
    </Layout>
  );
};

/**
 * Tabs stand in the order of their page numbers. Just the first and the last have a feature, so
 * the three in the middle get no lock.
 */
export default () => (
  <Screen with={UIMain}>
    <Sprite picture={`${kit}bottom_bar`} edges={{ left: 0, right: 0, bottom: 0 }} />
    <Layout height={170} edges={{ bottom: 0, centerX: 0 }} with={[ToggleGroup, EvenCaptions]}>
      <Tab page={1} screen={UIID.UIShoppingMall} badge={RedPointType.Shop} feature={FunctionType.Store} />
      <Tab page={2} screen={UIID.UIRoleEquip} badge={RedPointType.Role} />
      <Tab page={3} screen={UIID.UIMainPanel} badge={RedPointType.Adventure} />
      <Tab page={4} screen={UIID.UIPropPopup} badge={RedPointType.TaoistMagic} />
      <Tab page={5} screen={UIID.UICampsite} badge={RedPointType.MysticRealm} feature={FunctionType.Chasm} />
    </Layout>
  </Screen>
);
