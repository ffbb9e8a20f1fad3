import type { Manifest } from '#engine/resources/Manifest';
import type { SkeletonJson } from '#engine/skeleton/SkeletonJson';
import '#resources/contents';
import { prefabPaths } from '#resources/prefabs';
import { soundPaths } from '#resources/sounds';
import { make } from './make';
import { pictureTile } from './pictureTile';
import { Stage } from './Stage';

/** One kind of what the game shows and plays, by the path that the code loads it by. */
interface Kind {
  name: string;
  paths: string[];
  /** Shows one of them on the stage; pictures are seen at once. */
  open?: (path: string) => void;
}

const folder = '/resources/';
const fetchJson = async (address: string) => (await fetch(folder + address)).json();
const manifest: Manifest = await fetchJson('manifest.json');
const stage = new Stage();

async function openFigure(path: string): Promise<void> {
  const { skins }: SkeletonJson = await fetchJson(manifest.skeletons[path].data[0]);
  const names = skins.map(skin => skin.name);
  await stage.showFigure(path, names);
}

const kinds: Kind[] = [
  { name: 'Pictures', paths: Object.keys(manifest.pictures).filter(path => !path.startsWith('spine')) },
  { name: 'Figures', paths: Object.keys(manifest.skeletons), open: openFigure },
  { name: 'Prefabs', paths: prefabPaths(), open: path => stage.showPrefab(path) },
  { name: 'Sounds', paths: soundPaths(), open: path => stage.playSound(path) },
];

const search = document.querySelector<HTMLInputElement>('#search')!;
const shelf = document.querySelector('#shelf')!;
const tabs = document.querySelector('#kinds')!;
shelf.after(stage.element);

/** What is looked at stands in the address, so that it is there again when something has changed and the page reloads. */
const wanted = new URLSearchParams(location.hash.slice(1));

let opened = '';

function go(change: { kind?: string; search?: string; open?: string }): void {
  for (const [name, value] of Object.entries(change)) wanted.set(name, value);
  history.replaceState(null, '', `#${wanted}`);
  show();
}

function show(): void {
  const kind = kinds.find(it => it.name === wanted.get('kind')) ?? kinds[0];
  const tab = ({ name, paths }: Kind) => {
    const onclick = () => go({ kind: name, open: '' });
    return make('button', { className: name === kind.name ? 'on' : '', onclick }, `${name} ${paths.length}`);
  };
  tabs.replaceChildren(...kinds.map(tab));

  const words = (wanted.get('search') ?? '').toLowerCase().split(' ');
  const found = kind.paths.filter(path => words.every(word => path.toLowerCase().includes(word)));
  shelf.replaceChildren(...byFolder(found).map(([name, paths]) => shelfOf(name, paths, kind)));

  const open = wanted.get('open') ?? '';
  stage.element.hidden = open === '';
  if (open !== '' && open !== opened) kind.open?.(open);
  opened = open;
}

function byFolder(paths: string[]): [folder: string, paths: string[]][] {
  const folders = new Map<string, string[]>();
  for (const path of paths) {
    const name = path.slice(0, path.lastIndexOf('/'));
    folders.set(name, [...(folders.get(name) ?? []), path]);
  }
  return [...folders];
}

function shelfOf(name: string, paths: string[], kind: Kind): HTMLElement {
  const button = (path: string) => {
    const className = path === wanted.get('open') ? 'on' : '';
    return make('button', { className, onclick: () => go({ open: path }) }, path.slice(name.length + 1));
  };
  const items = paths.map(path => (kind.open ? button(path) : pictureTile(path, manifest, folder)));
  return make('section', {}, make('h2', {}, name), make('div', { className: 'row' }, ...items));
}

search.value = wanted.get('search') ?? '';
search.oninput = () => go({ search: search.value });
show();
