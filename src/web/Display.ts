// Despite its name it makes the renderer do without `eval`, which some hosts forbid.
import 'pixi.js/unsafe-eval';
import { Container, extensions, WebGLRenderer } from 'pixi.js';
import type { Point, Size } from '#engine/Node';
import { uploaders } from './sheets/uploaders';
import { ViewBatcher } from './view/ViewBatcher';
import { ViewPipe } from './view/ViewPipe';

/** Wider windows show the page beside the game: its pictures are made for phones and tablets. */
const WIDEST = 3 / 4;
const NARROWEST = 2 / 5;
/** More pixels for a design unit than this show nothing new and cost time. */
const SHARPEST = 2;

extensions.add(ViewPipe, ViewBatcher, ...uploaders);

/** The canvas on the page: as large as the window allows, and as sharp as the screen. */
export class Display {
  /** Told when the window has another shape or another density. */
  onResize: () => void = () => {};
  /** Told when the graphics card has forgotten everything. */
  onForgotten: () => void = () => {};
  /** Pixels of the screen for one design unit. */
  density = 1;

  readonly canvas = document.createElement('canvas');

  /** The part of the page that no notch and no rounded corner covers. */
  private readonly room = document.createElement('div');
  private readonly renderer = new WebGLRenderer();
  private readonly stage = new Container();
  /** Turns design units, with y upwards from the middle, into pixels. */
  private readonly world = this.stage.addChild(new Container());
  private size: Size = { width: 750, height: 1334 };

  constructor(page: HTMLElement) {
    const [top, right, bottom, left] = ['top', 'right', 'bottom', 'left'].map(side => `env(safe-area-inset-${side})`);
    this.room.style.cssText = `position: fixed; inset: ${top} ${right} ${bottom} ${left}; display: grid; place-items: center`;
    this.room.append(this.canvas);
    page.append(this.room);
    addEventListener('resize', () => this.onResize());
  }

  /** Wakes the graphics card; nothing can be drawn before. Rejects where there is none. */
  async open(): Promise<void> {
    const context = this.canvas.getContext('webgl2', {
      alpha: false,
      antialias: false,
      stencil: true,
      powerPreference: 'high-performance',
    });
    if (!context) throw new Error('This browser knows no WebGL 2');
    // The renderer tries ever smaller shaders until the card takes one. A card that is just lost takes none, and it would never end.
    const ask = context.getShaderParameter;
    context.getShaderParameter = (...question) => context.isContextLost() || ask.apply(context, question);
    await this.renderer.init({
      canvas: this.canvas,
      context,
      backgroundColor: 0x0b0e36,
      manageImports: false,
      gcMaxUnusedTime: 180_000,
    });
    // The renderer has heard of it first, but still takes some sheets for bound that the card has forgotten.
    this.canvas.addEventListener('webglcontextrestored', () => {
      this.renderer.resetState();
      // A program that was made while the card was away seemed to take no values, and would stay dark.
      Object.assign(this.renderer.uniformGroup, { _uniformGroupSyncHash: {} });
      this.onForgotten();
    });
  }

  show(root: Container): void {
    if (root.parent === this.world) return;
    this.world.removeChildren();
    this.world.addChild(root);
  }

  /**
   * Makes the canvas as large as the window allows. `layOut` hears the shape of the canvas and answers how many design units
   * it shows.
   */
  fit(layOut: (shape: Size) => Size): void {
    const { clientWidth, clientHeight } = this.room;
    const ratio = Math.min(WIDEST, Math.max(NARROWEST, clientWidth / clientHeight));
    const shape = {
      width: Math.min(clientWidth, clientHeight * ratio),
      height: Math.min(clientHeight, clientWidth / ratio),
    };
    const design = layOut(shape);
    this.size = design;
    this.density = Math.min(SHARPEST, (shape.width * devicePixelRatio) / design.width);
    const width = Math.round(design.width * this.density);
    const height = Math.round(design.height * this.density);
    this.renderer.resize(width, height);
    this.canvas.style.width = `${shape.width}px`;
    this.canvas.style.height = `${shape.height}px`;
    this.world.position.set(width / 2, height / 2);
    this.world.scale.set(this.density, -this.density);
  }

  /** A card that is away can't say what it is able to do, and the renderer would go by that for good. */
  draw(): void {
    if (!this.renderer.context.isLost) this.renderer.render({ container: this.stage });
  }

  /** From a place on the page into the world, whose origin is the middle of the screen. */
  toWorld({ x, y }: Point): Point {
    const { left, top, width, height } = this.canvas.getBoundingClientRect();
    const { size } = this;
    return { x: ((x - left) / width - 0.5) * size.width, y: (0.5 - (y - top) / height) * size.height };
  }

  /** From the world to a place on the page. */
  toPage({ x, y }: Point): Point {
    const { left, top, width, height } = this.canvas.getBoundingClientRect();
    const { size } = this;
    return { x: left + (x / size.width + 0.5) * width, y: top + (0.5 - y / size.height) * height };
  }
}
