/** Ends when everything that was waiting for a promise has gone on. Timers of the browser would take far longer. */
export const breathe: () => Promise<void> =
  typeof setImmediate === 'function' ? () => new Promise(done => void setImmediate(done)) : byMessage();

function byMessage(): () => Promise<void> {
  const { port1, port2 } = new MessageChannel();
  const waiting: (() => void)[] = [];
  port1.onmessage = () => waiting.shift()!();
  return () =>
    new Promise(done => {
      waiting.push(done);
      port2.postMessage(null);
    });
}
