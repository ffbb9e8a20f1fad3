import { Label } from '#engine/visuals/Label';
import { PhysicalPowerDataManager } from '#features/stamina/PhysicalPowerDataManager';
import { buyStamina, staminaForVideo } from '#features/stamina/stamina';
import { UIID } from '#frame/screens/UIID';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { BuyIconType } from '#items/flights/FlotageParam';
import { leftToday } from '#items/leftToday';
import { GiftForVideo } from '#items/screens/GiftForVideo';

const stamina = () => PhysicalPowerDataManager.getInstance();

/** Stamina for a video, or for spirit stones. */
export class UIPhysicalPower extends GiftForVideo.links({
  expenditure: ButtonExt,
  expenditureCount: Label,
  expenditureResidueCount: Label,
  expenditureMoney: Label,
}) {
  protected readonly screen = UIID.UIPhysicalPower;
  protected override readonly icon = BuyIconType.PhysicalPower;

  protected get amount(): number {
    return stamina().adGetPhysicalPowerCount;
  }

  GetResidueAdCount(): number {
    return stamina().Data.adCount;
  }

  override UpdateUI(): void {
    super.UpdateUI();
    const { Data, expenditureGetPhysicalPowerCount, expenditureMoneyCount } = stamina();
    this.expenditureCount.text = `×${expenditureGetPhysicalPowerCount}`;
    this.expenditureResidueCount.text = leftToday(Data.expenditureCount);
    this.expenditureMoney.text = expenditureMoneyCount;
  }

  override start(): void {
    super.start();
    this.expenditure.onClick(() => this.OnExpenditureGetPhysicalPower());
  }

  OnExpenditureGetPhysicalPower(): void {
    if (buyStamina(this.flight)) this.Hide();
  }

  protected watch(done: () => void): void {
    staminaForVideo(this.flight, done);
  }
}
