/** The films of the demo by the names of their files. */
export const filmKeys = [
  'kansai',
  'maldives',
  'coast',
  'yunnan',
  'desert',
  'europe',
  'aurora',
  'rivers',
  'alps',
  'cities',
] as const;

export type FilmKey = (typeof filmKeys)[number];
