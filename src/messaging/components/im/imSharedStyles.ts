import { StyleSheet } from 'react-native';

/** Looks that several lists of messaging have in common. */
export const imSharedStyles = StyleSheet.create({
  'chat-list__item': { backgroundColor: '#fff' },
  'chat-list__item-tap': { backgroundColor: 'rgba(0,0,0,0.05)' },
  'friend-list__item': { backgroundColor: '#fff' },
  'friend-list__item-tap': { backgroundColor: 'rgba(0,0,0,0.05)' },
});
