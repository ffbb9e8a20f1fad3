import { Layout } from '#engine/controls/Layout';
import { ToggleGroup } from '#engine/controls/Toggle';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { EvenCaptions } from '#frame/widgets/EvenCaptions';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { kit } from './kit';
import { Words } from './Words';

/** Height of the picture: a lower tab is a smaller one. */
const HEIGHT = 70;

/** One of several parts of a board; its `ToggleExt` is found under "toggleGroup". */
export const Tab = ({ k, size: [width, height] = [134, 60], children, ...props }: NodeProps & { k: string }) => {
  const part = height / HEIGHT;
  return (
    <ToggleExt link="toggleGroup" {...props} size={[width, height]}>
      <Sprite link="unlit" picture={`${kit}tab_off`} size={[width / part, HEIGHT]} scale={part} />
      <Sprite link="lit" picture={`${kit}tab_on`} size={[width / part, HEIGHT]} scale={part} />
      <Words k={k} fontSize={26} lineHeight={1} room={width - 20} />
      {children}
    </ToggleExt>
  );
};

/** Tabs side by side, of which one is chosen. */
export const Tabs = ({ children, ...props }: NodeProps) => (
  <Layout gap={2} height={60} {...props} with={[ToggleGroup, EvenCaptions]}>
    {children}
  </Layout>
);
