import { Engine } from '#engine/Engine';
import { enterGame } from '#engine/perGame';

/** A running engine of its own for each test; answers how to move it on. */
export function freshEngine() {
  enterGame(new Map());
  const engine = Engine.running;
  let now = 0;
  const run = (steps = 1) => {
    for (let i = 0; i < steps; i++) {
      now += 1000 / 60;
      engine.step(now);
    }
  };
  return { engine, root: engine.tree.root, run };
}
