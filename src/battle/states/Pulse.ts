import type { Component } from '#engine/Component';

/** What happens to a fighter every so many seconds while a state lasts: poison, fire, a shield that grows. */
export class Pulse {
  private isOn = false;

  constructor(
    private readonly owner: Component,
    private readonly beat: () => void,
  ) {}

  /** One that runs keeps its beat. */
  start(interval: number): void {
    if (this.isOn) return;
    this.isOn = true;
    this.owner.schedule(this.beat, interval);
  }

  stop(): void {
    this.isOn = false;
    this.owner.unschedule(this.beat);
  }
}
