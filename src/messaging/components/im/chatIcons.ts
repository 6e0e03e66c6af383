import type { ImageSourcePropType } from 'react-native';

/** The small pictures of the messaging views: marks as files, the rest as glyphs of the icon font. */
export const chatIcons = {
  ChatTopImg: require('./assert/chat_top.png') as ImageSourcePropType,
  ChatNoDisturbImg: require('./assert/chat_no_disturb.png') as ImageSourcePropType,
  IconEmoji: '0xe600',
  IconActtion: '0xe605',
  IconPictrue: '0xe625',
  IconCamera: '0xe62f',
  reportImg: '0xe610',
  ArrowRight: '0xe618',
};
