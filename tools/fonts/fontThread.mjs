import { readFileSync, renameSync, writeFileSync } from 'node:fs';
import { threadId, workerData } from 'node:worker_threads';
import subsetFont from 'subset-font';

/** The work of one thread: see convertFont. */
const { from, to, targetFormat, text } = workerData;
const font = await subsetFont(readFileSync(from), text, {
  targetFormat,
  keepAllGlyphs: text === null,
  noHinting: true,
});
const unfinished = `${to}.${process.pid}.${threadId}`;
writeFileSync(unfinished, font);
renameSync(unfinished, to);
