import { EnemyManager } from '#battle/enemies/EnemyManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { daoism_info } from '#tables/daoism_info';
import { fightLevel } from './fightLevel';
import { openBattles } from './openBattles';

export interface SpellTrial {
  /** 0: without any. */
  spell: number;
  quality: number;
  level: number;
  device: Map<string, string>;
  seed: number;
}

export interface SpellResult {
  spell: number;
  quality: number;
  seconds: number;
  /** Hit points lost, in whole lives. */
  lives: number;
}

/** Enough for the dearest spell; whoever carries a single one gathers less. */
const ENERGY = 10;
/** He casts when a demon is on the screen. */
const REACH = 375;

/**
 * Fights a level with one spell alone. The hero gets up again as often as he must, so that even a lost battle says how much it
 * helps.
 */
export async function trySpell({ spell, quality, level, device, seed }: SpellTrial): Promise<SpellResult> {
  const game = await openBattles({ seed, device: new Map(device) });
  wearOnly(spell, quality);
  let lives = 0;
  const { seconds, health } = await fightLevel(game, level, ({ hand, skillList }, hero) => {
    hand.maxEnergy = ENERGY;
    if (EnemyManager.instance.getEnemiesInRange(hero.node.worldPosition, REACH).length > 0) skillList[0].OnClick();
    if (hero.Hp > hero.maxHp / 2) return;
    hero.Hp += hero.maxHp / 2;
    lives += 0.5;
  });
  return { spell, quality, seconds, lives: lives + 1 - health };
}

function wearOnly(id: number, quality: number): void {
  const magic = RoleTaoistMagicDataManager.getInstance();
  for (const spell of magic.Data.haveTaoistMagic) spell.taoistMagicData.isPutOn = false;
  magic.Data.putOnTaoistMagicIds = {};
  if (id === 0) return;
  if (!magic.GetTaoistMagicById(id)) magic.AddTaoistMagic(magic.GenerateBaseTaoistMagicById(id)!);
  const spell = magic.GetTaoistMagicById(id)!;
  magic.TaoistMagicAdvancement(spell, quality);
  magic.SetPutOnTaoistMagic(daoism_info.row(id).Type, spell);
}
