import { Component } from '#engine/Component';
import { Shopkeeper } from '#features/shop/screens/Shopkeeper';

/** Clerk Ledger sells what was confiscated in the tower, for soul stones. */
export class UITownShop extends Component.links({ keeper: Shopkeeper }) {
  override onEnable(): void {
    this.UpdateItem();
  }

  /** He comes up from below; his cards look after themselves. */
  UpdateItem(): void {
    this.keeper.serve('tower');
  }

  // ---- whether he is heard; as long as nobody says otherwise, he is while he is seen -------------------------------

  openPlayMusic(): void {
    this.keeper.speech.UpdateMusic(true);
  }

  closePlayMusic(): void {
    this.keeper.speech.UpdateMusic(false);
  }
}
