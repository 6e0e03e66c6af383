// For all unit tests: the settings of the local agency, and a store in memory.
import { demoSettings } from './agency/settings';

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
