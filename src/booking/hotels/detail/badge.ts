import { StyleSheet } from 'react-native';

/** How many pictures there are, over one of them. */
export const badge = StyleSheet.create({
  place: {
    position: 'absolute',
    height: 20,
    paddingHorizontal: 7,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.62)',
  },
  text: { fontSize: 11, lineHeight: 16, color: '#fff' },
});
