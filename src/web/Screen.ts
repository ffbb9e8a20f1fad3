import { Label } from '#engine/visuals/Label';
import type { LayerManager } from '#frame/screens/LayerManager';
import type { Game } from '#game';
import { Brushes } from './Brushes';
import type { Display } from './Display';
import { Frames } from './Frames';
import type { Letters } from './letters/Letters';
import { Mirror } from './Mirror';
import type { PageResources } from './PageResources';
import type { View } from './view/View';

/** The game as it is seen on the page: it fits the window, moves with the display's time, and is drawn. */
export class Screen {
  private readonly mirror: Mirror;

  constructor(
    private readonly game: Game,
    private readonly display: Display,
    private readonly letters: Letters,
    resources: PageResources,
  ) {
    this.mirror = new Mirror(game.engine.tree, new Brushes(resources, letters));
    display.show(this.mirror.root);
    display.onResize = () => this.fit();
    display.onForgotten = () => resources.bringAgain();
    letters.onRestart = () => this.mirror.repaint();
    resources.onFont = () => this.write();
    this.fit();
  }

  start(): void {
    new Frames(
      () => this.game.step(),
      () => this.draw(),
    ).start();
  }

  /** Everything that is seen. */
  get view(): View {
    return this.mirror.root;
  }

  draw(): void {
    this.mirror.update();
    this.letters.publish();
    this.display.draw();
  }

  private fit(): void {
    const { display, game, letters } = this;
    display.fit(shape => {
      (game.services.gui as LayerManager).fit(shape);
      return game.root.size;
    });
    if (letters.density === display.density) return;
    letters.density = display.density;
    letters.restart();
  }

  /** All words take on the new font, and the room that they need in it. */
  private write(): void {
    this.letters.measure.forget();
    for (const label of this.game.root.getComponentsInChildren(Label)) label.arrange();
    this.letters.restart();
  }
}
