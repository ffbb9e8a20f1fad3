import { Component } from '#engine/Component';
import { Changed, Node } from '#engine/Node';
import { removeFrom } from '#engine/removeFrom';
import { Puppet } from '#engine/skeleton/Puppet';
import { Label } from '#engine/visuals/Label';
import { Visual } from '#engine/visuals/Visual';
import { vell } from '#frame/vell';
import { RenderReactiveHandler } from './RenderReactiveHandler';

type Renderer = Visual | Puppet;

const isRenderer = (part: Component): part is Renderer => part instanceof Visual || part instanceof Puppet;

/**
 * Lets what its node shows be drawn in another layer, where things of the same kind can stand together. There it follows the node, which
 * is neither turned nor scaled by that layer.
 */
export class RenderAlternative extends Component {
  renderLayer: Node | null = null;
  /** Larger stands nearer to the eye; `sIndex` decides among equals. */
  renderZIndex = 0;
  sIndex = 0;
  /** What is drawn there. */
  renderCompnent: Renderer | null = null;
  private copy: Node | null = null;

  /** Moves what the node shows to the layer, and answers it to be changed from here. */
  init(layer = this.renderLayer): Renderer | null {
    const { node } = this;
    if (!layer) vell.log.warn(`节点${node.name}没有设置渲染层`);
    const renderer = node.components.find(isRenderer);
    if (!layer || !renderer) return null;
    removeFrom(node.components, renderer);
    node.mark(Changed.Look);
    this.copy = layer.add(new Node(node.name));
    this.copy.size = node.size;
    this.renderCompnent = this.copy.addComponent(renderer);
    this.follow();
    return new Proxy(renderer, new RenderReactiveHandler<Renderer>());
  }

  get zIndex(): number {
    let above = this.node.parent;
    while (above && !above.getComponent(RenderAlternative)) above = above.parent;
    const base = above ? above.getComponent(RenderAlternative)!.zIndex + 1 : 0;
    return base + this.renderZIndex + 0.01 * this.sIndex;
  }

  override onEnable(): void {
    if (this.copy) this.copy.active = true;
  }
  override lateUpdate(): void {
    this.follow();
  }
  override onDisable(): void {
    if (this.copy) this.copy.active = false;
  }
  override onDestroy(): void {
    this.copy?.destroy();
  }

  private follow(): void {
    const { node, copy } = this;
    if (!copy) return;
    // Words know best how much room they take.
    if (this.renderCompnent instanceof Label) node.size = copy.size;
    else copy.size = node.size;
    const { a, b, c, d } = node.worldMatrix;
    const scaleX = Math.hypot(a, b);
    copy.anchor = node.anchor;
    copy.scale = { x: scaleX, y: (a * d - b * c) / scaleX };
    copy.angle = (Math.atan2(b, a) * 180) / Math.PI;
    copy.worldPosition = node.worldPosition;
    copy.priority = this.zIndex;
    copy.opacity = this.opacity();
  }

  private opacity(): number {
    let opacity = 255;
    for (let node: Node | null = this.node; node && node !== this.copy!.parent!.parent; node = node.parent) {
      opacity *= node.opacity / 255;
    }
    return opacity;
  }
}
