let last = 800000;

/** A number that nothing in any sandbox has yet. */
export const newId = () => ++last;
