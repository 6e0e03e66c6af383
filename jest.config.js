const preset = require('jest-expo/jest-preset');

// Published as ES modules: Babel has to read them.
const modules = 'mobx|@noble|opencc-js';

// Node's own import() would go past Jest's modules.
const plugins = ['@babel/plugin-transform-dynamic-import'];
const scripts = '\\.[jt]sx?$';
const [babel, options] = preset.transform[scripts];
/** The less an engine needs rewritten, the sooner its tests begin. */
const compileFor = (engine) => {
  const caller = { ...options.caller, ...engine };
  return { ...preset.transform, [scripts]: [babel, { ...options, plugins, caller }] };
};

const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  setupFilesAfterEnv: ['<rootDir>/jest.setup.timers.js'],
};

module.exports = {
  // Of use only against a test that never ends: some load a whole area of the app, which a busy or small
  // machine takes its time for.
  testTimeout: 30_000,
  projects: [
    {
      // Components, drawn as on the phone.
      ...shared,
      displayName: 'ui',
      preset: 'jest-expo',
      setupFiles: ['<rootDir>/jest.setup.js', '<rootDir>/jest.setup.ui.js'],
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      transform: compileFor({ engine: 'hermes' }),
      transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
        pattern.replace('(?!(', `(?!(${modules}|`),
      ),
    },
    {
      // Everything that draws nothing, in plain Node: many times as fast.
      ...shared,
      displayName: 'logic',
      testEnvironment: 'node',
      setupFiles: ['<rootDir>/jest.setup.js', '<rootDir>/jest.setup.logic.js'],
      testMatch: ['<rootDir>/{src,agency,scripts}/**/*.test.ts'],
      transform: compileFor({ isServer: true }),
      transformIgnorePatterns: [`/node_modules/(?!(${modules}|expo/virtual)/)`],
    },
  ],
};
