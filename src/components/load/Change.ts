import { changeOrFail, Refused, Unreadable } from '@/net/answers';

/** So long a change may take: a user who waits for it still hears how it stands. */
export const CHANGE_SECONDS = 45;

/**
 * Has a server change something that exists, once, however often that is asked for. When no answer comes
 * it may be done all the same: `find` looks. From then on a refusal proves nothing either, as what was
 * done cannot be done again.
 *
 * What is new is the business of `Creation`.
 */
export class Change {
  private mayBeDone = false;

  /**
   * Fails when the server refuses or is in trouble, or when nobody can tell. Null: no answer, and nothing
   * was changed.
   */
  async run<Reply>(
    change: (signal: AbortSignal) => Promise<Reply | null>,
    /** Answers undefined where the change is not to be seen, and fails when that cannot be told. */
    find: () => Promise<Reply | undefined>,
  ): Promise<Reply | null> {
    try {
      return await changeOrFail(change, CHANGE_SECONDS);
    } catch (error) {
      const isRefused = error instanceof Refused;
      if (isRefused && !this.mayBeDone) throw error;
      this.mayBeDone = true;
      const found = await find();
      if (found !== undefined) return found;
      this.mayBeDone = !isRefused;
      if (isRefused || error instanceof Unreadable) throw error;
      return null;
    }
  }
}

/** The same for a change that nobody asks for twice. */
export const sure: Change['run'] = (change, find) => new Change().run(change, find);

const underWay = new Map<string, Promise<unknown>>();

/**
 * Joins what is under way under the same name. A user who is tired of waiting leaves the page,
 * comes back and presses again: a second request would be refused, and both answers would show.
 */
export function shared<Reply>(name: string, work: () => Promise<Reply>): Promise<Reply> {
  const running = underWay.get(name) as Promise<Reply> | undefined;
  if (running) return running;
  const started = work().finally(() => underWay.delete(name));
  underWay.set(name, started);
  return started;
}

/**
 * The same for a change that does no harm when it is asked for again: where the joined one ends without
 * an answer, that tells nothing of the later press, which tries once more.
 */
export async function joined<Reply>(name: string, change: () => Promise<Reply>): Promise<Reply> {
  const isLate = underWay.has(name);
  try {
    const reply = await shared(name, change);
    if (reply !== null || !isLate) return reply;
  } catch (error) {
    if (error instanceof Refused || !isLate) throw error;
  }
  return shared(name, change);
}
