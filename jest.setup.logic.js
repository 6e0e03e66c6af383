// For tests that draw nothing: what they need of the phone's toolkit on their way to a store or a
// decision. Its components are missing, and so are the packages that go with it.
import { dependencies } from './package.json';

const ofToolkit = /^(expo-|react-native-|@react-native-community|@shopify)/;
for (const name of Object.keys(dependencies).filter((one) => ofToolkit.test(one)))
  jest.doMock(name, () => ({}));

jest.mock('react-native', () => ({
  AppState: { addEventListener: () => ({ remove() {} }) },
  Dimensions: { get: () => ({ width: 390, height: 844 }) },
  Linking: { openURL: async () => true },
  NativeModules: {},
  PixelRatio: { get: () => 2, getFontScale: () => 1 },
  StatusBar: {},
  StyleSheet: { create: (styles) => styles, absoluteFill: {}, hairlineWidth: 0.5 },
}));

jest.mock('./src/components/Toast');
jest.mock('./src/platform/Alert');
jest.mock('./src/platform/device');
jest.mock('./src/platform/onReturn');
