/** Servers give paths with and without a slash in front, settings hosts with and without one behind. */
export const joinAddress = (host: string, path: string) =>
  `${host.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
