import type { Node, Point } from '#engine/Node';
import { FlotageType } from '#frame/types/battleKinds';
import { Const } from '#frame/types/Const';
import { looks } from '#frame/util/looks';
import { vell } from '#frame/vell';
import type { FloatingText } from './FloatingText';
import type { UIArtFlutterItem } from './UIArtFlutterItem';
import type { UIFlutterText } from './UIFlutterText';

type Range = readonly [from: number, to: number];

/** Somewhere in these ranges from the fighter a text of each style appears, and for so many seconds it is seen. */
const PLACES: Record<FlotageType, { x: Range; y: Range; seconds: number }> = {
  [FlotageType.WhiteFont]: { x: [0, 0], y: [0, 0], seconds: 1.4 },
  [FlotageType.CritFont]: { x: [-60, 60], y: [30, 60], seconds: 1.9 },
  [FlotageType.PetFont]: { x: [50, 100], y: [20, 50], seconds: 1.4 },
  [FlotageType.BlockFont]: { x: [-150, -100], y: [20, 100], seconds: 1.4 },
  [FlotageType.ShieldFont]: { x: [-40, 80], y: [20, 50], seconds: 1.4 },
  [FlotageType.RecoverFont]: { x: [-50, 50], y: [-60, -40], seconds: 1.9 },
  [FlotageType.ExpFont]: { x: [-50, 50], y: [20, 50], seconds: 1.9 },
  [FlotageType.AttackFont]: { x: [-50, 50], y: [20, 50], seconds: 1.4 },
  [FlotageType.DodgeFont]: { x: [-40, 80], y: [20, 50], seconds: 1.4 },
  [FlotageType.ImmuneFont]: { x: [-150, -80], y: [20, 80], seconds: 1.4 },
  [FlotageType.EnergyFont]: { x: [-150, -80], y: [20, 80], seconds: 1.4 },
};

/** So many places are tried for each number. */
const CHOICE = 12;
/** A number is about so many times as wide as it is high. */
const WIDTH = 3;

interface FloatingNumber {
  value: number;
  type: FlotageType;
  /** 0 keeps the style's own. */
  fontSize: number;
  prefix: string;
  /** Damage that hurts the player's side. */
  isWound: boolean;
}

/** `layer`: the node of the level that holds texts. */
export function floatNumber(layer: Node, place: Point, number: FloatingNumber): void {
  const { value, type, fontSize, prefix, isWound } = number;
  if (!PLACES[type]) vell.log.warn(`未知字体:${type}`);
  const { x, y, seconds } = PLACES[type] ?? PLACES[FlotageType.WhiteFont];
  const choice = Array.from({ length: CHOICE }, () => ({ x: place.x + within(x), y: place.y + within(y) }));
  float(layer, 'UIArtFlutterItem', choice, (text: UIArtFlutterItem) =>
    text.show(value, fontSize, seconds, type, prefix, isWound),
  );
}

export function floatWords(layer: Node, words: string, place: Point, fontSize: number, color: string): void {
  float(layer, 'UIFlutterItem', [place], (text: UIFlutterText) => text.show(words, fontSize, color));
}

function float<Text extends FloatingText>(
  layer: Node,
  prefab: string,
  places: readonly Point[],
  show: (text: Text) => void,
): void {
  const appear = (node: Node) => {
    node.worldPosition = freest(
      places,
      layer.children.filter(other => other !== node),
    );
    show(node.getComponent('FloatingText') as Text);
  };
  const fail = () => vell.log.error('加载飘字预制体失败');
  vell.pool.loadAndShow(Const.Prefab_UI_Common + prefab, layer, appear, fail);
}

/** One blow on a crowd brings many numbers at once: each takes the place where it hides the others least. */
function freest(places: readonly Point[], others: readonly Node[]): Point {
  const taken = others.map(({ worldPosition }) => worldPosition);
  const room = ({ x, y }: Point) => Math.min(...taken.map(other => Math.hypot(x - other.x, WIDTH * (y - other.y))));
  return places.reduce((best, place) => (room(place) > room(best) ? place : best));
}

const within = ([from, to]: Range) => looks().getRandomInt(from, to + 1);
