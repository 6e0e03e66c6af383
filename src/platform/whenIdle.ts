const SOON_MS = 500;

/** Settles once the first screen has had time to be drawn. */
export const whenIdle = () => new Promise<void>((resolve) => setTimeout(resolve, SOON_MS));
