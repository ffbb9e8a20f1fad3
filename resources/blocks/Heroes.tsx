import { FarWeapon } from '#battle/hero/FarWeapon';
import { HeroRole } from '#battle/hero/HeroRole';
import { HeroRoleAnim } from '#battle/hero/HeroRoleAnim';
import { HeroShowRole } from '#battle/hero/HeroShowRole';
import { HeroSkinChange } from '#battle/hero/HeroSkinChange';
import { Mover } from '#battle/Mover';
import { PriorityControl } from '#battle/PriorityControl';
import { BuffProcessor } from '#battle/states/BuffProcessor';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';

interface PartnerProps {
  /** Name of the figure: "hero_1". */
  figure: string;
}

/** Their figures. */
export const partners = [1, 2, 3, 4, 5, 6, 7, 8].map(number => `hero_${number}`);

const path = (figure: string) => `spine/Role/Hero/${figure}`;

const Shadow = () => <Sprite picture="Texture/Game/Battle/shadow" size={[130, 36]} />;

const FloatingArtifact = () => (
  <node link="farWeapon" with={FarWeapon}>
    <Sprite link="icon" size={[76, 76]} />
  </node>
);

/** The hero, or the partner who fights in his place. */
export const FightingHero = ({ figure }: PartnerProps) => (
  <node
    name="hero"
    link="mover collider buffProcessor"
    with={[
      HeroRole,
      Mover,
      BuffProcessor,
      [PriorityControl, { autoUpdate: true }],
      [BoxSensor, { group: 'HERO', width: 90, height: 210, offset: { x: 0, y: 105 } }],
    ]}
  >
    <Shadow />
    <node link="back" />
    <FloatingArtifact />
    <node active={false}>
      <Puppet link="animShadow" skeleton={path(figure)} x={-60} opacity={190} tint={0xffb84a} with={HeroRoleAnim} />
    </node>
    <Puppet link="anim skinChange" skeleton={path(figure)} with={[HeroRoleAnim, HeroSkinChange]}>
      <Puppet link="meleeLight" scale={[-1, 1]} active={false} />
      <Puppet link="rangedLight" scale={[-1, 1]} active={false} />
    </Puppet>
    <node link="firingPos" x={70} y={115} />
  </node>
);

/** The same one on the screens outside battle. */
export const ShownHero = ({ figure }: PartnerProps) => (
  <node name="hero" with={HeroShowRole}>
    <Shadow />
    <FloatingArtifact />
    <Puppet link="heroAnim heroChange" skeleton={path(figure)} with={[HeroRoleAnim, HeroSkinChange]} />
  </node>
);
