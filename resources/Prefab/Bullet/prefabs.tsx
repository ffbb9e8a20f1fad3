import { Ghost } from '../../../src/battle/shots/Ghost';
import { Rock } from '../../../src/battle/shots/Rock';
import { Skull } from '../../../src/battle/shots/Skull';
import { DemonBeam, DemonBomb, DemonShot } from '../../blocks/DemonShots';

/** What demons shoot, `bullet_enemy_<key>`, and what their skills do. */
export default {
  bullet_enemy_d6: () => <DemonShot figure="threadBall" radius={24} hitEffect="hitEffect_thread" />,
  bullet_enemy_d12: () => <DemonShot figure="spitFire" radius={24} hitEffect="hitEffect_scorch" />,
  bullet_enemy_j3: () => <DemonShot figure="fortuneStick" radius={24} hitEffect="hitEffect_scorch" />,
  bullet_enemy_j4: () => <DemonBomb figure="jar" blast={90} />,
  bullet_enemy_j11: () => <DemonShot figure="thunderbolt" radius={26} hitEffect="hitEffect_shock" kind={Ghost} />,
  bullet_enemy_j13: () => <DemonShot figure="ingot" radius={26} hitEffect="hitEffect_clink" />,
  bullet_enemy_b3: () => <DemonShot figure="ribNeedle" radius={20} hitEffect="hitEffect_claw" flight="fly1" />,
  bullet_enemy_b4: () => <DemonShot figure="maneFire" radius={34} hitEffect="hitEffect_scorch" />,
  bullet_enemy_b5: () => <DemonBeam figure="glare" length={380} width={36} hitEffect="hitEffect_shock" />,

  bullet_rock_j5: () => (
    <DemonShot figure="millstone" radius={50} hitEffect="hitEffect_thud" kind={Rock} isRotation={false} />
  ),
  bullet_skull_b5: () => (
    <DemonShot figure="thrownHead" radius={60} hitEffect="hitEffect_thud" kind={Skull} isRotation={false} />
  ),
  bullet_ghostWitch_b6: () => <DemonBeam figure="greenMedicine" length={460} width={68} />,
};
