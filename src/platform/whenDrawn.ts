const HIDDEN_MS = 500;

/** Settles once what has just been shown is drawn; a hidden page, which draws nothing, has its time. */
export const whenDrawn = () =>
  new Promise<void>((resolve) => {
    requestAnimationFrame(() => setTimeout(resolve));
    setTimeout(resolve, HIDDEN_MS);
  });
