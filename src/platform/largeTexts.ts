const folder = async () => {
  const { Directory, Paths } = await import('expo-file-system');
  const directory = new Directory(Paths.document, 'largeTexts');
  directory.create({ idempotent: true });
  return directory;
};

const fileOf = async (name: string) => {
  const { File } = await import('expo-file-system');
  return new File(await folder(), name);
};

/** Texts under names, kept over restarts: those that are too large for the store of the settings. */
export const largeTexts = {
  names: async () => (await folder()).list().map(({ name }) => name),
  read: async (name: string) => (await fileOf(name)).text(),
  write: async (name: string, text: string) => (await fileOf(name)).write(text),
  remove: async (name: string) => (await fileOf(name)).delete(),
};
