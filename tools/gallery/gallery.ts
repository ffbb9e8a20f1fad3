import type { Manifest } from '../../src/engine/resources/Manifest';
import { make } from './make';
import { pictureTile } from './pictureTile';

/** Everything that the game shows and plays, by the path that the code loads it by. */
interface Kind {
  name: string;
  paths: string[];
  tile: (path: string) => HTMLElement;
}

const folder = '/resources/';
const manifest: Manifest = await (await fetch(`${folder}manifest.json`)).json();

const kinds: Kind[] = [
  {
    name: 'Pictures',
    paths: Object.keys(manifest.pictures).filter(path => !path.startsWith('spine')),
    tile: path => pictureTile(path, manifest, folder),
  },
];

const search = document.querySelector<HTMLInputElement>('#search')!;
const shelf = document.querySelector('#shelf')!;
const tabs = document.querySelector('#kinds')!;

/** What is looked at stands in the address, "#Pictures/PropIcon 12", so that it is there again after a reload. */
function wanted(): { kind: Kind; words: string } {
  const [, name, words] = decodeURIComponent(location.hash).match(/^#(\w+)\/(.*)/) ?? [];
  return { kind: kinds.find(kind => kind.name === name) ?? kinds[0], words: words ?? '' };
}

const go = (kind: Kind, words: string) => history.replaceState(null, '', `#${kind.name}/${encodeURIComponent(words)}`);

function show(): void {
  const { kind, words } = wanted();
  const tab = (it: Kind) => {
    const onclick = () => {
      go(it, words);
      show();
    };
    return make('button', { className: it === kind ? 'on' : '', onclick }, `${it.name} ${it.paths.length}`);
  };
  tabs.replaceChildren(...kinds.map(tab));

  const folders = new Map<string, string[]>();
  for (const path of kind.paths) {
    if (!words.split(' ').every(word => path.toLowerCase().includes(word.toLowerCase()))) continue;
    const name = path.slice(0, path.lastIndexOf('/'));
    folders.set(name, [...(folders.get(name) ?? []), path]);
  }
  const rows = [...folders].map(([name, paths]) =>
    make('section', {}, make('h2', {}, name), make('div', { className: 'row' }, ...paths.map(kind.tile))),
  );
  shelf.replaceChildren(...rows);
}

search.value = wanted().words;
search.oninput = () => {
  go(wanted().kind, search.value);
  show();
};
show();
