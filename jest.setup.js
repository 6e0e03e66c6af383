// For all unit tests: the settings of the local agency, and a store in memory.
import { demoSettings } from './agency/settings';

globalThis.appSettings = demoSettings();

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
