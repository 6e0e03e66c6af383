/**
 * Lets Metro find and read the packages installed at the top, outside this folder.
 */
const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const top = resolve(__dirname, '../../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(top, 'node_modules')];
config.resolver.nodeModulesPaths = [resolve(top, 'node_modules')];
module.exports = config;
