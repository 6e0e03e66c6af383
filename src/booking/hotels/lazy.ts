/** The screens that are built. */
export {};
