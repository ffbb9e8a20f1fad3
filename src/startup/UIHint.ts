import { battleMusic } from '#battle/battleMusic';
import { openBattle } from '#battle/enterBattle';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import type { UISwitch } from '#frame/screens/UISwitch';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Film } from '#frame/widgets/Film';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import type { LevelParam } from '#modes/campaign/LevelParam';
import { LevelSelectionDataManager } from '#modes/campaign/LevelSelectionDataManager';

const FIRST_LEVEL = 1;
/** It has rain in it, as the film has. */
const FILM_MUSIC = `${Const.AudiosBG}loading`;
/** Under this name the first battle waits for the end of the film. */
const FILM = 'film';

/**
 * The notice that every launch begins with until the player has agreed to it. Then a film tells how the night began, while the first
 * battle gets ready behind it; without that battle the notice comes back.
 */
export class UIHint extends Component.links({ popup: Node, confirm: ButtonExt, skip: ButtonExt, videoPlayer: Film }) {
  private isClickConfirm = false;
  private isBattleReady = false;

  override start(): void {
    this.confirm.onClick(() => this.onConfirmClick());
    this.skip.onClick(() => this.onVideoFinish());
    this.videoPlayer.onFinish = () => this.onVideoFinish();
  }

  override onDestroy(): void {
    vell.game.release(FILM);
  }

  private get level(): LevelParam {
    return LevelSelectionDataManager.getInstance().GetLevelInfoById(FIRST_LEVEL);
  }

  private onConfirmClick(): void {
    if (this.isClickConfirm) {
      vell.gui.toast(text('UIHint_t_1'));
      return;
    }
    this.isClickConfirm = true;
    PlayerDataManager.getInstance().setOpenHint(true);
    const shutDoors = () => vell.gui.open(UIID.UISwitch, (doors: UISwitch) => this.beginFilm(doors));
    // Somebody who has seen the first guide, or as much of it as there is, fights without it.
    if (!GuideManager.instance.triggerGuide(GuideType.StartGuide, shutDoors)) shutDoors();
  }

  private beginFilm(doors: UISwitch): void {
    vell.audio.playEffect(`${Const.Audios}open`);
    this.popup.active = false;
    doors.OpenWithCallback(() => {
      // The battle may have failed before the doors were open.
      this.videoPlayer.node.active = this.isClickConfirm;
    });
    openBattle(
      (driver, ready, failed) => {
        driver.startGame(this.level, ready, failed);
        vell.audio.playMusicLoop(FILM_MUSIC);
      },
      () => this.battleReady(),
      reason => this.comeBack(reason),
    );
  }

  private battleReady(): void {
    this.isBattleReady = true;
    this.skip.node.active = true;
    // The guide arranges who stands where; without it nobody may move before the player sees him.
    if (!GuideManager.isDoing) vell.game.hold(FILM);
    vell.message.dispatchEvent(GameEvent.Event_GuideNextStep);
  }

  /** The film is over, or the player has seen enough of it. */
  private onVideoFinish(): void {
    if (!this.isBattleReady) return;
    vell.audio.playMusicLoop(battleMusic(this.level));
    vell.gui.remove(UIID.UIHint);
    vell.message.dispatchEvent(GameEvent.Event_GuideNextStep);
  }

  private comeBack(reason: string): void {
    vell.gui.toast(reason);
    vell.gui.toast(text('UIHint_t_2'));
    if (GuideManager.isDoing) GuideManager.instance.abandonGuide();
    this.isClickConfirm = false;
    this.videoPlayer.node.active = this.skip.node.active = false;
    this.popup.active = true;
  }
}
