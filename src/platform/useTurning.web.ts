/** A browser's window turns as it likes. */
export const useTurning = () => undefined;
