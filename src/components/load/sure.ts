/**
 * Has something changed. When no answer comes it may have been done all the same: `find` looks, so
 * that nobody does it twice.
 */
export const sure = async <Reply>(
  change: () => Promise<Reply | null>,
  find: () => Promise<Reply | undefined>,
) => (await change()) ?? (await find()) ?? null;
