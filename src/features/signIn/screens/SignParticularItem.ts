import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { SignDataManager } from '#features/signIn/SignDataManager';
import { checkIn, dailyReward, extraReward, Price, takeExtra } from '#features/signIn/signIn';
import { text } from '#frame/language/text';
import { Const } from '#frame/types/Const';
import type { GameItemData } from '#frame/types/GameItemData';
import { FormatTool } from '#frame/util/FormatTool';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { isBeingRewarded } from '#items/isBeingRewarded';
import { SignItem } from './SignItem';

const LAST = 7;

/** A day of the check-in: what the player gets for coming, and what he can have on top of it. */
export class SignParticularItem extends Component.links({
  day: Label,
  dayAwardBgBtn: ButtonExt,
  dayAwardBg: Sprite,
  dayAwardGroup: [SignItem] as const,
  /** Lies over what can't be had yet. */
  dayShader: Node,
  red: Node,
  adAwardBgBtn: ButtonExt,
  adAwardBg: Sprite,
  adAwardGroup: [SignItem] as const,
  adShader: Node,
  /** Whether it takes a video or is free. */
  adIcon: Node,
  adIcon2: Node,
  /** Frames around the day that counts now. */
  select: [Node] as const,
}) {
  private number = 1;

  override start(): void {
    this.dayAwardBgBtn.onClick(() => this.OnClickDayAwardBg());
    this.adAwardBgBtn.onClick(() => this.OnClickAdAwardBg());
  }

  UpdateItem(day: number): void {
    this.number = day;
    const sign = SignDataManager.getInstance();
    const { signDay } = sign.Data;
    const isOpen = sign.IsGet();
    const today = isOpen ? signDay + 1 : signDay;
    const extra = extraReward(day);
    const isTaken = sign.IsGetAdAward(extra.ID);
    this.day.text = FormatTool.FormatString(text('SignParticularItem_n_8'), day);
    showRewards(this.dayAwardGroup, sign.GetSignAward(dailyReward(day)), day <= signDay);
    showRewards(this.adAwardGroup, sign.GetSignAward(extra), isTaken);
    this.dayShader.active = day > today;
    this.adShader.active = day > signDay;
    this.red.active = isOpen && day === today;
    // Whoever taps what he can have wants to have it.
    for (const slot of this.dayAwardGroup) {
      slot.setShowInfoAction(this.red.active ? () => this.OnClickDayAwardBg() : null);
    }
    for (const frame of this.select) frame.active = day === today;
    this.adIcon.active = extra.AD === Price.Video && !isTaken;
    this.adIcon2.active = extra.AD === Price.Nothing && !isTaken;
    const [daily, onTop] = day === LAST ? [4, 5] : [2, 3];
    this.dayAwardBg.picture = `${Const.Texture_Sign}qrqd_bg_${daily}`;
    this.adAwardBg.picture = `${Const.Texture_Sign}qrqd_bg_${onTop}`;
  }

  OnClickDayAwardBg(): void {
    if (!isBeingRewarded() && checkIn(this.number)) this.UpdateItem(this.number);
  }

  OnClickAdAwardBg(): void {
    if (!isBeingRewarded()) takeExtra(this.number, () => this.UpdateItem(this.number));
  }
}

function showRewards(slots: readonly SignItem[], rewards: readonly GameItemData[], isTaken: boolean): void {
  slots.forEach((slot, i) => {
    slot.node.active = i < rewards.length;
    if (i >= rewards.length) return;
    slot.UpdateItem(rewards[i]);
    slot.SetGetShade(isTaken);
  });
}
