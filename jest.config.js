const preset = require('jest-expo/jest-preset');
const modules = 'mobx|@noble|opencc-js'; // published as ES modules: Babel has to read them
module.exports = {
  projects: [
    {
      displayName: 'ui',
      preset: 'jest-expo',
      setupFiles: ['<rootDir>/jest.setup.js'],
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      transformIgnorePatterns: preset.transformIgnorePatterns.map((p) =>
        p.replace('(?!(', `(?!(${modules}|`),
      ),
    },
    {
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/src/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
      transformIgnorePatterns: [`/node_modules/(?!(${modules})/)`],
    },
  ],
};
