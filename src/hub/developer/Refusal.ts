/** Why the developers' panel does not do what was asked; the message is for whoever typed. */
export class Refusal extends Error {
  /** Goes on only with what holds. */
  static unless(holds: unknown, complaint: string): asserts holds {
    if (!holds) throw new Refusal(complaint);
  }
}
