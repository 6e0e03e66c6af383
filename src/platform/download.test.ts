import { downloadFile } from './download';

/** What lies on the phone: the folder of each file, by address. */
const mockFiles = new Map<string, string>();
let mockClosed = '';

jest.mock('expo-media-library', () => ({ requestPermissionsAsync: () => Promise.resolve() }));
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
      this.uri = `${folder.uri}/${encodeURIComponent(name)}`;
    }
    async move(target: Directory) {
      if (target.uri === mockClosed) throw new Error('Closed');
      const content = mockFiles.get(this.uri)!;
      mockFiles.delete(this.uri);
      this.uri = `${target.uri}/${this.uri.split('/').at(-1)}`;
      mockFiles.set(this.uri, content);
    }
    static async downloadFileAsync(address: string, file: File) {
      mockFiles.set(file.uri, 'half');
      await new Promise((resolve) => setTimeout(resolve));
      if (address === 'broken') throw new Error('The connection is lost');
      mockFiles.set(file.uri, address);
      return file;
    }
  }
  const Paths = { cache: new Directory('file:///cache'), document: new Directory('file:///own') };
  return { Directory, File, Paths };
});

const fetchFilm = (address: string) =>
  downloadFile({ address, name: '春日 50%.mp4', folder: 'shared' });

beforeEach(() => {
  mockFiles.clear();
  mockClosed = '';
});

test('only whole files stay, and downloads of one name do not disturb each other', async () => {
  const [broken, whole] = await Promise.allSettled([fetchFilm('broken'), fetchFilm('film')]);
  expect(broken.status).toBe('rejected');
  expect(whole).toMatchObject({ value: { path: '/sdcard/Download/春日 50%.mp4' } });
  expect([...mockFiles.values()]).toEqual(['film']);
});

test('a phone that closes its shared folder keeps the file with the app', async () => {
  mockClosed = 'file:///sdcard/Download';
  expect((await fetchFilm('film')).path).toBe('/own/春日 50%.mp4');
});
