/*
 * Runs downloadFile against a phone kept in one map, which the mocked file system and album share.
 * A download writes there, a move or an album copy adds the final address, and deleting the
 * temporary folder clears what is left in it. What the map still holds at the end is therefore
 * what would stay on the phone.
 */
import { downloadFile } from './download';

/** What lies on the phone: the content of each file, by address. */
const mockFiles = new Map<string, string>();

jest.mock('./device', () => ({ device: { androidLevel: 35 } }));
jest.mock('expo-media-library', () => ({
  Asset: {
    async create(uri: string) {
      // What the system asks of a name before it looks at its ending.
      const name = /\/([\w.()%-]+\.mp4)$/.exec(uri)?.[1];
      if (!name) throw new Error('Primary directory DCIM not allowed');
      const copy = `file:///storage/emulated/0/DCIM/${name}`;
      // The pattern above takes no plus, so the name must come with "%2b", while the map knows the
      // file by the plain sign.
      mockFiles.set(copy, mockFiles.get(uri.replace('%2b', '+'))!);
      return { getUri: () => Promise.resolve(copy) };
    },
  },
}));
jest.mock('expo-file-system', () => {
  class Directory {
    readonly uri: string;
    constructor(...parts: (string | Directory)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    create() {}
    delete() {
      for (const uri of mockFiles.keys()) if (uri.startsWith(this.uri)) mockFiles.delete(uri);
    }
  }
  class File {
    uri: string;
    constructor(folder: Directory, name: string) {
      // URL escapes the space and the Chinese characters but leaves a percent sign alone: "50%+2"
      // must first become "50%25+2" to survive decoding.
      this.uri = new URL(`${folder.uri}/${name.replace('%', '%25')}`).href;
    }
    async move(target: Directory) {
      const content = mockFiles.get(this.uri)!;
      mockFiles.delete(this.uri);
      // downloadFile reads the address from the same object after the move.
      this.uri = `${target.uri}/${this.uri.split('/').at(-1)}`;
      mockFiles.set(this.uri, content);
    }
    static async downloadFileAsync(address: string, file: File) {
      mockFiles.set(file.uri, 'half');
      // Gives way with half a file written, so that both downloads overlap and a failure leaves
      // something to clear.
      await new Promise((resolve) => setTimeout(resolve));
      if (address === 'broken') throw new Error('The connection is lost');
      mockFiles.set(file.uri, address);
      return file;
    }
  }
  const Paths = { cache: new Directory('file:///cache'), document: new Directory('file:///own') };
  return { Directory, File, Paths };
});

const fetchFilm = (address: string, folder: 'shared' | 'own' = 'shared') =>
  downloadFile({ address, name: '春日 50%+2.mp4', folder });

beforeEach(() => mockFiles.clear());

test('only whole files stay, and downloads of one name do not disturb each other', async () => {
  const [broken, whole] = await Promise.allSettled([fetchFilm('broken'), fetchFilm('film')]);
  expect(broken.status).toBe('rejected');
  expect(whole).toMatchObject({ value: { path: '/storage/emulated/0/DCIM/春日 50%+2.mp4' } });
  expect([...mockFiles.values()]).toEqual(['film']);
});

test("a file of the app's own takes the place of the older one", async () => {
  await fetchFilm('film', 'own');
  expect((await fetchFilm('newer', 'own')).path).toBe('/own/春日 50%+2.mp4');
  expect([...mockFiles.values()]).toEqual(['newer']);
});
