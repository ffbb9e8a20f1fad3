import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { Const } from '#frame/types/Const';

/** What a piece of text in the code can lead to: a whole path, or with "*" at its end all paths that begin so. */
const resource = /['"`]((?:Texture|Prefab|common|spine|audios|font)\w*\/[\w/]*?)(?:\/frame)?(\$\{|['"`])/g;

/** Battles name their sounds and effects without the folder, and the hub its music. */
const short: [names: RegExp, folder: string][] = [
  [/[sS]ound(?:\(|: )'(\w+)'/g, Const.Audios],
  [/(?:\b(?:show|add|addMove|harm|cancel)Effect(?:On)?\([^'`\n[]*|sign: \[)'(\w+)'/g, Const.Prefab_BattleEffect],
  [/music: '(\w+)'/g, Const.AudiosBG],
];

/** Every resource that the code names, with the file that names it. */
export function namedByCode(): Map<string, string> {
  const named = new Map<string, string>();
  for (const [file, text] of codeFiles()) {
    for (const [, name, end] of withConstants(text).matchAll(resource)) {
      if (!name.endsWith('/')) named.set(end === '${' ? `${name}*` : name, file);
    }
    for (const [names, folder] of short) {
      for (const [, name] of text.matchAll(names)) named.set(folder + name, file);
    }
  }
  return named;
}

/** All pieces of text in the code, as far as they could be the name of something or its beginning. */
export function wordsInCode(): Set<string> {
  const words = new Set<string>();
  for (const [, text] of codeFiles()) {
    for (const [, word] of text.matchAll(/['"`}]([a-zA-Z]\w{2,})(?=['"`]|\$\{)/g)) words.add(word);
  }
  return words;
}

/** The game's code and its prefabs, but not the drawings themselves. */
function codeFiles(): [file: string, text: string][] {
  const below = (folder: string, names: RegExp) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter(file => names.test(file))
      .map(file => path.join(folder, file));
  return [...below('src', /\.tsx?$/), ...below('resources', /\.tsx$/)].map(file => [file, readFileSync(file, 'utf8')]);
}

/** Puts in the folders that the code names by constants. */
function withConstants(text: string): string {
  const constants = new Map<string, string>(Object.entries(Const).map(([name, value]) => [`Const.${name}`, value]));
  for (const [, name, value] of text.matchAll(/const (\w+) = '([^']*)'/g)) constants.set(name, value);
  return text
    .replace(/\$\{([\w.]+)\}/g, (whole, name) => constants.get(name) ?? whole)
    .replace(/([\w.]+) \+ '/g, (whole, name) => (constants.has(name) ? `'${constants.get(name)}` : whole));
}
