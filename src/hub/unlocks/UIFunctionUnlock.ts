import type { Node } from '#engine/Node';
import { openedScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { HubPage } from '#hub/HubPage';
import type { UIMainPanel } from '#hub/mainPanel/UIMainPanel';
import { Announcement } from '#hub/screens/Announcement';
import type { UIMain } from '#hub/screens/UIMain';
import { tellMore } from '#hub/tellMore';
import { GameItemManager } from '#items/GameItemManager';
import { levelBuffIcon, unlockIcon } from '#items/icons';
import { gk_buff_info } from '#tables/gk_buff_info';
import { lock_t_info } from '#tables/lock_t_info';
import { FunctionType } from './FunctionType';
import { giveFirstPet } from './unlockGifts';

const tabs = (): UIMain | null => openedScreen('UIMain') ?? null;
const mainPanel = (): UIMainPanel | null => openedScreen('UIMainPanel') ?? null;
const levelMap = () => openedScreen('UILevelSelection');

type Home = (tabs: UIMain, panel: UIMainPanel) => Node;
const tab =
  (page: HubPage): Home =>
  ({ toggleGroup }) =>
    toggleGroup[page].node;

/** Where each feature lives. */
const HOMES: Record<number, Home> = {
  [FunctionType.Store]: tab(HubPage.Shop),
  [FunctionType.TaoistMagicBox]: tab(HubPage.Shop),
  [FunctionType.Chasm]: tab(HubPage.Camp),
  [FunctionType.TreasureHunt]: tab(HubPage.Camp),
  [FunctionType.DemonTower]: tab(HubPage.Camp),
  [FunctionType.SignIn]: (_, panel) => panel.sign.node,
  [FunctionType.Task]: (_, panel) => panel.task.node,
  [FunctionType.OnlineBox]: (_, panel) => panel.onlineBox.node,
  [FunctionType.Skin]: tab(HubPage.Hero),
  [FunctionType.Talent]: tab(HubPage.Hero),
  [FunctionType.Pet]: tab(HubPage.Hero),
};

/** Announces a feature, or a help for battles, that has just opened; when it closes, its icon flies to where that lives. */
export class UIFunctionUnlock extends Announcement {
  private feature: lock_t_info | null = null;
  private buff: gk_buff_info | null = null;

  UpdateItem(type: FunctionType): void {
    this.feature = lock_t_info.getAll().find(row => row.FunctionType === type) ?? null;
    if (this.feature) this.present(unlockIcon(this.feature), this.feature.Type);
  }

  UpdateBuffItem(id: number): void {
    this.buff = gk_buff_info.get(id);
    if (this.buff) this.present(levelBuffIcon(this.buff), this.buff.Name);
  }

  Hide(): void {
    const { feature, buff } = this;
    this.feature = this.buff = null;
    if (feature) this.flyHome(feature);
    if (buff) this.fly('activatedBuffFlyItem', levelMap()?.LevelPropGroup[buff.Seat === 1 ? 0 : 1]?.node, buff);
    vell.gui.remove(UIID.UIFunctionUnlock);
    if (buff) levelMap()?.RefreshBuffUnlock();
    else if (!this.bringsPet(feature)) tellMore();
  }

  private flyHome(feature: lock_t_info): void {
    const [bar, panel] = [tabs(), mainPanel()];
    if (bar && panel) this.fly('functionFlyItem', HOMES[feature.FunctionType]?.(bar, panel), feature);
    else vell.log.error(`UIFunctionUnlock:FloatIconToPosition:未找到${bar ? 'UIMainPanel' : 'UIMain'}`);
  }

  private fly(prefab: string, home: Node | undefined, row: object): void {
    if (!home?.activeInTree) return;
    const start = this.propIcon.node.worldPosition;
    const path = Const.Prefab_UI_FlyToItem + prefab;
    GameItemManager.instance.showSkillItem(start, home.worldPosition, path, this.node.parent!, undefined, row);
  }

  /** The first pet comes with the pet feature; the news go on when the player has looked at it. */
  private bringsPet(feature: lock_t_info | null): boolean {
    if (feature?.FunctionType !== FunctionType.Pet) return false;
    return giveFirstPet(() => {
      tellMore();
      mainPanel()?.RefreshPetColor();
    });
  }
}
