// For all unit tests: the settings of the local agency, a store in memory, and the phone's engine.
import { demoSettings } from './agency/settings';
import { lackingIn } from './scripts/phone/engine';

globalThis.appSettings = demoSettings();

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('./src/platform/largeTexts', () => {
  const texts = new Map();
  return {
    largeTexts: {
      names: async () => [...texts.keys()],
      read: async (name) => texts.get(name),
      write: async (name, text) => void texts.set(name, text),
      remove: async (name) => void texts.delete(name),
    },
  };
});

// The protected store of a phone. Tests are a device without one, as browsers are.
jest.mock('./src/platform/secrets', () => jest.requireActual('./src/platform/secrets.web'));

/** The file that reads a getter. In a stack's text it would be looked up in source maps, which takes long. */
function readerOf(getter) {
  const { prepareStackTrace, stackTraceLimit } = Error;
  const trace = {};
  Error.prepareStackTrace = (_, [reader]) => reader?.getFileName();
  Error.stackTraceLimit = 1;
  Error.captureStackTrace(trace, getter);
  const { stack } = trace;
  Object.assign(Error, { prepareStackTrace, stackTraceLimit });
  return stack;
}

// The app's own code does without what the phone's engine lacks. Its tests, and the agency that runs
// beside them, are on Node.js and keep it.
const isApp = (file) => file?.startsWith(`${__dirname}/src/`) && !file.includes('.test.');
for (const { owner, name } of lackingIn(globalThis)) {
  const value = owner[name];
  const get = () => (isApp(readerOf(get)) ? undefined : value);
  Object.defineProperty(owner, name, { get, configurable: true });
}
