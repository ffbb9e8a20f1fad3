import { type ChildProcess, fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import type { Packed } from './Packed';
import type { Source } from './Source';
import type { News, Order } from './work';

const run = fileURLToPath(new URL('../run.mjs', import.meta.url));
const script = fileURLToPath(new URL('./work.ts', import.meta.url));

/** A process that draws for the packer. A drawing that brings it down is named, and a new process goes on without it. */
export class Worker {
  private process?: ChildProcess;

  constructor(
    private readonly resources: string,
    private readonly build: string,
  ) {}

  async pack(source: Source): Promise<Packed> {
    const fatal: string[] = [];
    for (;;) {
      const { packed, painting } = await this.ask({ source, without: fatal });
      if (packed)
        return { ...packed, faults: [...fatal.map(name => `${name}: ends the rasteriser`), ...packed.faults] };
      if (!painting) return nothing(`${source.path}: its drawing code ends the process`);
      fatal.push(painting);
    }
  }

  dismiss(): void {
    this.process?.disconnect();
  }

  private ask(order: Order): Promise<News> {
    const process = (this.process ??= fork(run, [script, this.resources, this.build]));
    let last: News = {};
    return new Promise(resolve => {
      const hear = (news: News) => {
        last = news;
        if (news.packed) done();
      };
      const done = () => {
        process.off('message', hear);
        process.off('exit', ended);
        resolve(last);
      };
      const ended = () => {
        this.process = undefined;
        done();
      };
      process.on('message', hear);
      process.on('exit', ended);
      process.send(order);
    });
  }
}

const nothing = (fault: string): Packed => ({
  manifest: { pictures: {}, skeletons: {}, atlases: {} },
  faults: [fault],
  files: [],
  state: '',
});
