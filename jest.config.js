const preset = require('jest-expo/jest-preset');

// Published as ES modules: Babel has to read them.
const modules = 'mobx|@noble|opencc-js';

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
      transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
      transformIgnorePatterns: [`/node_modules/(?!(${modules})/)`],
    },
  ],
};
