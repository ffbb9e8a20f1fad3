import type { NodeProps } from '#engine/jsx-runtime';
import { TouchArea } from '#engine/touch/TouchArea';
import { Sprite } from '#engine/visuals/Sprite';
import { Glide } from '#frame/widgets/Glide';
import { Turning } from '#frame/widgets/Turning';
import { Around, Board, Screen, Shade, TapToClose } from './Boards';
import { kit } from './kit';
import { Words } from './Words';

interface ResultProps extends NodeProps {
  /** Key of the word that falls onto the screen. */
  headline: string;
  size: readonly [width: number, height: number];
  /** Colour of the light behind it; without one it stays dark. */
  light?: number;
}

/** The end of a battle: a great word, and below it a board that follows a moment later. A tap beside it (`bg`) leaves. */
export const Result = ({ headline, size, light, children, ...screen }: ResultProps) => {
  const middle = -70;
  const top = middle + size[1] / 2;
  return (
    <Screen {...screen}>
      <Shade />
      <Around />
      {light !== undefined && (
        <Sprite picture={`${kit}rays`} size={[1700, 1700]} y={top + 60} tint={light} with={Turning} />
      )}
      <Sprite
        picture={`${kit}headline_ink`}
        y={top + 130}
        scale={[0.2, 1]}
        with={[Glide, { scale: 1, seconds: 0.25, after: 0.15, easing: 'quadOut' }]}
      />
      <node
        y={top + 134}
        scale={2.2}
        opacity={0}
        with={[Glide, { scale: 1, opacity: 255, seconds: 0.3, after: 0.25, easing: 'quadIn' }]}
      >
        <Words look="headline" k={headline} fontSize={130} room={640} />
      </node>
      <Board size={size} y={middle} opacity={0} with={[TouchArea, [Glide, { opacity: 255, seconds: 0.3, after: 0.5 }]]}>
        {children}
        <TapToClose y={-size[1] / 2 - 44} />
      </Board>
    </Screen>
  );
};
