import { fill } from '#engine/fill';
import { perGame } from '#engine/perGame';
import type { Services } from './services/Services';

/**
 * The services of the running game, for everybody: `vell.gui.open(…)`, `vell.message.dispatchEvent(…)`. Each game brings
 * its own, so a restart or a second game in the same process shares nothing with the one before.
 */
export const vell = new Proxy({} as Services, {
  get(_, name: keyof Services) {
    const service = given()[name];
    if (!service) throw new Error(`The running game has no "${name}" yet`);
    return service;
  },
});

/** Puts services into the running game; whoever starts a game does this first. */
export function provideServices(services: Partial<Services>): void {
  fill(given(), services);
}

const given = (): Partial<Services> => perGame(provideServices, () => ({}));
