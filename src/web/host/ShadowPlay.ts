import puppets from './puppets.svg?raw';
import './shadowPlay.css';

/** Seconds that the play takes, whatever speed the game runs at. */
const LENGTH = 5;
/** Seconds for which the good news stays when nobody closes it. */
const NEWS = 2;

export interface Words {
  title: string;
  /** With {0} for the seconds that are left. */
  left: string;
  earned: string;
  close: string;
  closeNow: string;
  font: string;
}

/** A short play behind a paper screen, in place of a video. */
export class ShadowPlay {
  private readonly stage = document.createElement('section');
  private readonly note = document.createElement('p');
  private readonly closer = document.createElement('button');
  private watched = 0;

  /** Over the canvas. `earned` is called when it was watched to its end, `closed` when the player is back in the game. */
  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly words: Words,
    private readonly earned: () => void,
    private readonly closed: () => void,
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
    closer.textContent = words.closeNow;
    closer.addEventListener('click', this.close);
    stage.append(note, closer);
    document.body.append(stage);
    this.count();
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
    const { stage, note, closer, words } = this;
    if (!stage.isConnected) return;
    if (this.watched < LENGTH) {
      note.textContent = words.left.replace('{0}', String(LENGTH - this.watched));
      this.watched++;
      setTimeout(() => this.count(), 1000);
      return;
    }
    stage.classList.add('over');
    note.textContent = words.earned;
    closer.textContent = words.close;
    this.earned();
    // The reward comes with the way back into the game: who leaves the page on the good news gets it, before that is saved.
    const first = { capture: true, once: true };
    for (const leaving of ['visibilitychange', 'pagehide']) addEventListener(leaving, this.close, first);
    setTimeout(this.close, NEWS * 1000);
    if (document.hidden) this.close();
  }

  private readonly close = (): void => {
    if (!this.stage.isConnected) return;
    this.stage.remove();
    removeEventListener('resize', this.place);
    this.closed();
  };
}
