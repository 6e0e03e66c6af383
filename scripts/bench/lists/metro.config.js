/**
 * Bundles this folder as an app of its own, with the sources, packages and transform options of
 * the repository three levels up.
 */
const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const top = resolve(__dirname, '../../..');
const app = require(resolve(top, 'metro.config.js'));
const config = getDefaultConfig(__dirname);
config.watchFolders = [top];
config.resolver.nodeModulesPaths = [resolve(top, 'node_modules')];
config.transformer.getTransformOptions = app.transformer.getTransformOptions;
module.exports = config;
