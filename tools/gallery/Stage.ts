import type { Puppet } from '#engine/skeleton/Puppet';
import type { SkeletonPlayer } from '#engine/skeleton/SkeletonPlayer';
import type { Game } from '#game';
import { make } from './make';
import { SoundPlayer } from './SoundPlayer';

type GamePage = Window & { game?: Game };

const languages = ['zh', 'zh_tw', 'en'];

/** Where figures and prefabs are seen as in the game, in a frame with the game's own page, and where sounds are heard. */
export class Stage {
  private readonly frame = make('iframe');
  private readonly controls = make('div', { className: 'controls' });
  readonly element = make('aside', {}, this.frame, this.controls);
  private readonly sounds = new SoundPlayer();
  private language = 'en';
  /** Counts what was asked for, so that a late answer does not replace a newer one. */
  private request = 0;

  showPrefab(path: string): void {
    this.request++;
    this.open(path);
    const speak = (language: string) => {
      const onclick = () => {
        this.language = language;
        this.showPrefab(path);
      };
      return make('button', { className: language === this.language ? 'on' : '', onclick }, language);
    };
    this.controls.replaceChildren(make('h2', {}, path), make('div', { className: 'row' }, ...languages.map(speak)));
  }

  async playSound(path: string): Promise<void> {
    const request = ++this.request;
    this.frame.hidden = true;
    const again = make('button', { onclick: () => this.playSound(path) }, 'Play again');
    const seen = await this.sounds.play(path);
    if (request === this.request) this.controls.replaceChildren(make('h2', {}, path), ...seen, again);
  }

  /** Plays a figure; `skins` are the names of what it can wear. */
  async showFigure(path: string, skins: string[]): Promise<void> {
    const request = ++this.request;
    this.open('figure');
    this.controls.replaceChildren(make('h2', {}, path));
    const player = await new Promise<SkeletonPlayer | null>(done => {
      const look = () => {
        if (request !== this.request) return done(null);
        const { puppet } = this;
        if (puppet) puppet.skeleton = path;
        if (puppet?.player) return done(puppet.player);
        setTimeout(look, 50);
      };
      look();
    });
    if (player) this.controls.append(...this.figureControls(player, skins));
  }

  private get puppet(): Puppet | null {
    const { game } = this.frame.contentWindow as GamePage;
    return game?.find('figure')?.getComponent('Puppet') ?? null;
  }

  private open(scene: string): void {
    this.sounds.stop();
    this.frame.hidden = false;
    const address = `/?show=${scene}&language=${this.language}`;
    if (this.frame.getAttribute('src') !== address) this.frame.src = address;
  }

  private figureControls(player: SkeletonPlayer, skins: string[]): HTMLElement[] {
    const puppet = this.puppet!;
    const log = make('ol');
    const note = (text: string) => {
      log.prepend(make('li', {}, text));
      log.children[4]?.remove();
    };
    puppet.onEvent = (name, int) => note(`${player.position.toFixed(2)} s  ${name}${int ? ` ${int}` : ''}`);
    puppet.onComplete = name => note(`end of ${name}`);

    const play = ({
      name,
      duration,
      events,
    }: {
      name: string;
      duration: number;
      events: { time: number; name: string }[];
    }) => {
      const told = events.map(event => `${event.name} ${event.time.toFixed(2)}`).join(', ');
      const onclick = () => puppet.play(name, { loop: true });
      return make('button', { onclick }, name, make('small', {}, `${duration.toFixed(2)} s ${told && `· ${told}`}`));
    };
    const wear = (skin: string) => make('button', { onclick: () => void (puppet.skin = skin) }, skin);
    const animations = [...player.skeleton.animations.values()];
    if (animations.length > 0)
      puppet.play((player.skeleton.animations.get('idle') ?? animations[0]).name, { loop: true });
    return [
      make('div', { className: 'row' }, ...(skins.length > 1 ? skins.map(wear) : [])),
      log,
      make('div', { className: 'animations' }, ...animations.map(play)),
    ];
  }
}
