const HOUR_MS = 60 * 60 * 1000;
const ALLOWED = 3;

/** When somebody gave a wrong password, by the name that was typed. */
export const signInFailures = () => new Map<string, number[]>();

type Failures = ReturnType<typeof signInFailures>;

const recent = (failures: Failures, name: string) =>
  (failures.get(name) ?? []).filter((time) => time > Date.now() - HOUR_MS);

export const isLockedOut = (failures: Failures, name: string) =>
  recent(failures, name).length >= ALLOWED;

export const addFailure = (failures: Failures, name: string) =>
  failures.set(name, [...recent(failures, name), Date.now()]);
