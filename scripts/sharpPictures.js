/**
 * The bundler exports each picture in three densities but gives browsers the first. Here the picture
 * finds out which one the screen needs, when it is first used.
 */
const { existsSync } = require('node:fs');
const { join } = require('node:path');
const bundler = require('@expo/metro-config/build/transform-worker/transform-worker');

const DENSITY = '(devicePixelRatio > 2 ? "@3x" : devicePixelRatio > 1 ? "@2x" : "")';

module.exports = {
  ...bundler,
  async transform(config, root, file, content, options) {
    const result = await bundler.transform(config, root, file, content, options);
    if (options.platform !== 'web' || options.type !== 'asset') return result;
    const isInDensities =
      file.endsWith('.png') && existsSync(join(root, `${file.slice(0, -4)}@3x.png`));
    if (!isInDensities) return result;
    const { data } = result.output[0];
    const sharp = data.code.replace('.png"', `" + ${DENSITY} + ".png"`);
    if (sharp === data.code)
      throw new Error(
        'The bundler names pictures in another way than before: see docs/updates.md.',
      );
    data.code = sharp;
    return result;
  },
};
