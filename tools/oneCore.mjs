import { parentPort, workerData } from 'node:worker_threads';

/** The life of one thread: see onAllCores. */
const { file, name } = workerData;
const { [name]: work } = await import(file);
parentPort.on('message', async order => parentPort.postMessage(await work(order)));
