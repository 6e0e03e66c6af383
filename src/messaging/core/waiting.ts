/** How long the messaging server may take to answer: chats and people wait for it. */
export const ANSWER_MS = 30_000;
const RETRY_MS = 5000;

export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Waits for something, but fails when it takes too long. */
export async function within<Result>(ms: number, work: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const expiry = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), ms);
  });
  return Promise.race([work, expiry]).finally(() => clearTimeout(timer));
}

/** Repeats what fails until it succeeds or nobody wants it any more. */
export async function persist(isWanted: () => boolean, work: () => Promise<unknown>) {
  while (isWanted()) {
    try {
      await work();
      return;
    } catch {
      await pause(RETRY_MS);
    }
  }
}
