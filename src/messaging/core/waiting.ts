/** How long the messaging server may take to answer: chats and people wait for it. */
export const ANSWER_MS = 30_000;
const RETRY_MS = 5000;

export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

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
