import { beforeEach, describe, expect, it } from 'vitest';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import { RoleDataManager } from '#hero/RoleDataManager';
import { HistoryDataManager } from '#hub/HistoryDataManager';
import { GameDataManager } from '#modes/campaign/GameDataManager';
import { startHeadless } from '#tests/frame/headless';
import { tables } from '#tests/frame/realTables';

const guides = () => GuideManager.instance;
const trigger = (type: GuideType) => vell.message.dispatchEvent(GameEvent.Event_TirggerGuide, type);
/** Which guide runs now. */
const running = () => GuideManager.isDoing && GuideType[guides().getCurrentGuideType()!];
const { StoreGuide, SignInGuide, TreasureCollectionGuide, TalentGuide_2 } = GuideType;

let game: ReturnType<typeof startHeadless>;
beforeEach(() => {
  game = startHeadless({ tables });
  guides().init();
});

describe('guides start', () => {
  it('one at a time, each once', () => {
    expect([running(), guides().getCurrentGuideType()]).toEqual([false, undefined]);
    trigger(TreasureCollectionGuide);
    trigger(StoreGuide);
    expect(running()).toBe('TreasureCollectionGuide');
    guides().finishGuide(TreasureCollectionGuide);
    trigger(TreasureCollectionGuide);
    expect([running(), guides().isFinishGuide(TreasureCollectionGuide)]).toEqual([false, true]);
    const reports = game.host.heard.filter(({ request }) => request === 'appsFlyerEvent');
    expect(reports.map(({ payload }) => JSON.parse(payload).eventId)).toEqual(['guide_13']);
  });

  it('by themselves in a fixed order, as soon as they are due', () => {
    const next = () => {
      guides().judgeTriggerGuide();
      const type = running();
      if (type) guides().finishGuide(guides().getCurrentGuideType()!);
      return type;
    };
    HistoryDataManager.getInstance().AddBattleCount(2);
    expect(next()).toBe(false);
    HistoryDataManager.getInstance().AddBattleCount(1);
    expect(next()).toBe('UIRoleEquipDecomposeGuide');

    HistoryDataManager.getInstance().AddBattleCount(60);
    GameDataManager.getInstance().JumpLevel(60);
    RoleDataManager.getInstance().SetRoleLevel(15);
    const rest = Array.from({ length: 11 }, next);
    expect(rest).toEqual([
      ...['OnlineBoxGuide', 'TalentGuide', 'StoreGuide', 'SignInGuide', 'TaskGuide', 'TaoistMagicBoxGuide'],
      ...['DemonSealedTombGuide', 'TreasureHuntGuide', 'TalentGuide_2', 'TalentGuide_3', false],
    ]);
    RoleDataManager.getInstance().AddReincarnationCount();
    RoleDataManager.getInstance().SetRoleLevel(60);
    expect(next()).toBe(false);
  });
});

describe('a guide', () => {
  it('that was interrupted is over after the next start', () => {
    trigger(StoreGuide);
    game = game.restart();
    guides().init();
    expect([running(), guides().isFinishGuide(StoreGuide)]).toEqual([false, true]);
    game = game.restart();
    guides().init();
    expect(game.logs).toContain('没有中断引导，不触发回滚');
  });

  it('that could not be shown may start again', () => {
    trigger(StoreGuide);
    game.opened[0].callbacks.onLoadFailure!();
    expect([running(), guides().isFinishGuide(StoreGuide), guides().triggerGuide(StoreGuide)]).toEqual([
      false,
      false,
      true,
    ]);
  });

  it('that ends twice does not end the next one', () => {
    trigger(StoreGuide);
    guides().finishGuide(StoreGuide);
    trigger(SignInGuide);
    guides().finishGuide(StoreGuide);
    expect(running()).toBe('SignInGuide');
    guides().completeAllGuide();
    expect([running(), guides().isFinishGuide(TalentGuide_2)]).toEqual([false, true]);
  });
});
