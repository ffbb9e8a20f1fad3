/** Whoever asked for a video hears once how it ended, however often the device tells. */
export class VideoAnswer<Outcome = boolean> {
  private isOpen = true;

  constructor(
    private readonly success: (outcome: Outcome) => void,
    private readonly failure: (reason: string) => void,
  ) {}

  succeed(outcome: Outcome): void {
    if (this.end()) this.success(outcome);
  }

  fail(reason: string): void {
    if (this.end()) this.failure(reason);
  }

  private end(): boolean {
    const wasOpen = this.isOpen;
    this.isOpen = false;
    return wasOpen;
  }
}
