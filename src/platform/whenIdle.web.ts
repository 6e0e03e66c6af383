const SOON_MS = 500;
const LATEST_MS = 3000;

/** Settles once the browser has drawn the page and has nothing else to do. */
export const whenIdle = () =>
  new Promise<void>((resolve) => {
    if ('requestIdleCallback' in window)
      requestIdleCallback(() => resolve(), { timeout: LATEST_MS });
    else setTimeout(resolve, SOON_MS); // Safari does not tell.
  });
