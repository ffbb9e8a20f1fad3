import { EditBox } from '../../src/engine/controls/EditBox';
import type { NodeProps } from '../../src/engine/jsx-runtime';
import { Sprite } from '../../src/engine/visuals/Sprite';
import { Words } from './Words';

const kit = 'Texture/Common/kit/';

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
      <Words link="words" fontSize={fontSize} room={room} />
      <Words link="hint" look="dim" fontSize={fontSize * 0.85} room={room} k={k} text={text} />
    </EditBox>
  );
}
