import puppets from './puppets.svg?raw';

/** Seconds that the play takes, whatever speed the game runs at. */
const LENGTH = 5;
/** Milliseconds in which the game comes back into sight. */
const LIFT = 400;

export interface Words {
  title: string;
  /** With {0} for the seconds that are left. */
  left: string;
  close: string;
  font: string;
}

/** A short play behind a paper screen, in place of a video. */
export class ShadowPlay {
  private readonly stage = document.createElement('section');
  private readonly note = document.createElement('p');
  private readonly closer = document.createElement('button');
  private readonly clock = setInterval(() => this.count(), 1000);
  private left = LENGTH;

  /** Over the canvas. `ended` hears whether it was watched to its end; the game shows what that has earned. */
  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly words: Words,
    private readonly ended: (isWatched: boolean) => void,
  ) {
    const { stage, note, closer } = this;
    stage.className = 'shadow-play';
    stage.setAttribute('role', 'dialog');
    stage.setAttribute('aria-label', words.title);
    stage.style.fontFamily = words.font;
    this.place();
    addEventListener('resize', this.place);
    stage.style.setProperty('--length', `${LENGTH}s`);
    stage.innerHTML = `<h1></h1><div class="screen">${puppets}</div>`;
    stage.querySelector('h1')!.textContent = words.title;
    closer.textContent = words.close;
    closer.addEventListener('click', () => this.end(false));
    stage.append(note, closer);
    document.body.append(stage);
    this.say();
  }

  /** Also when the phone is turned. */
  private readonly place = (): void => {
    const { left, top, width, height } = this.canvas.getBoundingClientRect();
    const { style } = this.stage;
    style.inset = `${top}px auto auto ${left}px`;
    style.width = `${width}px`;
    style.height = `${height}px`;
    style.fontSize = `${width / 750}px`;
  };

  private count(): void {
    this.left--;
    if (this.left > 0) this.say();
    else this.end(true);
  }

  private say(): void {
    this.note.textContent = this.words.left.replace('{0}', String(this.left));
  }

  /** Until the stage has faded, it keeps taps off the game. */
  private end(isWatched: boolean): void {
    clearInterval(this.clock);
    removeEventListener('resize', this.place);
    this.closer.disabled = true;
    this.stage.animate({ opacity: 0 }, LIFT).onfinish = () => this.stage.remove();
    this.ended(isWatched);
  }
}
