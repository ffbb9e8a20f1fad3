import { Plaque, Plate, Screen } from '#blocks/Boards';
import { Purse } from '#blocks/Counters';
import { Lock } from '#blocks/Entries';
import { everywhere } from '#blocks/everywhere';
import { Badge, Hint } from '#blocks/Marks';
import { Scenery } from '#blocks/Scenery';
import { Speech } from '#blocks/Speech';
import { Words } from '#blocks/Words';
import type { NodeProps } from '#engine/jsx-runtime';
import { Puppet } from '#engine/skeleton/Puppet';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';
import { isThere } from '#frame/screens/isThere';
import { UIID } from '#frame/screens/UIID';
import { RedPointType } from '#frame/types/RedPointType';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { LockItem } from '#hub/unlocks/LockItem';
import { UICampsite } from '#modes/camp/UICampsite';

const art = 'Texture/Campsite/';

interface BuildingProps extends NodeProps {
  picture: string;
  size: readonly [width: number, height: number];
  /** Key of its name. */
  k: string;
}

/** It stands on its origin, with its name below. */
const Building = ({ picture, size: [width, height], link, k, children, ...props }: BuildingProps) => (
  <node {...props}>
    <ButtonExt link={link} size={[width, height + 50]} y={height / 2 - 25}>
      <Sprite picture={art + picture} size={[width, height]} y={25} />
      <Plate size={[250, 64]} y={-height / 2 - 4}>
        <Words k={k} fontSize={21} lineHeight={1} y={3} room={232} wrap />
      </Plate>
    </ButtonExt>
    {children}
  </node>
);

interface FeatureProps extends BuildingProps {
  screen: UIID;
  feature: FunctionType;
  badge: RedPointType;
  /** Where the bubble of whoever speaks here points. */
  speech: readonly [x: number, y: number];
}

const Feature = ({ screen, feature, badge, speech: [x, y], ...building }: FeatureProps) => {
  const { picture, size } = building;
  const [width, height] = size;
  return (
    <Building {...building} active={isThere(screen)} with={[LockItem, { functionType: feature }]}>
      <Badge type={badge} x={108} y={-4} />
      <Lock size={[width, height + 50]} y={height / 2 - 25}>
        <Sprite picture={art + picture} size={[width, height]} y={25} tint={0x1a1230} opacity={165} />
      </Lock>
      <node link="dialoguePos" x={x} y={y} />
    </Building>
  );
};

export default () => (
  <Screen with={UICampsite}>
    <Plain color="#0b0e36" edges={everywhere} />
    <node size={[1000, 1334]} edges={{ bottom: 0, centerX: 0 }}>
      <Scenery folder={art} picture="clearing" size={[1000, 1700]} y={183} />
      <Feature
        link="tower"
        picture="tower"
        size={[240, 420]}
        k="UICampsite_1"
        screen={UIID.UITownTowerMain}
        feature={FunctionType.DemonTower}
        badge={RedPointType.TownTower}
        x={-246}
        y={-96}
        speech={[60, 130]}
      />
      <Building link="unknown" picture="unknown" size={[300, 210]} k="UICampsite_4" x={248} y={-54} scale={0.9} />
      <Puppet link="enemyRole" skeleton="spine/Role/People/nian" x={-8} y={-270} scale={0.58} />
      <Feature
        link="sweatPore"
        picture="abyss"
        size={[320, 190]}
        k="UICampsite_2"
        screen={UIID.UIChasm}
        feature={FunctionType.TreasureHunt}
        badge={RedPointType.Chasm}
        x={-206}
        y={-432}
        speech={[-60, 126]}
      />
      <Feature
        link="lockdown"
        picture="tomb"
        size={[370, 210]}
        k="UICampsite_3"
        screen={UIID.UITreasureHunt}
        feature={FunctionType.Chasm}
        badge={RedPointType.DemonSealedTomb}
        x={186}
        y={-432}
        speech={[-130, 140]}
      />
      <Puppet skeleton="spine/Effect/campFire" idle="idle" x={-8} y={-474} scale={0.8} />
      <Speech link="speech" width={280} />
    </node>
    <Plaque title="UIMain_5" width={340} edges={{ top: 92, centerX: 0 }} />
    <Purse />
    <Hint />
  </Screen>
);
