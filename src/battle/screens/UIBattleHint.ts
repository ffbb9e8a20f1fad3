import { EnemyRoleAnim } from '#battle/enemies/EnemyRoleAnim';
import { Component } from '#engine/Component';
import { TouchArea } from '#engine/touch/TouchArea';
import { Label } from '#engine/visuals/Label';
import { text } from '#frame/language/text';
import { openedScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { Showcase } from '#frame/widgets/Showcase';
import { Merchant } from '#hub/screens/Merchant';
import { monster_ty_info } from '#tables/monster_ty_info';

/** What a boss says when it meets the hero, in the table `dialogue`. */
const GREETING = 7;
/** Seconds for the player: time to read one line. */
const SEEN = 4;
/** The battle creeps on meanwhile; whatever moves on this screen is as much faster. */
const CREEP = 0.01;

/** A boss shows itself for the first time, and has something to say. */
export class UIBattleHint extends Component.links({
  shade: TouchArea,
  bossPos: Showcase,
  bossName: Label,
  speech: Merchant,
}) {
  UpdateItem(boss: string): void {
    this.bossName.text = text(monster_ty_info.get(boss)?.name ?? '');
    this.bossPos.show(Const.Prefab_EnemyAnim + boss, EnemyRoleAnim, figure => {
      figure.switchAnimState('idle');
      figure.setSpeed(1 / CREEP);
    });
    this.speech.setDialogueSpeed(CREEP);
    this.speech.updateRoleAndType(GREETING, boss);
  }

  /** Of all that lies below only the pause answers: it says why it has to wait. */
  override onLoad(): void {
    this.shade.onTouch = ({ phase, point }) => {
      const pause = openedScreen('UIBattle')?.pause;
      if (phase === 'end' && pause?.node.contains(point)) pause.click();
    };
  }

  override onEnable(): void {
    vell.timer.scheduleOnce(this.close, SEEN, 'real');
  }

  override onDisable(): void {
    vell.timer.unschedule(this.close);
  }

  private readonly close = (): void => {
    vell.gui.remove(UIID.UIBattleHint);
  };
}
