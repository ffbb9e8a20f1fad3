import { Layout } from '#engine/controls/Layout';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { EvenCaptions } from '#frame/widgets/EvenCaptions';
import { kit } from './kit';
import { Words, type WordsProps } from './Words';

/**
 * What a button is for decides its colour: red is the one main action of a screen, jade claims and goes on, gold plays a
 * video and nothing else, violet leads to side roads, grey is used up.
 */
const looks = {
  red: '#6d1330',
  jade: '#0c4256',
  gold: '#8f4520',
  violet: '#231a5a',
  grey: '#3a364e',
} as const;

/** Lower than this the picture of a button isn't stretched. */
const LOWEST = 86;
/** Buttons narrower than this keep less room beside their caption, and their icon closer to the edge. */
const NARROW = 180;

interface ButtonProps extends NodeProps {
  look?: keyof typeof looks;
  /** Key of the caption. */
  k?: string;
  text?: string;
  /** Name under which the caption's label is found, when code changes it. */
  caption?: string;
  fontSize?: number;
  /** Path of a small picture before the caption. */
  icon?: string;
  /** For what takes something away, see `Button`. */
  hesitates?: boolean;
  /** A second, smaller line: its key, or the name under which its label is found. */
  below?: Pick<WordsProps, 'k' | 'link'>;
}

/** A button with a caption. */
export function PushButton({ look = 'red', k, text, caption, fontSize, icon, below, children, ...props }: ButtonProps) {
  const [width, height] = props.size ?? [220, 92];
  const letters = fontSize ?? Math.round(height * 0.36);
  const picture = icon ?? (look === 'gold' ? `${kit}film` : undefined);
  const iconSize = height * (icon ? 0.6 : 0.44);
  // A low button is a high one made smaller: squeezed, its rim would smear.
  const part = Math.min(1, height / LOWEST);
  const shift = picture ? iconSize * 0.6 : 0;
  const isNarrow = width < NARROW;
  const room = width - (isNarrow ? 24 : 44) - shift * 2;
  const words = { outline: looks[look], lineHeight: 1, room };
  return (
    <ButtonExt size={[width, height]} {...props}>
      <Sprite link="ground" picture={`${kit}button_${look}`} size={[width / part, height / part]} scale={part} />
      {picture && (
        <Sprite
          picture={picture}
          size={[iconSize, iconSize]}
          x={-width / 2 + iconSize * (isNarrow ? 0.85 : 1.05)}
          y={4}
        />
      )}
      <Layout direction="column" gap={4} width={room} x={shift} y={4}>
        <Words link={caption} k={k} text={text} fontSize={letters} {...words} />
        {below && <Words {...below} fontSize={letters * 0.7} {...words} />}
      </Layout>
      {children}
    </ButtonExt>
  );
}

/** Buttons side by side, none of which speaks louder than the others. */
export const ButtonRow = ({ children, ...props }: NodeProps & { gap?: number }) => (
  <Layout gap={4} {...props} with={EvenCaptions}>
    {children}
  </Layout>
);

/** A picture that can be pressed. */
export const IconButton = ({ picture, children, ...props }: NodeProps & { picture: string }) => (
  <ButtonExt size={[80, 80]} {...props}>
    <Sprite picture={picture} />
    {children}
  </ButtonExt>
);

/** Shows the odds. */
export const OddsButton = (props: NodeProps) => (
  <IconButton link="issue" picture={`${kit}medallion`} scale={0.86} {...props}>
    <Words text="?" look="title" fontSize={44} />
  </IconButton>
);

/** Undoes what was raised, for a video. */
export const ResetButton = (props: NodeProps) => (
  <PushButton
    link="reset"
    look="gold"
    k="UIPet_9"
    below={{ k: 'UIPet_10' }}
    size={[296, 84]}
    fontSize={24}
    {...props}
  />
);
