import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { Figure } from '#drawing/Figure';
import type { Picture, Pictures } from '#drawing/Picture';
import type { Drawings } from './Drawings';
import type { Source } from './Source';

type Import = (file: string) => Promise<{ default?: unknown }>;

/** Runs the drawing code of a source. A drawing that throws is named among the faults; the others are there all the same. */
export async function readSource(resources: string, source: Source, load: Import): Promise<Drawings> {
  const drawings: Drawings = { pictures: new Map(), faults: [] };
  for (const file of source.files) {
    try {
      if (file.endsWith('.svg')) readSvg(path.join(resources, file), file.slice(0, -'.svg'.length), drawings);
      else if (source.kind === 'figure') readFigure(source, (await load(path.join(resources, file))).default, drawings);
      else readPictures(source, (await load(path.join(resources, file))).default, drawings);
    } catch (error) {
      drawings.faults.push(`${file}: ${messageOf(error)}`);
    }
  }
  return drawings;
}

function readPictures(source: Source, pictures: unknown, drawings: Drawings): void {
  if (!pictures) throw new Error('has no default export');
  for (const [name, draw] of Object.entries(pictures as Pictures)) {
    try {
      drawings.pictures.set(`${source.path}/${name}`, draw());
    } catch (error) {
      drawings.faults.push(`${source.path}/${name}: ${messageOf(error)}`);
    }
  }
}

/** Modules without a default export are what figures share. */
function readFigure(source: Source, build: unknown, drawings: Drawings): void {
  if (!build) return;
  const figure = (build as () => Figure)();
  drawings.skeleton = figure.skeleton;
  for (const [region, picture] of Object.entries(figure.pictures)) {
    drawings.pictures.set(`${source.path}/${region}`, picture);
  }
}

function readSvg(file: string, name: string, drawings: Drawings): void {
  const text = readFileSync(file, 'utf8');
  const [, attributes, svg] = text.match(/<svg\b([^>]*)>([\s\S]*)<\/svg>/) ?? [];
  if (svg === undefined) throw new Error('holds no <svg> element');
  const number = (attribute: string) => parseFloat(attributes.match(`\\b${attribute}="([^"]*)"`)?.[1] ?? '');
  const box = attributes
    .match(/\bviewBox="([^"]*)"/)?.[1]
    .split(/[\s,]+/)
    .map(Number) as Picture['box'];
  const width = number('width') || box?.[2];
  const height = number('height') || box?.[3];
  if (!width || !height) throw new Error('has neither a size nor a viewBox');
  drawings.pictures.set(name, { width, height, svg, box });
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
