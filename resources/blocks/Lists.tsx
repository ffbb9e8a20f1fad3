import { Layout } from '#engine/controls/Layout';
import { ScrollView } from '#engine/controls/ScrollView';
import type { NodeProps } from '#engine/jsx-runtime';
import { Mask } from '#engine/visuals/Mask';

interface ListProps extends NodeProps {
  size: readonly [width: number, height: number];
  gap?: number;
  /** Name under which the screen finds the node that holds the rows, when it makes them itself. */
  rows?: string;
}

/** Rows one below the other, moved by the finger when there are more than fit. */
export const ScrollColumn = ({ size, gap = 14, rows, children, ...props }: ListProps) => (
  <ScrollView {...props} size={size} with={Mask}>
    <Layout
      link={rows ? `content ${rows}` : 'content'}
      direction="column"
      gap={gap}
      padding={[0, 8, 0, 8]}
      anchor={[0.5, 1]}
      width={size[0]}
    >
      {children}
    </Layout>
  </ScrollView>
);
