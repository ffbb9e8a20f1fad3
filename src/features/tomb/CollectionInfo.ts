/** One treasure of the player's collection. */
export class CollectionInfo {
  collectionId = 0;
  isActive = false;
  collectionLevel = 0;
  collectionExp = 0;
}
