import { BattleManager } from '#battle/BattleManager';
import { Component } from '#engine/Component';
import { Label } from '#engine/visuals/Label';
import { coreMap, refineCore } from '#features/cores/cores';
import { MonsterElixirDataManager } from '#features/cores/MonsterElixirDataManager';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { UIID } from '#frame/screens/UIID';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { RoleDataManager } from '#hero/RoleDataManager';
import type { gk_level_map_info } from '#tables/gk_level_map_info';

/** Offers to refine a Monster Core for a video: it makes the hero stronger for good. */
export class UIOpenMonsterElixir extends Component.links({
  attack: Label,
  defense: Label,
  hp: Label,
  exp: Label,
  hint: Label,
  confirm: ButtonExt,
  ad: ButtonExt,
}) {
  private map!: gk_level_map_info;

  /** Outside the campaign a core is worth what it is on the player's own level. */
  onAdded(): void {
    this.Init(coreMap());
  }

  Init(map: gk_level_map_info): void {
    this.map = map;
    this.attack.text = `+${map.Dan_A}`;
    this.defense.text = `+${map.Dan_F}`;
    this.hp.text = `+${map.Dan_H}`;
    this.exp.text = `+${map.Dan_EXP}`;
    const { dailyMonsterElixirReceiveCount, dailyMonsterElixirDropCount } = MonsterElixirDataManager.getInstance().Data;
    const count = `（${dailyMonsterElixirReceiveCount}/${dailyMonsterElixirDropCount}）`;
    this.hint.text = phrase(text('UIOpenMonsterElixir_n_1'), count);
  }

  override start(): void {
    this.confirm.onClick(() => this.onContinueClick());
    this.ad.onClick(() => this.OnAdClick());
  }

  /** The battle goes on. */
  onContinueClick(): void {
    vell.gui.remove(UIID.UIOpenMonsterElixir);
  }

  OnAdClick(): void {
    refineCore(this.map, () => this.refined());
  }

  private refined(): void {
    const hero = BattleManager.instance.level?.heroRole;
    hero?.setBattleInfo(RoleDataManager.getInstance().GetBattleProperty(true));
    hero?.addLevelUpEffect();
    this.onContinueClick();
  }
}
