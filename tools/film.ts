import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas';
import { SkeletonPlayer } from '#engine/skeleton/SkeletonPlayer';
import { heightOf, Stage } from './figures/Stage';
import type { ModuleRunner } from './moduleRunner.mjs';

/**
 * Films figures as the game plays them: mixed, mirrored, with their effects. Writes a film (with ffmpeg) and a sheet of stills.
 *   node tools/run.mjs tools/film.ts build/sheets/fight \
 *     "Role/Hero/hero_1 x=250 skin=sword run~180*4 attack_sword_1_1+Role/Hero/effect/sword:attack1 idle" \
 *     "Role/Enemy/d12 x=620 left idle*2 attack idle"
 */
const usage = `Usage: node tools/run.mjs tools/film.ts <out without ending> "<figure> [x=..] [y=..] [left] [skin=..] <step>..." ...
  A step is animation[~units a second][*times][+effect figure:animation]; the last one goes on for ever.
  hang=slot=figure:skin:picture puts a picture of another figure into a slot.`;

const WIDE = 900;
const HIGH = 500;
const GROUND = 420;
const FPS = 60;
const STILLS = 24;

interface Step {
  animation: string;
  speed: number;
  effect: SkeletonPlayer | null;
  effectAnimation: string;
}

class Actor {
  x = 250;
  y = 0;
  left = false;
  readonly size: number;
  private step = -1;

  constructor(
    readonly player: SkeletonPlayer,
    readonly steps: Step[],
  ) {
    this.size = heightOf(player);
  }

  start(): void {
    this.player.onComplete = () => this.next();
    this.next();
  }

  advance(dt: number): void {
    const { speed, effect } = this.steps[this.step];
    this.x += speed * dt * (this.left ? -1 : 1);
    this.player.advance(dt);
    effect?.advance(dt);
  }

  draw(stage: Stage, pen: SKRSContext2D): void {
    const spot = { x: this.x, y: GROUND - this.y, zoom: 1, left: this.left };
    stage.draw(pen, this.player, spot);
    const { effect } = this.steps[this.step];
    if (effect) stage.draw(pen, effect, spot);
  }

  /** The game starts the next motion when one is over; a stance is never over. */
  private next(): void {
    if (this.step === this.steps.length - 1) return;
    const { animation, effect, effectAnimation } = this.steps[++this.step];
    const again = this.steps[this.step - 1]?.animation === animation;
    const stance = /idle|walk|run/.test(animation) || this.step === this.steps.length - 1;
    if (!again || !stance) this.player.play(animation, { loop: stance && !animation.startsWith('die') });
    effect?.play(effectAnimation);
  }
}

export default async function film([out, ...parts]: string[], modules: ModuleRunner) {
  if (!out || !parts.length) throw new Error(usage);
  if (spawnSync('ffmpeg', ['-version']).error) throw new Error('Films need ffmpeg: please install it');
  const stage = await Stage.open(modules);
  const actors: Actor[] = [];
  for (const part of parts) actors.push(await cast(stage, part));
  for (const actor of actors) actor.start();

  mkdirSync(path.dirname(out), { recursive: true });
  const seconds = Math.max(...actors.map(lengthOf)) + 1;
  const canvas = createCanvas(WIDE, HIGH);
  const pen = canvas.getContext('2d');
  const sheet = createCanvas(4 * 450, (STILLS / 4) * 250);
  const size = `${WIDE}x${HIGH}`;
  const input = ['-f', 'rawvideo', '-pix_fmt', 'rgba', '-s', size, '-r', `${FPS}`, '-i', '-'];
  const output = ['-pix_fmt', 'yuv420p', '-crf', '20', `${out}.mp4`];
  const camera = spawn('ffmpeg', ['-y', '-loglevel', 'error', ...input, ...output], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const frames = Math.round(seconds * FPS);
  let stills = 0;
  for (let frame = 0; frame < frames; frame++) {
    for (const actor of actors) actor.advance(1 / FPS);
    drawNight(pen);
    for (const actor of actors) drawShadow(pen, actor);
    for (const actor of actors) actor.draw(stage, pen);
    if (frame >= (stills * frames) / STILLS) {
      sheet.getContext('2d').drawImage(canvas, (stills % 4) * 450, Math.floor(stills / 4) * 250, 448, 249);
      stills++;
    }
    const pixels = Buffer.from(pen.getImageData(0, 0, WIDE, HIGH).data.buffer);
    if (!camera.stdin.write(pixels)) await once(camera.stdin, 'drain');
  }
  camera.stdin.end();
  await once(camera, 'close');
  writeFileSync(`${out}.png`, sheet.toBuffer('image/png'));
  console.log(`${out}.mp4 and ${out}.png: ${seconds.toFixed(1)} s`);
}

async function cast(stage: Stage, part: string): Promise<Actor> {
  const [figure, ...words] = part.split(/\s+/);
  const player = new SkeletonPlayer(await stage.figure(figure));
  const actor = new Actor(player, []);
  for (const word of words) {
    const [, name, value] = /^(x|y|skin|hang)=(.*)$/.exec(word) ?? [];
    if (word === 'left') actor.left = true;
    else if (name === 'x' || name === 'y') actor[name] = Number(value);
    else if (name === 'skin') player.setSkin(value);
    else if (name === 'hang') await stage.hang(player, value);
    else actor.steps.push(...(await readSteps(stage, word)));
  }
  return actor;
}

async function readSteps(stage: Stage, word: string): Promise<Step[]> {
  const [motion, effectName] = word.split('+');
  const [, animation, speed = '0', times = '1'] = /^([^~*]+)(?:~(-?\d+))?(?:\*(\d+))?$/.exec(motion) ?? [];
  if (!animation) throw new Error(`"${word}" is no step`);
  const [figure, effectAnimation = ''] = effectName?.split(':') ?? [];
  const effect = figure ? new SkeletonPlayer(await stage.figure(figure)) : null;
  return Array.from({ length: Number(times) }, () => ({ animation, speed: Number(speed), effect, effectAnimation }));
}

const lengthOf = ({ player, steps }: Actor) =>
  steps.reduce((sum, { animation }) => sum + (player.skeleton.animations.get(animation)?.duration ?? 0), 0);

function drawNight(pen: SKRSContext2D): void {
  const sky = pen.createLinearGradient(0, 0, 0, GROUND);
  for (const [at, colour] of [
    [0, '#1d2668'],
    [0.5, '#3d4aa0'],
    [1, '#7b6cc0'],
  ] as const) {
    sky.addColorStop(at, colour);
  }
  pen.fillStyle = sky;
  pen.fillRect(0, 0, WIDE, GROUND);
  pen.fillStyle = '#4a4a8c';
  pen.fillRect(0, GROUND - 30, WIDE, HIGH);
  pen.fillStyle = '#5d5ea6';
  for (let x = 0; x < WIDE; x += 90) pen.fillRect(x, GROUND - 28, 86, 14);
}

function drawShadow(pen: SKRSContext2D, { x, size }: Actor): void {
  pen.fillStyle = '#120c3073';
  pen.beginPath();
  pen.ellipse(x, GROUND + 2, size * 0.26, size * 0.045, 0, 0, 7);
  pen.fill();
}
