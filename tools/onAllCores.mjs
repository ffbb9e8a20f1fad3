import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';

/**
 * Calls a function of a module once for each order, as many at a time as the machine has cores, and answers the results in the
 * order of the orders.
 * @param {string} file Its address: Windows imports no paths.
 * @param {string} name The function, as the module exports it.
 * @param {unknown[]} orders
 * @param {number} worthwhile Orders that make up for the start of another thread: code is slow until it has run for some seconds.
 * @returns {Promise<any[]>}
 */
export async function onAllCores(file, name, orders, worthwhile = 50) {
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
  const threads = Math.min(availableParallelism(), Math.ceil(orders.length / worthwhile));
  await Promise.all(Array.from({ length: threads }, serve));
  return results;
}
