/*
 * Lays out two ways to more stamina side by side, one behind an ad and one for a price. Both are
 * built by Way, which draws the turning rays, the picture and two labels and takes the button as
 * its child. Its `count` and `left` are link names for those labels, not numbers.
 */
import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { UIPhysicalPower } from '#features/stamina/screens/UIPhysicalPower';
import { Turning } from '#frame/widgets/Turning';

/** One of the two ways to more stamina. */
const Way = ({ count, left, x, children }: NodeProps & { count: string; left: string }) => (
  <node x={x} y={-10}>
    <Sprite picture={`${kit}rays`} size={[270, 270]} y={72} tint={0xffb35a} opacity={170} with={Turning} />
    <Sprite picture="Texture/PropIcon/icon_prop_dj_5" size={[150, 150]} y={80} />
    <Words link={count} fontSize={42} y={-4} />
    <Words link={left} look="paper" fontSize={22} y={-66} room={270} />
    {children}
  </node>
);

/**
 * Spread last in both buttons, so its y and size win over the same attributes written before it.
 */
const button = { y: -142, size: [246, 92] } as const;

/**
 * The ways stand 304 apart, which leaves 34 between their 270 wide rays.
 */
export default () => (
  <Popup with={UIPhysicalPower} title="UIPhysicalPower_1" size={[680, 520]} paper>
    <Way count="adCount" left="adResidueCount" x={-152}>
      <PushButton link="ad" look="gold" k="UIAttachQuick_2" {...button} />
    </Way>
    <Way count="expenditureCount" left="expenditureResidueCount" x={152}>
      <PushButton
        link="expenditure"
        look="jade"
        caption="expenditureMoney"
        icon="Texture/Common/icon/ty_icon_6"
        {...button}
      />
    </Way>
  </Popup>
);
