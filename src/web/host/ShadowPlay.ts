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

  /** Over the canvas. `ended` hears whether it was watched to the end, as soon as that is so or the player leaves. */
  constructor(
    box: DOMRect,
    private readonly words: Words,
    private readonly earned: () => void,
    private readonly closed: () => void,
  ) {
    const { stage, note, closer } = this;
    stage.className = 'shadow-play';
    stage.setAttribute('role', 'dialog');
    stage.setAttribute('aria-label', words.title);
    Object.assign(stage.style, {
      left: `${box.left}px`,
      top: `${box.top}px`,
      width: `${box.width}px`,
      height: `${box.height}px`,
      fontSize: `${box.width / 750}px`,
      fontFamily: words.font,
    });
    stage.style.setProperty('--length', `${LENGTH}s`);
    stage.innerHTML = `<h1></h1><div class="screen">${puppets}</div>`;
    stage.querySelector('h1')!.textContent = words.title;
    closer.textContent = words.closeNow;
    closer.addEventListener('click', () => this.close());
    stage.append(note, closer);
    document.body.append(stage);
    this.count();
  }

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
    setTimeout(() => this.close(), NEWS * 1000);
  }

  private close(): void {
    if (!this.stage.isConnected) return;
    this.stage.remove();
    this.closed();
  }
}
