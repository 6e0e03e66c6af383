import { Linking } from 'react-native';

/** Opens the mail app with what a "mailto:" address says; fails where there is none. */
export const openMail = (address: string): Promise<unknown> => Linking.openURL(address);
