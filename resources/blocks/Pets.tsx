import { Mover } from '#battle/Mover';
import { PriorityControl } from '#battle/PriorityControl';
import { PetRole } from '#battle/pet/PetRole';
import { PetRoleAnim } from '#battle/pet/PetRoleAnim';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';

/** A pet at the hero's side, or at rest on a screen. `figure` is its name under `spine/Role/Pet/`. */
export const Pet = ({ figure }: { figure: string }) => (
  <node
    name="pet"
    link="mover"
    with={[
      [PetRole, { attackHitEffect: 'hitEffect_pet' }],
      Mover,
      // So small, it would be hidden behind any demon.
      [PriorityControl, { offsetY: -1 }],
    ]}
  >
    <Sprite picture="Texture/Game/Battle/shadow" size={[110, 30]} />
    <Puppet link="anim" skeleton={`spine/Role/Pet/${figure}`} idle="1_idle_f" with={PetRoleAnim} />
    <node link="firingPos" x={-40} y={60} />
  </node>
);
