import { perGame } from '#engine/perGame';
import type { RedPointType } from '#frame/types/RedPointType';
import { vell } from '#frame/vell';

/** A red dot on a button. */
export interface Badge {
  updateState(show: boolean): void;
}

/**
 * Keeps the red dots on show up to date. Nobody polls: whoever changes something asks for the badge that depends on it and
 * for the wider ones that contain it.
 */
export class RedPointManager {
  private readonly shown = new Map<RedPointType, Badge[]>();

  static get instance(): RedPointManager {
    return perGame(RedPointManager, () => new RedPointManager());
  }

  register(type: RedPointType, badge: Badge): void {
    const badges = this.shown.get(type) ?? [];
    if (!badges.includes(badge)) this.shown.set(type, [...badges, badge]);
  }

  cancelRegister(type: RedPointType, badge: Badge): void {
    const badges = this.shown.get(type) ?? [];
    this.shown.set(
      type,
      badges.filter(other => other !== badge),
    );
  }

  /** Works nothing out while no badge of the kind is on show. */
  updateRedPointEvent(...types: readonly RedPointType[]): void {
    for (const type of types) {
      const badges = this.shown.get(type);
      if (!badges?.length) continue;
      const show = this.getIsShow(type);
      for (const badge of badges) badge.updateState(show);
    }
  }

  getIsShow(type: RedPointType): boolean {
    return (vell.badges[type] ?? []).some(isDue => isDue());
  }
}
