import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import type { Node } from '#engine/Node';
import { Mask } from '#engine/visuals/Mask';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { BagGrid } from '#gear/screens/BagGrid';
import { EquipItem } from '#gear/screens/EquipItem';
import { EquipItemLine } from '#gear/screens/EquipItemLine';
import { ItemSlot } from './Items';
import { kit } from './kit';

interface GearSlotProps extends Omit<NodeProps, 'name'> {
  side?: number;
  /** Picture of what belongs here, seen while the slot is empty. */
  ghost?: string;
}

/** A slot that also tells what is better, worn, locked or picked. */
export const GearSlot = ({ side = 112, ghost, children, ...props }: GearSlotProps) => (
  <ItemSlot side={side} with={EquipItem} {...props}>
    {ghost && (
      <Sprite link="ghost" picture={ghost} size={[side * 0.66, side * 0.66]} tint={0xa99ad8} opacity={140} grey />
    )}
    <node link="shader" active={false}>
      <Sprite picture={`${kit}shade`} size={[side * 0.96, side * 0.96]} />
    </node>
    <Sprite link="up" picture={`${kit}better`} x={side * 0.35} y={side * 0.32} active={false} />
    <Sprite link="down" picture={`${kit}worse`} x={side * 0.35} y={side * 0.32} active={false} />
    <Sprite
      link="putOn"
      picture="Texture/Main/page_2"
      size={[side * 0.38, side * 0.38]}
      x={-side * 0.34}
      y={side * 0.32}
      active={false}
    />
    <Sprite link="tick" picture={`${kit}check`} active={false} />
    <Sprite
      link="resolve"
      picture="Texture/PropIcon/icon_prop_dj_7"
      size={[side * 0.36, side * 0.36]}
      x={side * 0.32}
      y={-side * 0.32}
      active={false}
    />
    <ButtonExt link="lock" isInner size={[side * 0.42, side * 0.42]} x={side * 0.33} y={-side * 0.32} active={false}>
      <Sprite link="lockIcon" size={[side * 0.36, side * 0.36]} />
    </ButtonExt>
    <Sprite link="red" picture={`${kit}red_point`} x={side * 0.4} y={side * 0.4} active={false} />
    {children}
  </ItemSlot>
);

interface BagProps extends NodeProps {
  width: number;
  columns?: number;
  /** Makes a cell; what it makes carries an `AwardItem`. */
  cell?: () => Node;
  /** Height of a row. */
  row?: number;
}

/** Rows of cells that scroll; its `BagGrid` is found under the bag's link. */
export const Bag = ({ width, columns = 5, cell = () => <GearSlot link="items" />, row = 116, ...props }: BagProps) => {
  const line = () => (
    <EquipItemLine size={[width, row]}>
      <Layout gap={0} height={row}>
        {Array.from({ length: columns }, () => (
          <node size={[width / columns, row]}>{cell()}</node>
        ))}
      </Layout>
    </EquipItemLine>
  );
  return (
    <BagGrid {...props} width={width} columns={columns} itemPrefab={line} with={Mask}>
      <node link="content" anchor={[0.5, 1]} width={width} />
    </BagGrid>
  );
};
