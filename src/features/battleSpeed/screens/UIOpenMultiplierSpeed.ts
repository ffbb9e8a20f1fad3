import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { OpenMultiplierSpeedDataManager } from '#features/battleSpeed/OpenMultiplierSpeedDataManager';
import { lendBattleSpeed } from '#features/battleSpeed/speeds';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { SpeedType } from '#frame/types/battleKinds';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';

const OFFERS: Partial<Record<SpeedType, string>> = {
  [SpeedType.Speed_OneDotFive]: 'UIOpenMultiplierSpeed_n_1',
  [SpeedType.Speed_Two]: 'UIOpenMultiplierSpeed_n_2',
};

/** Offers a faster battle for a video. */
export class UIOpenMultiplierSpeed extends Component.links({
  des: Label,
  count: Label,
  bg: ButtonExt,
  close: ButtonExt,
  ad: ButtonExt,
}) {
  private type = SpeedType.Speed_OneDotFive;

  UpdateItem(type: SpeedType): void {
    const speeds = OpenMultiplierSpeedDataManager.getInstance();
    this.type = type;
    this.des.text = text(OFFERS[type] ?? '');
    this.count.text = `${speeds.GetLookAdCount(type)}/${speeds.maxLookAdCountPerType}`;
  }

  override start(): void {
    this.ad.onClick(() => this.OnClickAd());
    this.close.onClick(() => this.Hide());
    this.bg.onClick(() => this.Hide());
  }

  OnClickAd(): void {
    lendBattleSpeed(this.type, () => this.Hide());
  }

  Hide(): void {
    vell.gui.remove(UIID.UIOpenMultiplierSpeed);
  }
}
