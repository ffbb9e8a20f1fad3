import { DarkCloud } from '#battle/shots/DarkCloud';
import { BurningGround, Flash, Mud, Sign } from '#blocks/BattleEffects';
import { Puppet } from '#engine/skeleton/Puppet';

const named = (names: string[], make: (name: string) => () => ReturnType<typeof Flash>) =>
  Object.fromEntries(names.map(name => [name, make(name)]));

/** Light, signs and flames of a battle that need nothing but their figure. */
export default {
  // They stay until their time is over.
  ...named(
    [
      ...['dizziness', 'coma', 'web', 'poison', 'soulDevourer', 'soilShield_effect', 'taiJi', 'acala', 'muddy'],
      ...['freezeEffect', 'shockwave', 'slowDownEffect', 'invincibleEffect', 'burning', 'rendArmor', 'weaken'],
      ...['bluntness', 'rage', 'prohibitionTreatment', 'immobilize', 'entangle', 'smoke', 'smoke2'],
      // What spells turn the hero into
      ...[
        'flame_effect',
        'flameLight_effect',
        'thunderous_effect',
        'lightning_effect',
        'water_effect',
        'ripple_effect',
      ],
    ],
    name => () => <Sign figure={name} />,
  ),
  // The Wok Carrier and the Door Soldier shut themselves.
  ...named(['skillEffect_d9', 'skillEffect_j6'], () => () => <Sign figure="guard" />),

  // They are gone at once.
  ...named(
    [
      ...['hitEffect_hero_sword_1', 'hitEffect_hero_spear_1', 'hitEffect_hero_spear_2', 'hitEffect_hero_axe_1'],
      ...['hitEffect_hero_axe_2', 'hitEffect_hero_paper', 'flash_effect', 'flash_effect2', 'smoke_effect', 'buff_1'],
      ...['gatherFire', 'healingEffect', 'levelUpEffect', 'spiritSwordfront', 'appearAcala'],
      ...['hitEffect_slap', 'hitEffect_claw', 'hitEffect_thud', 'hitEffect_thread', 'hitEffect_scorch'],
      ...['hitEffect_shock', 'hitEffect_clink', 'hitEffect_j9_2', 'hitEffect_skill_b2', 'hitEffect_skill_b6'],
      ...['inkSplash', 'inkBurst', 'blast', 'skillEffect_j7', 'hitEffect_pet', 'littleFlame_effect', 'spray_effect'],
    ],
    name => () => <Flash figure={name} />,
  ),

  ...named(['fire', 'fireRune'], name => () => <BurningGround figure={name} />),
  // Several lie side by side.
  dragonmanBreathing: () => <BurningGround figure="fire" width={180} />,
  dragonHit: () => <Flash figure="hitEffect_scorch" />,
  // Lantern Demon, Worst Fortune, Ox-Demon General
  ...named(['fire_d12', 'fire_j3', 'fire_b4'], () => () => <BurningGround figure="fire" />),

  mire: () => <Mud figure="mire" width={300} />,
  tianBengDiLie: () => <Mud figure="tianBengDiLie" width={380} />,

  // The Sedan Bride's
  darkCloud: () => (
    <node with={DarkCloud}>
      <Puppet skeleton="spine/Effect/Battle/darkCloud" idle="animation" />
      <Puppet link="effect" skeleton="spine/Effect/Battle/darkCloud" active={false} />
    </node>
  ),
};
