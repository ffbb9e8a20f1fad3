import { BattleSpineEffect } from '#battle/BattleSpineEffect';
import { DragonLaser } from '#battle/shots/DragonLaser';
import { Ghost } from '#battle/shots/Ghost';
import { Laser } from '#battle/shots/Laser';
import { Rock } from '#battle/shots/Rock';
import { Skull } from '#battle/shots/Skull';
import { Smash } from '#battle/shots/Smash';
import { Thundercloud } from '#battle/shots/Thundercloud';
import { Vine } from '#battle/shots/Vine';
import { Sign } from '#blocks/BattleEffects';
import { DemonBeam, DemonShot, GroundBeam, HeroBeam, HeroBomb, HeroShot, Lob } from '#blocks/Shots';
import { BoxSensor } from '#engine/sensors/BoxSensor';
import { CircleSensor } from '#engine/sensors/CircleSensor';
import { Puppet } from '#engine/skeleton/Puppet';
import { SpiritSwordItem } from '#skills/spells/SpiritSwordItem';

export default {
  // What the hero shoots and what his spells and talents send; `bullet` is for weapons that have no shot of their own.
  IceWallBullet: () => <GroundBeam figure="iceRush" reach={260} height={180} />,
  bullet: () => <HeroShot figure="spark" radius={14} hitEffect="hitEffect_hero_sword_1" />,
  bullet_hero_bell_1: () => <HeroShot figure="soundWave" radius={40} hitEffect="hitEffect_hero_axe_1" />,
  bullet_hero_bell_2: () => <HeroShot figure="greatSoundWave" radius={66} hitEffect="hitEffect_hero_axe_2" />,
  bullet_hero_orb_1: () => <HeroBomb figure="orbShot" radius={22} blast={90} />,
  bullet_hero_orb_2: () => <HeroBomb figure="greatOrb" radius={30} blast={150} />,
  bullet_hero_tailsman_1: () => <HeroShot figure="paperShot" radius={20} hitEffect="hitEffect_hero_paper" />,
  bullet_hero_tailsman_2: () => <HeroBomb figure="fireBall" radius={26} blast={135} />,
  fireTalisman: () => <HeroBomb figure="fireTalisman" radius={26} blast={200} isHeavy />,
  giantWoodFist: () => <HeroBeam figure="woodFist" size={[130, 200]} y={70} />,
  greenVineBullet: () => <GroundBeam figure="vineLash" reach={260} height={180} kind={Vine} />,
  mountain: () => <HeroBeam figure="mountain" size={[200, 240]} y={20} isUpright isHeavy />,
  spiritSword: () => (
    <HeroShot figure="spiritSword" radius={18} hitEffect="hitEffect_hero_sword_1" with={[SpiritSwordItem]} />
  ),
  dragonmanBreathingBullet: () => (
    <node
      link="collider"
      with={[
        [DragonLaser, { isRotation: false, isFlipX: true, time: 0.1, beginAnimName: 'inhale', endAnimName: 'exhale' }],
        [BoxSensor, { width: 540, height: 170, offset: { x: -320, y: -10 }, group: 'HERO' }],
      ]}
    >
      <Puppet link="laserEffect" skeleton="spine/Effect/Shots/dragonBreath" scale={[-1, 1]} />
    </node>
  ),
  thunder: () => <HeroBeam figure="thunder" size={[230, 340]} y={-165} isUpright isHeavy plays="strokes3" />,
  thundercloudBullet: () => (
    <node name="thundercloudBullet" link="collider" with={[[Thundercloud, { isRotation: false }], CircleSensor]}>
      <Puppet skeleton="spine/Effect/Battle/darkCloud" idle="animation" />
    </node>
  ),
  tianBengDiLieBullet: () => <GroundBeam figure="splitGround" reach={400} height={190} after={240} />,
  bullet_heroSkin_22: () => <HeroShot figure="webShot" radius={26} hitEffect="hitEffect_thread" />,
  bullet_heroSkin_24: () => (
    <node
      link="collider"
      with={[
        [Laser, { isRotation: false }],
        [BoxSensor, { width: 120, height: 240, offset: { x: 0, y: 120 }, group: 'HERO' }],
      ]}
    >
      <Puppet link="laserEffect" skeleton="spine/Effect/Battle/flash_effect" y={100} />
    </node>
  ),
  bullet_orb_catapult: () => <HeroBomb figure="orbShot" radius={18} blast={90} />,
  skinSkillBullet20: () => <GroundBeam figure="groundCrack" reach={280} height={180} />,
  wakanClaw: () => <HeroShot figure="wakanClaw" radius={46} hitEffect="hitEffect_hero_spear_2" />,

  // What pets throw.
  bullet_pet_3: () => <HeroShot figure="pill" radius={18} hitEffect="hitEffect_pet" />,
  bullet_pet_6: () => <HeroShot figure="coin" radius={18} hitEffect="hitEffect_pet" />,
  bullet_pet_7: () => <HeroShot figure="willowLeaf" radius={18} hitEffect="hitEffect_pet" />,

  // What their skills do.
  bullet_petSkill_1: () => <HeroShot figure="quill" radius={16} hitEffect="hitEffect_pet" />,
  bullet_petSkill_2: () => <HeroShot figure="leafGust" radius={46} hitEffect="hitEffect_pet" />,
  bullet_petSkill_4: () => <HeroBomb figure="chestnut" radius={22} blast={90} />,
  bullet_petSkill_5: () => <Sign figure="greatScale" />,
  bullet_petSkill_6: () => <Lob figure="coin" blast={70} group="HERO" />,
  bullet_petSkill_7: () => <HeroShot figure="willowLeaf" radius={18} hitEffect="hitEffect_pet" />,
  bullet_petSkill_9: () => <HeroShot figure="spitFire" radius={24} hitEffect="hitEffect_scorch" />,
  bullet_petSkill_10: () => <HeroShot figure="soilWave" radius={44} hitEffect="hitEffect_thud" isUpright />,
  bullet_petSkill_11: () => <HeroBeam figure="fine" size={[36, 420]} />,
  bullet_petSkill_12: () => <HeroShot figure="badYarn" radius={46} hitEffect="hitEffect_pet" />,
  bullet_petSkill_14: () => <HeroBeam figure="fireLine" size={[40, 420]} />,
  bullet_petSkill_15: () => <Lob figure="clod" blast={80} group="HERO" />,
  bullet_petSkill_19: () => <HeroBeam figure="incense" size={[60, 420]} />,
  bullet_petSkill_20: () => <HeroShot figure="stele" radius={46} hitEffect="hitEffect_thud" isUpright />,
  bullet_petSkill_22: () => <HeroBeam figure="springBreath" size={[60, 420]} />,
  bullet_petSkill_24: () => <HeroShot figure="fireFeather" radius={26} hitEffect="hitEffect_scorch" />,
  bullet_petSkill_25: () => (
    <node
      link="collider"
      with={[
        [Smash, { hitEffect: 'hitEffect_thud', isRotation: false }],
        [BoxSensor, { width: 120, height: 120, group: 'HERO' }],
      ]}
    >
      <node with={[BattleSpineEffect, { isAutoRecycl: false }]}>
        <Puppet link="anim" skeleton="spine/Effect/Shots/stoneSeal" />
      </node>
    </node>
  ),

  // What demons shoot, and what their skills do.
  bullet_enemy_d6: () => <DemonShot figure="threadBall" radius={24} hitEffect="hitEffect_thread" />,
  bullet_enemy_d12: () => <DemonShot figure="spitFire" radius={24} hitEffect="hitEffect_scorch" />,
  bullet_enemy_j3: () => <DemonShot figure="fortuneStick" radius={24} hitEffect="hitEffect_scorch" />,
  bullet_enemy_j4: () => <Lob figure="jar" blast={90} />,
  bullet_enemy_j11: () => <DemonShot figure="thunderbolt" radius={26} hitEffect="hitEffect_shock" kind={Ghost} />,
  bullet_enemy_j13: () => <DemonShot figure="ingot" radius={26} hitEffect="hitEffect_clink" />,
  bullet_enemy_b3: () => <DemonShot figure="ribNeedle" radius={20} hitEffect="hitEffect_claw" flight="fly1" />,
  bullet_enemy_b4: () => <DemonShot figure="maneFire" radius={34} hitEffect="hitEffect_scorch" />,
  bullet_enemy_b5: () => <DemonBeam figure="glare" size={[36, 380]} hitEffect="hitEffect_shock" />,

  bullet_rock_j5: () => <DemonShot figure="millstone" radius={50} hitEffect="hitEffect_thud" kind={Rock} isUpright />,
  bullet_skull_b5: () => (
    <DemonShot figure="thrownHead" radius={60} hitEffect="hitEffect_thud" kind={Skull} isUpright />
  ),
  bullet_ghostWitch_b6: () => <DemonBeam figure="greenMedicine" size={[68, 460]} />,
};
