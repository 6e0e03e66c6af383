import type { ImageSourcePropType } from 'react-native';

/** The small pictures of the messaging views. */
export const chatIcons = {
  ChatTopImg: require('./assert/chat_top.png') as ImageSourcePropType,
  ChatNoDisturbImg: require('./assert/chat_no_disturb.png') as ImageSourcePropType,
};
