/*
 * Checks the ratio of height to width for each poster form, with IDs on both sides of the limit
 * for tall morning posters, and which forms have a band.
 */
import type { UserPoster } from '../records';
import { layoutOf } from './layouts';

test.each([
  [2, 8197, 1000 / 569],
  [2, 8198, 2245 / 1080],
  [3, 8198, 1000 / 569],
  [5, 8198, 1.695578231292517],
])('a poster of category %i with the number %i has its form', (PosterCategoryID, ID, form) => {
  const { width, height, band } = layoutOf({ PosterCategoryID, ID } as UserPoster);
  expect(height / width).toBeCloseTo(form);
  // Own posters carry the adviser in their picture.
  expect(!!band).toBe(PosterCategoryID !== 5);
});
