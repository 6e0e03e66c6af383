/*
 * Exercises the editor's store on its own, with nothing drawn: how high each template's background
 * gets, which address stands for a film, and which entries are accepted. A fresh store per case
 * keeps texts and colours from leaking between them. The price check needs Alert.alert to be a
 * mock by the time it runs.
 */
import { Alert } from '@/platform/Alert';
import { FileType } from '../records';
import { PosterEditStore } from './PosterEditStore';
import { WIDTH } from './templates';

const photo = { uri: 'file:photo.jpg', width: 1000, height: 2000, base64: '' };

test('a picture from the phone gives most templates its own proportions', () => {
  const heights = Array.from({ length: 18 }, (_, index) => {
    const poster = new PosterEditStore(index);
    const before = poster.backgroundHeight;
    poster.setBackground(photo);
    return { index, before, after: poster.backgroundHeight };
  });
  const kept = heights.filter(({ before, after }) => before === after).map(({ index }) => index);
  // These four have the 'open' layout, which ignores a picture's size.
  expect(kept).toEqual([0, 1, 2, 11]);
  expect(heights[3]!.after).toBe(2 * WIDTH);
  // An extra quarter of the width counts both times: 1.5 + 0.25 before, 2000 / 1000 + 0.25 after.
  expect(heights[16]!.before).toBe(1.75 * WIDTH);
  expect(heights[16]!.after).toBe(2.25 * WIDTH);
});

test('a film shows its cover', () => {
  const poster = new PosterEditStore(0);
  const film = { FileTypeID: FileType.video, FilePath: 'a.mp4', Video: { ImageUrl: 'a.jpg' } };
  poster.setBackground(film);
  expect(poster.selectPicture).toBe('a.jpg');
  expect(poster.film).toBe(film);
});

test('a price has to be a number, and a colour counts only when one was chosen', () => {
  const poster = new PosterEditStore(2);
  poster.write('tp3PriceText', '12345678');
  // The refused entry must leave the earlier price in place.
  poster.write('tp3PriceText', '便宜');
  expect(poster.texts.tp3PriceText).toBe('12345678');
  expect(Alert.alert).toHaveBeenCalledWith('必须填入数字');

  poster.write('tp3CityText', '三亚', 'Normal');
  expect(poster.selectTitleColor).toBe('#CE43FA');
  poster.write('tp3CityText', '三亚', '#FF2020');
  expect(poster.selectTitleColor).toBe('#FF2020');
});
