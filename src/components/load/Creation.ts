import { Refused } from '@/net/answers';
import { turns } from '@/platform/inTurn';

interface Outcome<Request, Made> {
  made: Made;
  /** What it was made from: not always what was asked for last. */
  from: Request;
}

/**
 * Has one new thing created at a server, however often that is asked for. When no answer comes it may
 * be there all the same: `find` looks at once, and again before the next try.
 */
export class Creation<Request, Made> {
  private outcome?: Outcome<Request, Made>;
  /** Nobody knows whether it was done. */
  private unanswered?: Request;
  private readonly inTurn = turns();

  constructor(
    /** Fails when the server refuses, as `done` does, or does not answer. */
    private readonly create: (request: Request) => Promise<Made>,
    /** Answers undefined when it is not there, and fails when that cannot be told. */
    private readonly find: (request: Request) => Promise<Made | undefined>,
  ) {}

  run(request: Request): Promise<Outcome<Request, Made>> {
    return this.inTurn(async () => (this.outcome ??= await this.attempt(request)));
  }

  private async attempt(request: Request): Promise<Outcome<Request, Made>> {
    const earlier = this.unanswered && (await this.lookFor(this.unanswered));
    if (earlier) return earlier;
    this.unanswered = request;
    try {
      return { made: await this.create(request), from: request };
    } catch (error) {
      if (error instanceof Refused) this.unanswered = undefined;
      const found = this.unanswered && (await this.lookFor(request).catch(() => undefined));
      if (found) return found;
      throw error;
    }
  }

  private async lookFor(from: Request) {
    const made = await this.find(from);
    return made === undefined ? undefined : { made, from };
  }
}
