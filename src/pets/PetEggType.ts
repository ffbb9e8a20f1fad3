export enum PetEggType {
  Null = 0,
  Primary = 1,
  Intermediate = 2,
  Advanced = 3,
}

/** One pet quality that an egg can hold, with its weight in the draw. */
export class PetEggProbability {
  quality = 0;
  probability = 0;
}
