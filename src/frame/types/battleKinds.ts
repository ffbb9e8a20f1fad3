/** The small vocabularies of a battle. */

/** What the hero is doing. He picks new targets only while idle or on the move. */
export enum HeroState {
  Idle = 0,
  Move = 1,
  Attack = 2,
  Skill = 3,
  Die = 4,
  OpenBox = 5,
  Throw = 6,
  Dodge = 7,
  Stop = 8,
  Dash = 9,
}

/** The texts that rise over an actor; each kind has a look of its own. */
export enum FlotageType {
  WhiteFont = 1,
  CritFont = 2,
  PetFont = 3,
  BlockFont = 4,
  ShieldFont = 5,
  RecoverFont = 6,
  ExpFont = 7,
  AttackFont = 8,
  DodgeFont = 9,
  ImmuneFont = 10,
  EnergyFont = 11,
}

/** How a monster enters the level. */
export enum EnemyAppearType {
  StandBy = 1,
  DropFromAbove = 2,
  AppearFromLeft = 3,
  AppearFromRight = 4,
  AppearFromDoor = 5,
}

/** Where the camera looks from the hero. */
export enum LensesPositionType {
  Middle = 0,
  Left = 1,
  Right = 2,
}

/** The speed steps that the player chooses: of the battle, and of the monsters falling into the abyss. */
export enum SpeedType {
  Speed_One = 0,
  Speed_OneDotFive = 1,
  Speed_Two = 2,
}

export enum MonsterSoundType {
  Attack = 1,
  AttackHit = 2,
  Skill = 3,
}
