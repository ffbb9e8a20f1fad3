import type { DamageValue } from '#battle/DamageValue';
import type { EnemyRole } from '#battle/enemies/EnemyRole';
import type { HeroRole } from '#battle/hero/HeroRole';
import { PetRole } from '#battle/pet/PetRole';
import type { Node } from '#engine/Node';
import { BattleInfo } from '#frame/types/BattleInfo';
import { Const } from '#frame/types/Const';
import type { Pet } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { PetDataManager } from '#pets/PetDataManager';
import { pet_tj_info } from '#tables/pet_tj_info';
import { openHunt } from '#tests/battle/demons/openHunt';

const stats = Object.assign(new BattleInfo(), { attack: 100, range: 200 });

/** A hero at x 1000 and his pet; at level 0 it is not his. */
export async function walkPet(kind: number, petLevel = 1) {
  const hunt = await openHunt();
  const { hero, level, game } = hunt;
  const owner = Object.assign(hero, { battleProperty: stats, mover: { speed: 200 } }) as unknown as HeroRole;
  const owned = GameItemManager.instance.GetPetById(kind) as Pet;
  owned.petInDetailData.petLevel = petLevel;
  if (petLevel > 0) PetDataManager.getInstance().AddPet(owned);
  const row = pet_tj_info.row(kind);
  const coming = new Promise<Node>((ready, failed) => {
    vell.res.make(Const.Prefab_PetRole + row.Pet_DH, ready, failed);
  });
  game.step();
  const pet = (await coming).getComponent(PetRole)!;
  level.setPetRole(pet);
  pet.init(owner, row);
  const place = () => Math.round(pet.node.worldPosition.x);
  return { ...hunt, pet, place };
}

/** A demon that stands and remembers what it gets. */
export async function target({ demon }: Awaited<ReturnType<typeof walkPet>>, distance: number) {
  const blows: DamageValue[] = [];
  const victim: EnemyRole = await demon('d1', distance);
  victim.hit = blow => blows.push(blow);
  victim.setOpenChase(false);
  return { victim, blows };
}
