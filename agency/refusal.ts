/** What a server says when it will not do what it was asked; each gateway puts it in its own form. */
export class Refusal extends Error {
  constructor(
    readonly Msg: string,
    /** Fields that go into the answer beside `Msg`, such as another `Code` or a `Title`. */
    readonly extra: Record<string, unknown> = {},
  ) {
    super(Msg);
  }
}

export function refuse(Msg: string, extra?: Record<string, unknown>): never {
  throw new Refusal(Msg, extra);
}
