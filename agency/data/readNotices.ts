/** When each notice was read, by its id. */
export const readNotices = () => new Map<number, string>();
