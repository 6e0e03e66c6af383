/** The tables weigh a megabyte, so they are a part of their own, loaded when it is first needed. */
export const loadTables = () => import('./toTraditional');
