/*
 * Loads the pictures through a mocked loader that fails once and then answers the real file, and
 * checks that codes and pictures line up by index.
 */
import { emojiCodes } from './codes';
import { emojiPictures, maps, prepareEmojiPictures } from './pictures';

const mockLoad = jest.fn();
jest.mock('./loadPictures', () => ({ loadPictures: () => mockLoad() as unknown }));

const faces: Record<string, string> = jest.requireActual('./face/pictures.json');

test('each code has a picture of its own, in the order of the codes', async () => {
  mockLoad.mockRejectedValueOnce(new Error('no network')).mockResolvedValue({ default: faces });
  await prepareEmojiPictures();
  // The failed load rejects nothing here; it shows only as a missing picture.
  expect(maps.get('[微笑]')).toBeUndefined();
  await prepareEmojiPictures();
  expect(Object.keys(faces)).toEqual(emojiCodes);
  expect(new Set(emojiPictures).size).toBe(90);
  expect(maps.get('[OK]')).toBe(emojiPictures[89]);
  expect(maps.get('[发票]')).toBeUndefined();
});
