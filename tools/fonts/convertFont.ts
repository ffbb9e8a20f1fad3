import { existsSync, mkdirSync } from 'node:fs';
import path from 'node:path';
import { Worker } from 'node:worker_threads';

interface Conversion {
  from: string;
  to: string;
  targetFormat: 'truetype' | 'woff2';
  /** The characters that stay; all of them without a text. */
  text: string | null;
}

/**
 * Writes a font in another format, unless that file is there already. Each font has a thread of its own: calls on one thread
 * share the converter's memory and spoil each other's results.
 */
export async function convertFont(conversion: Conversion): Promise<void> {
  if (existsSync(conversion.to)) return;
  mkdirSync(path.dirname(conversion.to), { recursive: true });
  await new Promise<void>((done, failed) => {
    const thread = new Worker(new URL('./fontThread.mjs', import.meta.url), { workerData: conversion });
    thread.once('error', failed);
    thread.once('exit', () => done());
  });
}
