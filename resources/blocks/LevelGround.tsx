import { EYE_LEVEL } from '#battle/camera/CameraFollow';
import { GameLevel } from '#battle/levels/GameLevel';
import { LightFollow } from '#battle/levels/LightFollow';
import { Parallax } from '#battle/levels/Parallax';
import type { Child, NodeProps } from '#engine/jsx-runtime';
import { Darkness } from '#engine/visuals/Darkness';
import { Sprite } from '#engine/visuals/Sprite';
import type { Stir } from './airs';
import { Haze, Night, Sky } from './Night';
import { places } from './places';
import { END, ROOM } from './rooms';
import { Scenery } from './Scenery';

/** Where everybody stands, at the far side of the road, where loot still finds a place before them; doors stand behind it. */
export const GROUND = -EYE_LEVEL;
const ROADSIDE = GROUND + 22;
/** In front of a room's end stands the boss, and between the two the door to the next room. */
const BOSS = END - 350;
const WAY_ON = END - 135;
/** Demons step out of these. */
const DOORS = [1450, 2650];
/** Width of a strip of scenery; two of them fill every screen, wherever the camera is. */
const STRIP = 1500;

/** How far the middle of a place has passed by at first: what names it stands behind the first fight and beside the boss. */
const NAMESAKE = 170;

interface LayerProps extends NodeProps {
  picture: string;
  factor: number;
  /** How far the strip has passed by where a battle begins. */
  from?: number;
  weather?: readonly Stir[];
}

/** A strip of scenery that repeats itself. */
const Layer = ({ factor, from = 0, ...strip }: LayerProps) => (
  <node with={[Parallax, { factor, repeat: STRIP, from }]}>
    <Scenery at={[-STRIP / 2, STRIP / 2]} size={[STRIP, 1334]} {...strip} />
  </node>
);

export interface GroundProps {
  /** Folder of its pictures under `Texture/BG/`. */
  scenery: string;
  /** Colour of the sky high above the picture, which tall screens show. */
  zenith: string;
  /** Key of the place when it has a look of its own. */
  place?: number;
  children?: Child;
}

/** The night, what stands in it, and the ground; actors come on top of it, then their shots, then numbers. */
export const Ground = ({ scenery, zenith, place = 0, children }: GroundProps) => {
  const look = places[place];
  return (
    <>
      {look ? (
        <>
          <Night {...look} />
          {!look.sky && <Layer picture="clouds" factor={0.05} size={[STRIP, 400]} y={400} />}
        </>
      ) : (
        <Sky zenith={zenith}>
          <Scenery picture={`${scenery}/sky`} size={[1200, 1334]} />
        </Sky>
      )}
      <Layer picture={`${scenery}/far`} factor={0.2} tint={look?.light} />
      {look && <Haze {...look} />}
      <Layer
        picture={`${scenery}/${look ? place : 'middle'}`}
        factor={0.6}
        from={look && NAMESAKE}
        weather={look?.weather}
      />
      <Layer picture={`${scenery}/near`} factor={1} tint={look?.light} />
      <Layer picture={`${scenery}/front`} factor={1.3} tint={look?.light} />
      {children}
      <node link="elements" />
      <Darkness link="light" color="#0a0620" depth={0.16} size={[6000, 2600]} with={LightFollow} />
      <node link="bulletParent" />
      <node link="ui" />
    </>
  );
};

/** A place of the campaign: two rooms side by side, of which some levels use only the first. */
export const CampaignMap = (ground: Omit<GroundProps, 'children'>) => (
  <node with={GameLevel}>
    <Ground {...ground}>
      <node tint={places[ground.place ?? 0]?.light}>
        {[0, ROOM].map(left =>
          DOORS.map(x => <Door scenery={ground.scenery} x={left + x} list={left === 0 ? 1 : 2} />),
        )}
        <node x={WAY_ON} y={ROADSIDE}>
          <DoorPicture scenery={ground.scenery} link="nextDoor" />
        </node>
        <node x={ROOM + 300} y={ROADSIDE}>
          <DoorPicture scenery={ground.scenery} />
        </node>
      </node>
    </Ground>
    <node link="startPos" x={300} y={GROUND} />
    <node link="endPos1" x={BOSS} y={GROUND} />
    <node link="leftBoundary" />
    <node link="rightBoundary" x={END} />
    <node link="startPos2" x={ROOM + 300} y={GROUND} />
    <node link="endPos2" x={ROOM + BOSS} y={GROUND} />
    <node link="leftBoundary2" x={ROOM} />
    <node link="rightBoundary2" x={ROOM + END} />
  </node>
);

/** A door that demons step out of; it stands open from then on. */
const Door = ({ scenery, x, list }: { scenery: string; x: number; list: 1 | 2 }) => (
  <node x={x} y={ROADSIDE} link={list === 1 ? 'doorList' : 'doorList2'}>
    <DoorPicture scenery={scenery} link={`doorOpenList${list}`} />
  </node>
);

/** A shut door, and over it the same one open, which is switched on by its link. */
const DoorPicture = ({ scenery, link }: { scenery: string; link?: string }) => (
  <>
    <Sprite picture={`Texture/BG/${scenery}/door`} anchor={[0.5, 0]} />
    {link && <Sprite link={link} picture={`Texture/BG/${scenery}/door_open`} anchor={[0.5, 0]} active={false} />}
  </>
);
