import type { Child, NodeProps } from '#engine/jsx-runtime';
import { TouchArea } from '#engine/touch/TouchArea';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Steady } from '#frame/widgets/Steady';
import { everywhere } from './everywhere';
import { kit } from './kit';
import { Words } from './Words';

interface TitleProps extends NodeProps {
  /** Key of the title. */
  title?: string;
  /** Without a key: the name under which the words are found. */
  caption?: string;
}

/** The lacquer board with its brass rim: the ground of popups and screens. */
export const Board = ({ children, ...props }: NodeProps) => (
  <Sprite picture={`${kit}board`} {...props}>
    {children}
  </Sprite>
);

/** Aged paper: for everything that is read or compared. */
export const Sheet = ({ children, ...props }: NodeProps) => (
  <Sprite picture={`${kit}sheet`} {...props}>
    {children}
  </Sprite>
);

/** A dark plate behind a few words or a row. */
export const Plate = ({ children, ...props }: NodeProps) => (
  <Sprite picture={`${kit}plate`} {...props}>
    {children}
  </Sprite>
);

/** The red sign with ribbon ends that names a screen. */
export const Plaque = ({ title, caption = 'title', width = 420, children, ...props }: TitleProps) => (
  <Sprite picture={`${kit}plaque`} size={[width, 104]} {...props}>
    <Words look="title" fontSize={42} y={9} room={width - 130} oneLine k={title} link={title ? undefined : caption} />
    {children}
  </Sprite>
);

/** Popups grow out of the middle; the shade reaches so far that its own edges are not seen meanwhile. */
const beyond = { left: -1500, right: -1500, top: -2500, bottom: -2500 };

/** Dims what lies behind and keeps touches from it. */
export const Shade = (props: NodeProps) => (
  <Sprite picture={`${kit}shade`} edges={beyond} with={TouchArea} {...props} />
);

/** A whole screen that covers its layer; its class comes in `with`. */
export const Screen = ({ children, ...props }: NodeProps) => (
  <node size={[750, 1334]} edges={everywhere} {...props}>
    {children}
  </node>
);

/** The place behind a whole page. Belongs right below its `Screen`: only what is in front of it grows when the page opens. */
export const Vista = ({ children }: NodeProps) => (
  <node edges={everywhere} with={Steady}>
    {children}
  </node>
);

/** Closes a popup; found under the link "close". */
export const CloseButton = (props: NodeProps) => (
  <ButtonExt link="close" size={[80, 80]} {...props}>
    <Sprite picture={`${kit}close`} />
  </ButtonExt>
);

/** Everything around a board: a tap there closes it. News that are only tapped away, often several in a row, are `leadsOn`. */
export const Around = ({ link = 'bg', leadsOn = false, children }: NodeProps & { leadsOn?: boolean }) => (
  <ButtonExt link={link} isBool={false} leadsOn={leadsOn} edges={everywhere}>
    {children}
  </ButtonExt>
);

/** Tells the player about it, on a shadow of its own: the page below may have words there, too. */
export const TapToClose = (props: NodeProps) => (
  <node size={[400, 32]} {...props}>
    <Sprite picture={`${kit}shadow`} size={[620, 110]} tint={0x0a0620} />
    <Words k="UISetting_12" look="dim" fontSize={25} />
  </node>
);

export interface PopupProps extends TitleProps {
  size: readonly [width: number, height: number];
  /** Width of the plaque with its name. */
  plaque?: number;
  /** Lays a sheet of paper on the board. */
  paper?: boolean;
  closable?: boolean;
  /** Name under which the screen finds the button that is everything around the board; it closes the popup, and says so. */
  around?: string;
  /** What lies above everything and covers the whole screen: hints and notes. */
  over?: Child;
}

/** A board in the middle of a dimmed screen, with its name on top and a way out. Children are placed from its middle. */
export const Popup = ({
  title,
  size,
  plaque,
  paper = false,
  closable = true,
  around,
  over,
  children,
  ...screen
}: PopupProps) => (
  <Screen {...screen}>
    <Shade />
    {around && <Around link={around} />}
    {around && <TapToClose y={-size[1] / 2 - 36} />}
    <Board size={size} with={TouchArea}>
      {paper && <Sheet y={-14} size={[size[0] - 52, size[1] - 92]} />}
      {children}
      {title && <Plaque title={title} width={plaque} y={size[1] / 2 - 8} />}
      {closable && <CloseButton x={size[0] / 2 - 18} y={size[1] / 2 - 18} />}
    </Board>
    {over}
  </Screen>
);
