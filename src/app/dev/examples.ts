import { domain } from '../../globals';
import type { ScreenName } from '../../navigation';

/** What the developer's page hands to screens that need more than the navigator. */
export const examples: Partial<Record<ScreenName, Record<string, unknown>>> = {
  WelcomePager: { onEnd: () => undefined },
  // In a browser /dev?url=… shows any address.
  CustomWebView: {
    url: new URLSearchParams(globalThis.location?.search).get('url') ?? `${domain}bridge`,
  },
  NewPassword: { cellPhoneNum: '13600000001', verificationCode: '000000' },
  ChatSettingsScreen: { conversationType: 'Group', peer: '300001' },
  ContactSelectScreen: { action: 'add', conversationType: 'Group', peer: '300001' },
  FriendDetailScreen: { userNr: '10101' },
  LabelEditScreen: { tagID: 1 },
  WebPage: { url: `${domain}youji/1`, title: '游记' },
  ChatScreen: { conversationType: 'C2C', peer: '10102' },
};
