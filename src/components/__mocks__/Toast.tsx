const say = () => jest.fn(() => () => undefined);

/** Tells nobody; tests read in the calls what was said. */
export const Toast = {
  info: say(),
  aside: say(),
  success: say(),
  fail: say(),
  offline: say(),
  loading: say(),
  progress: say(),
  hide: jest.fn(),
};
