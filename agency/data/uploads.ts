/** Pictures that people have uploaded, by their path on the hosts of faces and resources. */
export const uploads = () => new Map<string, Buffer>();

/** Enough of a picture's first bytes to know its kind. */
export function pictureType(bytes: Buffer) {
  if (bytes.subarray(0, 3).toString('hex') === 'ffd8ff') return 'image/jpeg';
  if (bytes.subarray(1, 4).toString() === 'PNG') return 'image/png';
  if (bytes.subarray(8, 12).toString() === 'WEBP') return 'image/webp';
  return undefined;
}
