import { RandomExtension } from '#frame/util/RandomExtension';
import { RoleSkinDataManager } from '#partners/RoleSkinDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { daoism_info } from '#tables/daoism_info';
import { role_info } from '#tables/role_info';

const CARDS = 3;
/** So many cards may show the same spell. */
const TWINS = 2;

export interface SpellCard {
  spell: daoism_info;
  /** Energy that a cast takes. */
  cost: number;
}

/** Whoever casts the spells; he answers whether he did. */
interface Caster {
  useSkill(spell: daoism_info): boolean;
}

const partner = () => role_info.row(RoleSkinDataManager.getInstance().Data.usedSkinId);

/** The cards that the hero holds in a battle, and the energy that pays for them. The battle screen draws what this says. */
export class SpellHand {
  /** Also parts of one. */
  energy = 0;
  maxEnergy = 10;
  cards: SpellCard[] = [];
  /** Energy that comes at once, every so many seconds. */
  portion = 0;
  private seconds = 0;
  /** Seconds without the hero's charge efficiency. */
  private plainSeconds = 0;
  /** Seconds since the last portion. */
  private waited = 0;

  /** All spells that are worn; there may be more than cards. */
  private deck: daoism_info[] = [];

  // ---- a battle begins ---------------------------------------------------------------------------------------------

  /** Until `begin` no energy comes. */
  deal(): void {
    this.deck = RoleTaoistMagicDataManager.getInstance()
      .GetAllPutOnTaoistMagic()
      .map(id => daoism_info.row(id));
    const count = Math.min(CARDS, this.deck.length);
    this.maxEnergy = partner().EnergyLimit[count];
    this.energy = this.portion = this.waited = 0;
    this.cards = [];
    while (this.cards.length < count) this.cards.push(this.draw());
  }

  begin(chargeEfficiency: number): void {
    const [milliseconds, portion] = partner().Energy;
    this.energy = 0;
    this.portion = portion;
    this.plainSeconds = milliseconds / 1000;
    this.charge(chargeEfficiency);
  }

  /** How much faster than usual energy comes: 1 is twice as fast. */
  charge(efficiency: number): void {
    this.seconds = this.plainSeconds / (1 + efficiency);
  }

  // ---- energy ------------------------------------------------------------------------------------------------------

  /** Answers whether a portion has come. */
  advance(dt: number): boolean {
    if (this.portion === 0 || this.energy >= this.maxEnergy) return false;
    this.waited += dt;
    if (this.waited < this.seconds) return false;
    this.waited -= this.seconds;
    this.gain(this.portion);
    return true;
  }

  /** Takes when `amount` is below 0, but never more than there is. */
  gain(amount: number): void {
    this.energy = Math.min(this.maxEnergy, Math.max(0, this.energy + amount));
  }

  pay(amount: number): boolean {
    if (this.energy < amount) return false;
    this.gain(-amount);
    return true;
  }

  /** How much of the next portion has gathered, 0 to 1. */
  get nextPortion(): number {
    return this.portion === 0 ? 0 : Math.min(1, this.waited / this.seconds);
  }

  // ---- cards -------------------------------------------------------------------------------------------------------

  canPay(place: number): boolean {
    return this.energy >= (this.cards[place]?.cost ?? 0);
  }

  /** Lets the hero cast the spell of a card, pays for it, and draws another one in its place. */
  cast(place: number, hero: Caster): boolean {
    const card = this.cards[place];
    if (!card || !this.canPay(place) || !hero.useSkill(card.spell)) return false;
    this.pay(card.cost);
    this.cards[place] = this.draw();
    return true;
  }

  /** How much of the time until a card can be paid is still to come, 0 to 1. */
  waitFor({ cost }: SpellCard): number {
    if (this.energy >= cost) return 0;
    if (this.portion === 0) return 1;
    const portions = (energy: number) => Math.ceil(energy / this.portion) * this.seconds;
    return Math.max(0, portions(cost - this.energy) - this.waited) / portions(cost);
  }

  /** New cards; for developers also one spell on all of them. */
  redraw(spell?: daoism_info | null): void {
    this.cards.forEach((_, place) => {
      this.cards[place] = spell ? cardOf(spell) : this.draw();
    });
  }

  /** The card that is about to be replaced still counts. */
  private draw(): SpellCard {
    const count = (spell: daoism_info) => this.cards.filter(card => card.spell.ID === spell.ID).length;
    const choice = this.deck.filter(spell => count(spell) < TWINS);
    if (choice.length === 0) return cardOf(RandomExtension.GetRandomItem(this.deck));
    return cardOf(choice[RandomExtension.GetRandomIndex(choice.map(({ probability }) => probability))]);
  }
}

const cardOf = (spell: daoism_info): SpellCard => ({
  spell,
  cost: RoleTaoistMagicDataManager.getInstance().GetTaoistMagicEnergyConsume(spell),
});
