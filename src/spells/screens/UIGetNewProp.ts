import { Label } from '#engine/visuals/Label';
import { openedScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { GameEvent } from '#frame/types/GameEvent';
import type { GameItemData } from '#frame/types/GameItemData';
import { vell } from '#frame/vell';
import { HubPage } from '#hub/HubPage';
import { Announcement } from '#hub/screens/Announcement';
import type { UIMain } from '#hub/screens/UIMain';
import { GameItemManager } from '#items/GameItemManager';
import { spellIcon } from '#items/icons';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import { daoism_info } from '#tables/daoism_info';
import { spellDescription } from './spellWords';

/** Announces a spell that the hero has just learned; when it closes, the spell flies to its page. */
export class UIGetNewProp extends Announcement.links({ des: Label }) {
  private row: daoism_info | null = null;

  UpdateItem({ id }: GameItemData): void {
    this.row = daoism_info.get(id);
    if (!this.row) return;
    this.present(spellIcon(this.row), this.row.Name);
    this.des.text = spellDescription(this.row);
  }

  override onEnable(): void {
    const lesson = RoleTaoistMagicDataManager.getInstance().GetNextLesson();
    if (lesson) vell.message.dispatchEvent(GameEvent.Event_TirggerGuide, lesson.guide);
  }

  Hide(): void {
    this.flyHome();
    vell.gui.remove(UIID.UIGetNewProp);
  }

  private flyHome(): void {
    const tabs: UIMain | undefined = openedScreen('UIMain');
    const page = tabs?.toggleGroup[HubPage.Spells].node;
    if (!page?.activeInTree) return;
    const [start, prefab] = [this.propIcon.node.worldPosition, `${Const.Prefab_UI_FlyToItem}taoistMagicFlyItem`];
    GameItemManager.instance.showSkillItem(start, page.worldPosition, prefab, this.node.parent!, undefined, this.row);
  }
}
