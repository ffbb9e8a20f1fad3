import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas';
import { SkeletonPlayer } from '#engine/skeleton/SkeletonPlayer';
import { heightOf, type Spot, Stage } from './figures/Stage';
import type { ModuleRunner } from './moduleRunner.mjs';

/**
 * Shows a figure's animation as a contact sheet: even steps, hits in red; below, everything over each other on its way.
 *   node tools/run.mjs tools/sheet.ts Role/Hero/hero_1 run --skin sword --speed 180
 */
const usage = `Usage: node tools/run.mjs tools/sheet.ts <figure below resources/spine> [animation...]
  --skin <name>            what it wears
  --hang <slot=figure:skin:picture>   a picture of another figure in a slot; can be repeated
  --with <figure:animation>           an effect that plays beside it
  --speed <units a second>            how fast the game moves it
  --trail <bone,x,y>                  marks the way of a point of a bone; can be repeated
  --out <folder>           where the sheets go, by default build/sheets`;

const WIDE = 1400;
const HIGH = 260;
/** Height in pixels of a figure on the sheet. */
const SIZE = 165;

export default async function sheet(args: string[], modules: ModuleRunner) {
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      skin: { type: 'string', default: 'default' },
      hang: { type: 'string', multiple: true, default: [] },
      with: { type: 'string' },
      speed: { type: 'string', default: '0' },
      trail: { type: 'string', multiple: true, default: [] },
      out: { type: 'string', default: 'build/sheets' },
    },
  });
  const [name, ...wanted] = positionals;
  if (!name) throw new Error(usage);
  const stage = await Stage.open(modules);
  const skeleton = await stage.figure(name);
  const player = new SkeletonPlayer(skeleton);
  player.setSkin(values.skin);
  for (const hung of values.hang) await stage.hang(player, hung);
  const [effectName, effectAnimation] = values.with?.split(':') ?? [];
  const effect = effectName ? new SkeletonPlayer(await stage.figure(effectName)) : null;
  mkdirSync(values.out, { recursive: true });
  for (const animation of wanted.length ? wanted : skeleton.animations.keys()) {
    const show = {
      stage,
      player,
      effect,
      effectAnimation,
      animation,
      speed: Number(values.speed),
      trail: values.trail,
    };
    const file = path.join(values.out, `${path.basename(name, '.ts')}-${animation}.png`);
    writeFileSync(file, drawSheet(show));
    console.log(file);
  }
}

interface Show {
  stage: Stage;
  player: SkeletonPlayer;
  effect: SkeletonPlayer | null;
  effectAnimation: string;
  animation: string;
  speed: number;
  trail: string[];
}

function drawSheet(show: Show): Buffer {
  const { player, animation, speed, trail } = show;
  const data = player.skeleton.animations.get(animation);
  if (!data)
    throw new Error(`no animation "${animation}"; there are ${[...player.skeleton.animations.keys()].join(', ')}`);
  const length = data.duration;
  const columns = 4;
  const steps = 12;
  const zoom = SIZE / heightOf(player);
  const low = speed || trail.length ? 320 : 0;
  const canvas = createCanvas(WIDE, (HIGH * steps) / columns + low);
  const pen = canvas.getContext('2d');
  pen.imageSmoothingQuality = 'high';
  pen.fillStyle = '#3d3f86';
  pen.fillRect(0, 0, canvas.width, canvas.height);

  const hits = data.events.filter(event => event.name === 'attack').map(event => event.time);
  const step = length / (steps - 1);
  for (let i = 0; i < steps; i++) {
    const even = Math.min(step * i, length - 0.001);
    const hit = hits.find(time => time > even - step / 2 && time <= even + step / 2);
    const x = ((i % columns) * WIDE) / columns;
    const y = Math.floor(i / columns) * HIGH;
    pen.fillStyle = hit !== undefined ? '#7a3f6a' : (i + Math.floor(i / columns)) % 2 ? '#383a7c' : '#3d3f86';
    pen.fillRect(x, y, WIDE / columns, HIGH);
    pen.save();
    pen.beginPath();
    pen.rect(x, y, WIDE / columns, HIGH);
    pen.clip();
    drawGround(pen, y + HIGH - 24);
    drawMoment(pen, show, hit ?? even, { x: x + WIDE / columns / 2, y: y + HIGH - 24, zoom });
    pen.restore();
    pen.fillStyle = '#fff';
    pen.font = '15px sans-serif';
    pen.fillText(`${Math.round((hit ?? even) * 1000)}`, x + 8, y + 20);
  }
  if (low) drawWay(pen, show, length, zoom, canvas.height - 40);
  return canvas.toBuffer('image/png');
}

function drawGround(pen: SKRSContext2D, y: number): void {
  pen.strokeStyle = '#ffffff40';
  pen.lineWidth = 2;
  pen.beginPath();
  pen.moveTo(0, y);
  pen.lineTo(WIDE, y);
  pen.stroke();
}

function drawMoment(pen: SKRSContext2D, show: Show, time: number, spot: Spot): void {
  const { stage, player, effect, effectAnimation, animation } = show;
  moveTo(player, animation, time);
  stage.draw(pen, player, spot);
  if (!effect) return;
  moveTo(effect, effectAnimation, time);
  stage.draw(pen, effect, spot);
}

function moveTo(player: SkeletonPlayer, animation: string, time: number): void {
  player.play(animation, { mix: 0 });
  player.advance(time);
}

/** Two laps over each other as the game moves the figure: a foot on the ground must not slide. */
function drawWay(pen: SKRSContext2D, show: Show, length: number, zoom: number, ground: number): void {
  const { player, animation, speed, trail } = show;
  const place = (time: number) => WIDE / 2 + (time - length) * speed * zoom;
  drawGround(pen, ground);
  for (let i = 0; i <= 12; i++) {
    const time = (length * 2 * i) / 12;
    drawMoment(pen, show, time % length, { x: place(time), y: ground, zoom, alpha: 0.2 + (0.5 * i) / 12 });
  }
  trail.forEach((point, i) => {
    const [bone, x = '0', y = '0'] = point.split(',');
    const number = player.skeleton.bone(bone);
    pen.fillStyle = ['#ffe14a', '#7dfff0', '#ff7ad0', '#9dff7a'][i % 4];
    for (let time = 0; time < length * 2; time += 1 / 60) {
      moveTo(player, animation, time % length);
      const at = player.point(number, undefined, Number(x), Number(y));
      pen.beginPath();
      pen.arc(place(time) - at.x * zoom, ground - at.y * zoom, 3, 0, 7);
      pen.fill();
    }
  });
}
