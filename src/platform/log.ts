/** A parser quotes what it cannot read, and that may be somebody's record or a server's answer. */
function reason(error: unknown) {
  const { name, message } = (error ?? {}) as Partial<Error>;
  return name === 'SyntaxError' ? 'unreadable text' : String(message ?? error);
}

/** Never hand over a body, a password, a code or a token: a log is read by others. */
export const log = {
  /** An error may also come alone, as from `catch(log.debug)`. */
  debug(what: unknown, error?: unknown) {
    const subject = typeof what === 'string' ? what : reason(what);
    const line = error === undefined ? subject : `${subject}: ${reason(error)}`;
    console.debug(line.replace(/\s+/g, ' '));
  },
};
