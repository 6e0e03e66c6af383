const preset = require('jest-expo/jest-preset');

// Published as ES modules: Babel has to read them.
const modules = 'mobx|@noble|opencc-js';

// Node's own import() would go past Jest's modules.
const plugins = ['@babel/plugin-transform-dynamic-import'];
const scripts = '\\.[jt]sx?$';
const [babel, options] = preset.transform[scripts];

const moduleNameMapper = { '^@/(.*)$': '<rootDir>/src/$1' };

module.exports = {
  projects: [
    {
      // Components, drawn as on the phone.
      displayName: 'ui',
      preset: 'jest-expo',
      moduleNameMapper,
      setupFiles: ['<rootDir>/jest.setup.js', '<rootDir>/jest.setup.ui.js'],
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      transform: { ...preset.transform, [scripts]: [babel, { ...options, plugins }] },
      transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
        pattern.replace('(?!(', `(?!(${modules}|`),
      ),
    },
    {
      // Everything that draws nothing, in plain Node: twice as fast.
      displayName: 'logic',
      testEnvironment: 'node',
      moduleNameMapper,
      setupFiles: ['<rootDir>/jest.setup.js'],
      testMatch: ['<rootDir>/{src,agency,scripts}/**/*.test.ts'],
      transform: { [scripts]: [babel, { presets: ['babel-preset-expo'], plugins }] },
      transformIgnorePatterns: [`/node_modules/(?!(${modules}|expo/virtual)/)`],
    },
  ],
};
