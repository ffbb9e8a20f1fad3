import { Align } from '#engine/controls/Align';
import { Node, type Size } from '#engine/Node';
import type { ScreenCallbacks, ScreenService } from '#frame/services/ScreenService';
import { vell } from '#frame/vell';
import { LayerNotify } from './LayerNotify';
import { LayerType } from './LayerType';
import { LayerUI } from './LayerUI';
import type { ScreenEntry } from './ScreenEntry';
import { UIConfigData } from './UIConfigData';
import type { UIID } from './UIID';

/** What every screen is made for; a wider window shows more at the sides, a narrower one more above and below. */
const DESIGN: Size = { width: 750, height: 1334 };

/** Where pages and popups come and go; on other layers lies what stays around them, or leads the player. */
const PAGES: readonly LayerType[] = [LayerType.UI, LayerType.PopUp, LayerType.Dialog, LayerType.System];

/** Opens and closes the screens of the game, each on its layer. */
export class LayerManager implements ScreenService {
  /** Holds the battle's world; no screens. */
  readonly game: Node;
  private readonly notify: LayerNotify;
  private readonly layers = new Map<LayerType, LayerUI>();
  private configs: Partial<Record<UIID, ScreenEntry>> = {};

  constructor(readonly root: Node) {
    const nodes = Object.values(LayerType).map(name => {
      const node = root.add(new Node(name));
      node.addComponent(Align).edges = { left: 0, right: 0, top: 0, bottom: 0 };
      return [name, node] as const;
    });
    const { [LayerType.Game]: game, [LayerType.Notify]: notify, ...screens } = Object.fromEntries(nodes);
    this.game = game;
    this.notify = new LayerNotify(notify);
    for (const node of Object.values(screens)) this.layers.set(node.name as LayerType, new LayerUI(node, this.notify));
    this.fit(DESIGN);
    this.init(UIConfigData);
  }

  /** Fits the design to a window of any shape; called again whenever that changes. */
  fit(window: Size): void {
    const ratio = window.width / window.height;
    const wide = ratio > DESIGN.width / DESIGN.height;
    this.root.size = wide
      ? { width: DESIGN.height * ratio, height: DESIGN.height }
      : { width: DESIGN.width, height: DESIGN.width / ratio };
  }

  /** Says which screens there are. */
  init(configs: Partial<Record<UIID, ScreenEntry>>): void {
    this.configs = { ...configs };
  }

  setConfig(id: UIID, entry: ScreenEntry): void {
    this.configs[id] = entry;
  }

  open(id: UIID, params?: unknown, callbacks?: ScreenCallbacks): void {
    this.start(id, params, callbacks);
  }

  openAsync(id: UIID, params?: unknown): Promise<Node | null> {
    return new Promise(resolve => {
      const nothing = () => resolve(null);
      const callbacks = { onAdded: resolve, onLoadFailure: nothing, onRemoved: nothing };
      if (!this.start(id, params, callbacks)) nothing();
    });
  }

  /** Closes a screen as soon as another one has taken its place. */
  replace(id: UIID, next: UIID, params?: unknown): void {
    this.open(next, params, { onAdded: () => this.remove(id) });
  }

  async replaceAsync(id: UIID, next: UIID, params?: unknown): Promise<Node | null> {
    const node = await this.openAsync(next, params);
    if (node) this.remove(id);
    return node;
  }

  has(id: UIID): boolean {
    const entry = this.entryOf(id, `编号为【${id}】的界面配置不存在`);
    return !!entry && !!this.layers.get(entry.layer)?.has(entry.prefab);
  }

  get(id: UIID): Node | null {
    const entry = this.entryOf(id, `编号为【${id}】的界面配置不存在`);
    return (entry && this.layers.get(entry.layer)?.get(entry.prefab)) ?? null;
  }

  remove(id: UIID, destroy?: boolean): void {
    const entry = this.entryOf(id, `删除编号为【${id}】的界面失败`);
    if (entry) this.layers.get(entry.layer)?.remove(entry.prefab, destroy);
  }

  /** For whoever knows only the node of a screen. */
  removeByNode(node: Node, destroy?: boolean): void {
    const layer = [...this.layers.values()].find(layer => layer.pathOf(node));
    if (layer) {
      layer.remove(layer.pathOf(node)!, destroy);
      return;
    }
    vell.log.warn('当前删除的node不是通过界面管理器添加到舞台上');
    node.destroy();
  }

  /** Closes every screen; with `destroy` also drops those that are kept. */
  clear(destroy = false): void {
    for (const layer of this.layers.values()) layer.clear(destroy);
  }

  /** Closes the screens of one layer, unless they stay around the pages. */
  clearByType(type: LayerType, destroy = false): void {
    if (type === LayerType.Guide || PAGES.includes(type)) this.layers.get(type)!.clear(destroy);
  }

  /** What happens whenever a page or popup can't be opened. */
  setOpenFailure(callback: () => void): void {
    for (const type of PAGES) this.layers.get(type)!.onOpenFailure = callback;
  }

  toast(text: string): void {
    this.notify.toast(text);
  }

  clearToasts(): void {
    this.notify.clearToasts();
  }

  waitOpen(): void {
    this.notify.waitOpen();
  }

  waitClose(): void {
    this.notify.waitClose();
  }

  private start(id: UIID, params?: unknown, callbacks?: ScreenCallbacks): boolean {
    const entry = this.entryOf(id, `打开编号为【${id}】的界面失败`);
    return !!entry && !!this.layers.get(entry.layer)?.add(entry, params, callbacks);
  }

  private entryOf(id: UIID, complaint: string): ScreenEntry | undefined {
    const entry = this.configs[id];
    if (!entry) vell.log.warn(`${complaint}，配置信息不存在`);
    return entry;
  }
}
