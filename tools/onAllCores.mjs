import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';

/** Code is slow until it has run for some seconds: a thread with less to do than this costs more than it brings. */
const WORTHWHILE = 50;

/**
 * Calls a function of a module once for each order, as many at a time as the machine has cores, and answers the results in the
 * order of the orders.
 * @param {string} file
 * @param {string} name The function, as the module exports it.
 * @param {unknown[]} orders
 * @returns {Promise<any[]>}
 */
export async function onAllCores(file, name, orders) {
  const results = [];
  const waiting = orders.entries();
  const serve = async () => {
    const thread = new Worker(new URL('./oneCore.mjs', import.meta.url), { workerData: { file, name } });
    for (const [i, order] of waiting) {
      thread.postMessage(order);
      [results[i]] = await once(thread, 'message');
    }
    await thread.terminate();
  };
  const threads = Math.min(availableParallelism(), Math.ceil(orders.length / WORTHWHILE));
  await Promise.all(Array.from({ length: threads }, serve));
  return results;
}
