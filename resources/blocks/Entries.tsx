import { Layout } from '#engine/controls/Layout';
import type { NodeProps, With } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { isThere } from '#frame/screens/isThere';
import type { UIID } from '#frame/screens/UIID';
import type { RedPointType } from '#frame/types/RedPointType';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Turning } from '#frame/widgets/Turning';
import type { FunctionType } from '#hub/unlocks/FunctionType';
import { LockItem } from '#hub/unlocks/LockItem';
import { kit } from './kit';
import { Badge } from './Marks';
import { Words } from './Words';

/** Covers something until a feature opens; a tap says how to get there. Belongs beside what it covers, above it. */
export const Lock = ({ at = 0, children, ...props }: NodeProps & { at?: number }) => (
  <ButtonExt link="shade bgBtn" {...props}>
    {children}
    <Sprite picture={`${kit}lock`} size={[39, 48]} x={at} />
  </ButtonExt>
);

interface EntryProps extends NodeProps {
  /** Name of its picture under `Texture/Main/`. */
  icon: string;
  /** Key of its name. */
  k: string;
  /** Where it leads; without that screen there is no entry. */
  screen?: UIID;
  /** The feature that has to be open. */
  feature?: FunctionType;
  badge?: RedPointType;
  /** Counts the time to a gift, and shines when it is there; a `WaitingGift`. */
  with?: With;
}

/** A round button of the hub with its name below. */
export const Entry = ({ icon, k, screen, feature, badge, link, with: gift, ...props }: EntryProps) => {
  const picture = `Texture/Main/${icon}`;
  // The time needs lines of its own.
  const lift = gift ? 10 : 0;
  const height = 136 + 2 * lift;
  const area = { size: [120, height], anchor: [0.5, 1 - 68 / height], y: lift } as const;
  return (
    <node
      {...props}
      size={[130, 140 + 2 * lift]}
      active={screen === undefined || isThere(screen)}
      with={feature ? [LockItem, { functionType: feature }] : []}
    >
      <ButtonExt link={link} {...area} with={gift}>
        {gift && (
          <node link="effect" y={18}>
            <Sprite picture={`${kit}rays`} glow size={[190, 190]} with={[Turning, { speed: 24 }]} />
            <Sprite picture={`${kit}glow`} glow size={[170, 170]} tint={0xffd98a} />
          </node>
        )}
        <Sprite picture={picture} size={[92, 92]} y={18} />
        <Layout direction="column" gap={0} width={136} anchor={[0.5, 1]} y={-26}>
          <Words k={k} fontSize={24} lineHeight={1} room={136} />
          {gift && <Words link="time openItem" look="gain" fontSize={19} lineHeight={1} room={142} />}
        </Layout>
      </ButtonExt>
      {!!badge && <Badge type={badge} x={34} y={52 + lift} />}
      {!!feature && (
        <Lock {...area}>
          <Sprite picture={picture} size={[92, 92]} y={18} tint={0x1a1230} opacity={165} />
        </Lock>
      )}
    </node>
  );
};
