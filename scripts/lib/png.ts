// @ts-expect-error The package has no types.
import UPNG from 'upng-js';

/** The same PNG with a palette: a fraction of its size, and hardly another look. */
export function withPalette(picture: Buffer, colours = 256) {
  const decoded = UPNG.decode(picture) as { width: number; height: number };
  const { width, height } = decoded;
  return Buffer.from(UPNG.encode(UPNG.toRGBA8(decoded), width, height, colours) as ArrayBuffer);
}
