import type { NodeProps } from '#engine/jsx-runtime';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import { LanguageSprite } from '#frame/language/LanguageSprite';
import { Film } from '#frame/widgets/Film';
import { Glide } from '#frame/widgets/Glide';
import { Shot } from '#frame/widgets/Shot';
import { everywhere } from './everywhere';
import { kit } from './kit';
import { Scenery } from './Scenery';
import { Words } from './Words';

const art = 'Texture/Film/';
const whole = [1000, 1334] as const;
/** Around the pictures, and above and below them on tall screens, however they grow. */
const DARK = '#0a0620';

/** One picture, and below it the line `k` of the story. */
const Scene = ({ seconds, k, children }: NodeProps & { seconds: number; k: string }) => (
  <Shot link="shots" seconds={seconds} size={whole} edges={{ centerX: 0, centerY: 0 }} active={false}>
    {children}
    <Words k={k} fontSize={28} room={700} oneLine y={-512} />
  </Shot>
);

/** Its label says in the player's language what is no longer in it. */
const Jar = (props: NodeProps) => (
  <Sprite picture={`${art}jar`} {...props}>
    <Sprite y={-52} with={[LanguageSprite, { dataID: 'Film/label' }]} />
  </Sprite>
);

/** How the night began: an empty jar, an umbrella, lanterns, a queue at the wall, and sandals that are gone. */
export const StartFilm = (props: NodeProps) => (
  <Film edges={everywhere} {...props}>
    <Plain color={DARK} edges={everywhere} />

    <Scene seconds={4.5} k="UIHint_5">
      <node size={whole} with={[Glide, { scale: 1.12, seconds: 6 }]}>
        <Sprite picture={`${art}hall`} size={whole} />
        <Jar y={-270} />
        <Sprite
          picture={`${art}raindrop`}
          y={560}
          with={[Glide, { up: -690, seconds: 0.8, after: 0.5, repeats: true, easing: 'quadIn' }]}
        />
      </node>
    </Scene>

    <Scene seconds={5} k="UIHint_6">
      <Scenery picture="map1_1/sky" size={[1200, 1334]} />
      <Sprite picture={`${art}lady`} size={[1000, 800]} y={-267} />
      <Sprite
        picture={`${art}umbrella`}
        x={74}
        y={90}
        scale={[0.12, 0.5]}
        with={[Glide, { scale: 1, seconds: 0.7, after: 1.6, easing: 'backOut' }]}
      />
      <Sprite
        picture={`${kit}shade`}
        size={[1400, 1600]}
        opacity={0}
        with={[Glide, { opacity: 170, seconds: 2, after: 2.2 }]}
      />
    </Scene>

    <Scene seconds={4.5} k="UIHint_7">
      <Scenery picture="map1_1/sky" size={[1200, 1334]} />
      <node with={[Glide, { right: -120, seconds: 6 }]}>
        <Scenery picture="map1_1/middle" size={[1500, 1334]} />
        <Scenery picture="map1_1/near" size={[1500, 1334]} />
        <Scenery picture="map1_1/front" size={[1500, 1334]} />
        <Sprite picture={`${art}rope`} y={150} />
        {[-330, -150, 40, 220, 400].map((x, i) => (
          <Sprite
            picture="Texture/Load/lantern"
            x={x}
            y={82 + (x / 550) ** 2 * 90}
            opacity={0}
            with={[Glide, { opacity: 255, seconds: 0.15, after: 0.8 + i * 0.55 }]}
          />
        ))}
      </node>
    </Scene>

    <Scene seconds={7} k="UIHint_8">
      <Scenery picture="map1_1/sky" size={[1200, 1334]} />
      <Sprite picture={`${art}parade`} anchor={[0, 0]} x={420} y={-60} with={[Glide, { right: -1500, seconds: 8 }]} />
      <Sprite picture={`${art}wall`} size={[1000, 650]} y={-342} />
      <node x={-120}>
        <Jar y={-402} scale={0.5} />
        <Sprite
          picture={`${art}peeper`}
          y={-172}
          scale={[0.85, 0.7]}
          with={[Glide, { up: 40, scale: 0.85, seconds: 0.4, after: 1.2, easing: 'backOut' }]}
        />
      </node>
    </Scene>

    <Scene seconds={4.5} k="UIHint_9">
      <node with={[Glide, { scale: 1.25, up: 150, right: -70, seconds: 5.5 }]}>
        <Sprite picture={`${art}doorstep`} size={whole} />
        <Sprite y={-23} angle={-3} with={[LanguageSprite, { dataID: 'Film/slip' }]} />
      </node>
    </Scene>

    {[1, -1].map(side => (
      <Plain color={DARK} size={[1400, 600]} y={side * (whole[1] / 2 + 300)} />
    ))}
  </Film>
);
