import { answerOf, Refused } from '@/net/answers';

/**
 * A change that an SMS code allows. The code works only once: when the server's answer gets lost,
 * another try would be refused, although the first has done what the user wants.
 */
export class CodeChange {
  private mayBeDone = false;

  /** `findDone` looks whether the change was made, and fails while nobody can tell. */
  async run<Reply extends object>(
    change: () => Promise<Reply | null>,
    findDone: () => Promise<Reply | undefined>,
  ): Promise<Reply> {
    try {
      return await answerOf(change);
    } catch (error) {
      const isRefused = error instanceof Refused;
      if (isRefused && !this.mayBeDone) throw error;
      this.mayBeDone = true;
      const done = await findDone();
      if (done) return done;
      this.mayBeDone = !isRefused;
      throw error;
    }
  }
}
