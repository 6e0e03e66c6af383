const twoDigits = (number: number) => String(number).padStart(2, '0');

/** "75:05": minutes are not counted in hours. */
export function playTime(ms = 0) {
  const seconds = Math.floor(ms / 1000);
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
}

/** "00:75:05", nor here. */
export const playerTime = (ms?: number) => `00:${playTime(ms)}`;
