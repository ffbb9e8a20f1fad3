import { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { tell } from '#frame/screens/notices';
import { UIID } from '#frame/screens/UIID';
import { Const } from '#frame/types/Const';
import { vell } from '#frame/vell';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { HubPage } from '#hub/HubPage';

interface Page {
  screen: UIID;
  music: string;
}

/** By their tabs, as `HubPage` numbers them. */
const PAGES: readonly Page[] = [
  { screen: UIID.UIShoppingMall, music: 'shop' },
  { screen: UIID.UIRoleEquip, music: 'home' },
  { screen: UIID.UIMainPanel, music: 'home' },
  { screen: UIID.UIPropPopup, music: 'home' },
  { screen: UIID.UICampsite, music: 'mj' },
];
/** The number of the tab that leads to a page. */
export const tabOf = (page: UIID): number => PAGES.findIndex(({ screen }) => screen === page);

/** How large the chosen tab is, its letters against those of the others, and the others. */
const CHOSEN = { size: { width: 174, height: 170 }, letters: 1.125 };
const OTHER = { size: { width: 142, height: 155 }, letters: 1 };

type Opened = () => void;

/** The tabs of the hub. Exactly one page stands above them, and its tab is marked. */
export class UIMain extends Component.links({ toggleGroup: [ToggleExt] as const, toggleLabelGroup: [Label] as const }) {
  /** The marked tab. */
  clickIndex = HubPage.Adventure;
  private callback: ((camp: Node) => void) | null = null;

  override start(): void {
    this.toggleGroup.forEach((toggle, i) => {
      // A press on the marked tab changes no toggle, and still has to bring its page back if it is gone.
      toggle.initIndex(i, index => this.UpdatePanel(index));
      toggle.addClickAction(index => this.UpdatePanel(index));
    });
    this.mark();
  }

  /** Whatever takes the place of the tabs also takes that of their page: it would stand in front of the next battle. */
  override onDisable(): void {
    for (const { screen } of PAGES) if (vell.gui.has(screen)) vell.gui.remove(screen);
  }

  /**
   * Goes to a page; nothing happens while it is there. The shop opens at one of its own tabs, and points at something.
   * `onOpened` runs as soon as the page has been opened, or could not be.
   */
  UpdatePanel(index: number, shopTab = 0, shopFinger = 0, onOpened: Opened = () => {}): void {
    const { screen } = PAGES[index];
    if (index === this.clickIndex && vell.gui.has(screen)) return;
    this.clickIndex = index;
    if (vell.gui.get(screen)) this.CloseAllPanel();
    else
      vell.gui.open(screen, this, {
        onAdded: node => {
          // Another tab was chosen meanwhile.
          if (this.clickIndex !== index) return false;
          if (index === HubPage.Shop) pointInShop(node, shopTab, shopFinger);
          if (index === HubPage.Camp) this.greetCamp(node);
          onOpened();
        },
        onLoadFailure: () => {
          if (this.clickIndex === index) tell('UIHint_t_2');
          // Somebody may have shut doors over this.
          onOpened();
        },
      });
    this.mark();
  }

  /** Goes to a page from outside the hub. `onCampOpened` gets the camp as soon as it stands. */
  JuapPanel(index: number, onCampOpened: ((camp: Node) => void) | null = null): void {
    this.callback = onCampOpened;
    this.node.active = true;
    this.UpdatePanel(index);
    const camp = vell.gui.get(UIID.UICampsite);
    if (index === HubPage.Camp && camp) this.greetCamp(camp);
  }

  /** Leaves only the page of the marked tab. */
  CloseAllPanel(): void {
    PAGES.forEach(({ screen }, i) => {
      if (i !== this.clickIndex && vell.gui.has(screen)) vell.gui.remove(screen);
    });
  }

  RefreshMusic(): void {
    const { music } = PAGES[this.clickIndex];
    if (vell.audio.playingMusicName !== music) vell.audio.playMusicLoop(Const.AudiosBG + music);
  }

  /** Features that give the hub back open its page themselves, and a page may fail to load: the tabs follow what is seen. */
  override update(): void {
    const { screen } = PAGES[this.clickIndex];
    const isLoading = vell.gui.has(screen) && !vell.gui.get(screen);
    const seen = topPage();
    if (isLoading || seen < 0) return;
    if (seen !== this.clickIndex) {
      this.clickIndex = seen;
      this.mark();
    }
    this.CloseAllPanel();
  }

  private mark(): void {
    this.toggleGroup.forEach((toggle, i) => {
      const { size, letters } = i === this.clickIndex ? CHOSEN : OTHER;
      toggle.node.size = size;
      this.toggleLabelGroup[i].node.scale = letters;
    });
    this.toggleGroup[this.clickIndex].checked = true;
  }

  private greetCamp(camp: Node): void {
    const { callback } = this;
    this.callback = null;
    callback?.(camp);
  }
}

/** The page that covers all others; below 0 while none is open. */
function topPage(): number {
  const places = PAGES.map(({ screen }) => vell.gui.get(screen)?.index ?? -1);
  const top = Math.max(...places);
  return top < 0 ? -1 : places.indexOf(top);
}

function pointInShop(shop: Node, tab: number, finger: number): void {
  const mall = shop.getComponent('UIShoppingMall');
  if (tab > 0) mall.OnClickGoToChallenge(tab);
  if (finger > 0) mall.UpdateFinger(finger);
}
