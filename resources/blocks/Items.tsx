import type { NodeProps, With } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { AwardItem } from '#items/widgets/AwardItem';
import { kit } from './kit';
import { Words, type WordsLook } from './Words';

/** A frame's picture is this much wider than what is seen of it, so that the best ones can glow. */
const FRAME = 144 / 126;

interface ItemSlotProps extends NodeProps {
  /** Width and height of the frame. */
  side?: number;
  /** How the name below it is written; without it there is none. */
  name?: WordsLook;
  /** The class of the slot, for rows that can do more than an `AwardItem`. */
  with?: With;
}

/** A slot for any item: frame, picture, count, and the marks of its kind. */
export const ItemSlot = ({ side = 110, name, with: kind = AwardItem, children, ...props }: ItemSlotProps) => (
  <ButtonExt {...props} link={`bgBtn ${props.link ?? ''}`} size={[side, side]} with={kind}>
    <Sprite link="bg" picture="Texture/Common/quality/ty_pzk_0" size={[side * FRAME, side * FRAME]} />
    <Sprite link="icon" size={[side * 0.76, side * 0.76]} />
    <Sprite link="debris" size={[side * 0.36, side * 0.36]} x={-side * 0.3} y={side * 0.3} active={false} />
    <Words
      link="intensify"
      fontSize={side * 0.19}
      align="left"
      x={-side * 0.44}
      y={side * 0.24}
      room={side * 0.5}
      active={false}
    />
    <node link="starBg" x={-side * 0.3} y={-side * 0.32} active={false}>
      <Sprite picture={`${kit}star_on`} size={[side * 0.24, side * 0.24]} />
      <Words link="starCount" fontSize={side * 0.19} x={side * 0.2} />
    </node>
    <Words
      link="count"
      fontSize={side * 0.2}
      align="right"
      x={side * 0.44}
      y={-side * 0.34}
      room={side * 0.8}
      active={false}
    />
    <Words
      link="perfect"
      k="AwardItem_1"
      look="headline"
      fontSize={side * 0.2}
      y={side * 0.46}
      room={side}
      active={false}
    />
    {name && <Words link="goodsName" look={name} fontSize={side * 0.2} y={-side * 0.66} room={side * 1.2} />}
    {children}
  </ButtonExt>
);

/** The slot of something that was won; `unveil` lets it spring open. */
export const WonItem = () => (
  <ItemSlot side={132}>
    <Puppet link="light" skeleton="spine/Effect/rareFind" active={false} />
  </ItemSlot>
);
