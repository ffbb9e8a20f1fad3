import { EditBox } from '#engine/controls/EditBox';
import { Layout } from '#engine/controls/Layout';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Slider } from '#engine/controls/Slider';
import type { NodeProps } from '#engine/jsx-runtime';
import { TouchArea } from '#engine/touch/TouchArea';
import { Sprite } from '#engine/visuals/Sprite';
import { ComboBox } from '#frame/widgets/ComboBox';
import { ComboBoxItem } from '#frame/widgets/ComboBoxItem';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { kit } from './kit';
import { Words } from './Words';

interface TextFieldProps extends NodeProps {
  /** What stands there while it is empty: the key of a text, or the text itself. */
  k?: string;
  text?: string;
  fontSize?: number;
}

/** A line that the player writes himself; its `EditBox` is found under the field's link. */
export function TextField({ k, text, fontSize = 24, size: [width, height] = [300, 62], ...props }: TextFieldProps) {
  const room = width - 28;
  return (
    <EditBox {...props} size={[width, height]}>
      <Sprite picture={`${kit}input`} size={[width, height]} />
      <Words link="words" fontSize={fontSize} room={room} oneLine />
      <Words link="hint" look="dim" fontSize={fontSize * 0.85} room={room} k={k} text={text} />
    </EditBox>
  );
}

/** On or off. */
export const Switch = (props: NodeProps) => (
  <ToggleExt {...props} size={[110, 80]}>
    <Sprite link="lit" picture={`${kit}toggle_on`} />
    <Sprite link="unlit" picture={`${kit}toggle_off`} />
  </ToggleExt>
);

/** A knob on a line that fills up behind it. */
export const Volume = ({ width = 260, ...props }: NodeProps) => (
  <Slider {...props} size={[width, 80]}>
    <Sprite picture={`${kit}slider_trough`} size={[width + 20, 28]} />
    <ProgressBar link="progress" size={[width, 14]}>
      <Sprite link="bar" picture={`${kit}bar_gold`} anchor={[0, 0.5]} x={-width / 2} size={[width, 14]} />
    </ProgressBar>
    <Sprite link="knob" picture={`${kit}slider_knob`} />
  </Slider>
);

/** A line that opens to a list of choices; belongs above everything that the list may cover. */
export const Choice = ({ width = 260, ...props }: NodeProps) => (
  <ComboBox
    {...props}
    size={[width, 62]}
    itemPrefab={() => (
      <ComboBoxItem size={[width - 16, 58]}>
        <TouchArea link="bg" size={[width - 16, 58]} />
        <Words link="content" fontSize={26} room={width - 40} />
      </ComboBoxItem>
    )}
  >
    <TouchArea link="background" size={[width, 74]}>
      <Sprite picture={`${kit}input`} size={[width, 62]} />
    </TouchArea>
    <Words link="comboLabel" fontSize={26} x={-16} room={width - 76} />
    <Sprite link="triangle" picture={`${kit}arrow_down`} size={[36, 36]} x={width / 2 - 34} angle={-90} />
    <node link="dropDown" active={false}>
      <TouchArea link="closeNode" size={[2400, 4000]} />
      <Sprite
        link="vLayoutNode"
        picture={`${kit}tooltip`}
        with={[Layout, { direction: 'column', padding: [0, 8, 0, 8] }]}
        anchor={[0.5, 1]}
        size={[width, 86]}
        y={-36}
      />
    </node>
  </ComboBox>
);
