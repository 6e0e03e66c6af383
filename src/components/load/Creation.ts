import { LIMIT_SECONDS, Refused, within } from '@/net/answers';
import { turns } from '@/platform/inTurn';

interface Outcome<Request, Made> {
  made: Made;
  /** What it was made from: not always what was asked for last. */
  from: Request;
}

/**
 * Has one new thing created at a server, however often that is asked for. When no answer comes it may
 * be there all the same: `find` looks at once, and again before the next try.
 *
 * What exists is changed by `Change`.
 */
export class Creation<Request, Made> {
  private outcome?: Outcome<Request, Made>;
  /** Nobody knows whether it was done. */
  private unanswered?: { from: Request };
  private readonly inTurn = turns();

  constructor(
    /** Fails when the server refuses, as `done` does, or does not answer. */
    private readonly create: (request: Request) => Promise<Made>,
    /** Answers undefined when it is not there, and fails when that cannot be told. */
    private readonly find: (request: Request) => Promise<Made | undefined>,
  ) {}

  /** Whether it may be there although the user was told that it failed. */
  get isUncertain() {
    return !!this.unanswered && !this.outcome;
  }

  run(request: Request): Promise<Outcome<Request, Made>> {
    return this.inTurn(async () => (this.outcome ??= await this.attempt(request)));
  }

  private async attempt(request: Request): Promise<Outcome<Request, Made>> {
    const earlier = this.unanswered && (await this.lookFor(this.unanswered));
    if (earlier) return earlier;
    this.unanswered = { from: request };
    try {
      return { made: await this.create(request), from: request };
    } catch (error) {
      if (error instanceof Refused) this.unanswered = undefined;
      const found = this.unanswered && (await this.lookFor(this.unanswered).catch(() => undefined));
      if (found) return found;
      throw error;
    }
  }

  private async lookFor({ from }: { from: Request }) {
    const made = await within(LIMIT_SECONDS.read * 1000, this.find(from));
    return made === undefined ? undefined : { made, from };
  }
}
