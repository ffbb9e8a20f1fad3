import { Node } from '#engine/Node';
import { Puppet } from '#engine/skeleton/Puppet';
import { GameComponent } from '#frame/GameComponent';
import { tell } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import { looks } from '#frame/util/looks';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { HintFinger } from '#frame/widgets/HintFinger';
import { GuideType } from '#guides/GuideType';
import { goOnHere } from '#guides/goOnHere';
import { Merchant } from '#hub/screens/Merchant';

/** The lines of the camp in the table `dialogue`, and who speaks at tower, abyss and tomb. */
const CAMP = 8;
const SPEAKERS = ['mj1', 'mj2', 'mj3'];
/** How often each of them speaks before the others have had their turn. */
const TURNS = 2;
/** Seconds between two roars. */
const SULK = 5;

/** The camp behind the temple: three ways into trouble, a fence, and a Nian who waits for the New Year. */
export class UICampsite extends GameComponent.links({
  tower: ButtonExt,
  /** The abyss, ... */
  sweatPore: ButtonExt,
  /** ... and the tomb. */
  lockdown: ButtonExt,
  unknown: ButtonExt,
  speech: Merchant,
  /** Where it stands at tower, abyss and tomb. */
  dialoguePos: [Node] as const,
  enemyRole: Puppet,
  hint: HintFinger,
}) {
  /** Who has spoken lately. */
  private roleNumberList: number[] = [];

  override onLoad(): void {
    this.on(GameEvent.Event_DialogueVoiceStart, () => this.openMusic());
    this.on(GameEvent.Event_DialogueVoiceEnd, () => this.closeMusic());
    this.enemyRole.onComplete = movement => {
      if (movement === 'roar') this.sulk();
    };
  }

  override start(): void {
    this.tower.onClick(() => this.onClickTower());
    this.sweatPore.onClick(() => this.onClickSweatPore());
    this.lockdown.onClick(() => this.onClickLockdown());
    this.unknown.onClick(() => this.onClickUnknown());
  }

  override onEnable(): void {
    vell.audio.playMusicLoop(`${Const.AudiosBG}mj`);
    this.openMusic();
    this.speech.setActive(this.refreshDialogueBg);
    this.refreshDialogueBg();
    this.roar();
    goOnHere(GuideType.DemonSealedTombGuide, GuideType.TreasureHuntGuide);
  }

  override onDisable(): void {
    this.speech.setActive(null);
    this.closeMusic();
  }

  // ---- buildings ---------------------------------------------------------------------------------------------------

  onClickTower(): void {
    this.enter(UIID.UITownTowerMain);
  }
  onClickSweatPore(): void {
    this.enter(UIID.UIChasm);
  }
  onClickLockdown(): void {
    this.enter(UIID.UITreasureHunt);
  }
  onClickUnknown(): void {
    tell('UICampsite_t_1');
  }

  private enter(screen: UIID): void {
    this.closeMusic();
    vell.gui.open(screen);
  }

  /** Shows a player who came for a task where to go: 0 the tomb, 1 the abyss, 2 the tower; anything else hides the hand. */
  UpdateFinger(index: number): void {
    const building = [this.lockdown, this.sweatPore, this.tower][index];
    if (building) this.hint.pointAt(building.node);
    else this.hint.hide();
  }

  // ---- voices ------------------------------------------------------------------------------------------------------

  openMusic(): void {
    this.speech.UpdateMusic(true);
  }
  closeMusic(): void {
    this.speech.UpdateMusic(false);
  }

  /** When one has spoken somebody else does. */
  private readonly refreshDialogueBg = (): void => {
    const { speech, dialoguePos, roleNumberList } = this;
    const there = SPEAKERS.map((_, place) => place).filter(place => dialoguePos[place].activeInTree);
    let choice = there.filter(place => roleNumberList.filter(spoken => spoken === place).length < TURNS);
    if (choice.length === 0) {
      this.roleNumberList = [];
      choice = there;
    }
    if (choice.length === 0) return;
    const place = choice[looks().getRandomInt(0, choice.length)];
    this.roleNumberList.push(place);
    speech.node.worldPosition = dialoguePos[place].worldPosition;
    speech.setCount(1);
    speech.updateRoleAndType(CAMP, SPEAKERS[place]);
  };

  // ---- the Nian ----------------------------------------------------------------------------------------------------

  private readonly roar = (): void => this.enemyRole.play('roar');

  private sulk(): void {
    this.enemyRole.play('idle', { loop: true });
    this.scheduleOnce(this.roar, SULK);
  }
}
