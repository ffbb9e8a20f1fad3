import { ScrollView } from '#engine/controls/ScrollView';
import { Node } from '#engine/Node';
import { GameComponent } from '#frame/GameComponent';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { fillRows } from '#frame/widgets/fillRows';
import { prop_dj_info } from '#tables/prop_dj_info';
import { ShoppingMallItem } from './ShoppingMallItem';

/** Everything that a shop has to offer, always with the prices of this moment. */
export class OfferList extends GameComponent.links({ list: ScrollView, itemGroup: Node }) {
  /** As the table `prop_dj` numbers them. */
  shop = 0;

  override onLoad(): void {
    this.on(GameEvent.Event_ShoppingMallChange, (shop: number) => {
      if (shop === this.shop) this.refresh();
    });
    // The next level brings a better discount, and some prices can be paid now, or no longer.
    const { Event_VIPPrivilegeChange, Event_DiamondChanage, Event_VIPIntegralChanage, Event_TownCurrencyChange } =
      GameEvent;
    for (const event of [
      Event_VIPPrivilegeChange,
      Event_DiamondChanage,
      Event_VIPIntegralChanage,
      Event_TownCurrencyChange,
    ]) {
      this.on(event, () => this.refresh());
    }
  }

  override onEnable(): void {
    this.list.scrollTo(0);
    this.refresh();
  }

  refresh(): void {
    const offers = prop_dj_info.getAll().filter(row => row.shop === this.shop);
    fillRows(
      this.itemGroup,
      offers.sort((a, b) => a.Order - b.Order),
      `${Const.Prefab_UI_ShoppingMall}shoppingMallItem`,
      (card, offer) => card.getComponent(ShoppingMallItem)!.SetData(offer),
    );
  }
}
