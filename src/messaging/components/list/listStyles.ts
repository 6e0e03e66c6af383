/*
 * Holds the styles that the list widgets look up by class name. Lengths pass through `scaled`
 * once, when the module loads, so they follow the width the window had at the start.
 */
import { StyleSheet } from 'react-native';
import { COLORS } from '@/components/theme';
import { scaled } from '../kitStyles';

/**
 * At a window width of 375 a title needs 25 + 2 × 8 = 41, so the minimum height of 50 decides; a
 * note adds 20, and the row grows to 61.
 */
const text = { fontSize: scaled(16), lineHeight: scaled(25) };
const picture = { width: scaled(28), height: scaled(28) };

/** The looks of the messaging kit's lists, by class name. */
export const listStyles = StyleSheet.create({
  'at-list': { backgroundColor: '#fff' },
  'at-list__item': { ...text, paddingHorizontal: scaled(15) },
  'at-list__item--thumb': { ...picture, marginRight: scaled(12) },
  'at-list__item-container': {
    minHeight: scaled(50),
    paddingVertical: scaled(8),
    flexDirection: 'row',
    alignItems: 'center',
  },
  'at-list__item-content': { flex: 1 },
  'item-content__info-title-text': { ...text, color: COLORS.textBase },
  'item-content__info-note-text': {
    fontSize: scaled(14),
    lineHeight: scaled(20),
    color: COLORS.textSecondary,
  },
  'item-extra': {
    marginLeft: scaled(8),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  'item-extra__info-text': { ...text, flexShrink: 1, color: COLORS.textSecondary },
  'item-extra__image': picture,
  'item-extra__icon': { marginLeft: scaled(5) },
  'item-extra__icon-img': { width: scaled(15), height: scaled(15) },
});
