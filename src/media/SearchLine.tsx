/*
 * Sets a search field in a white line with a rule below it and room beside it for what the caller
 * adds. The word and its handlers pass straight through to `SearchField`, so nothing is kept here.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/input';
import { COLORS, SPACE } from '@/components/theme';

/**
 * Picked from the field's own props, so the types follow any change there.
 */
interface Props extends Pick<ComponentProps<typeof SearchField>, 'onSearch' | 'onType' | 'value'> {
  /** Beside the field. */
  children?: ReactNode;
}

/** Over what the academy has: looks for it by a word. */
export const SearchLine = ({ children, ...search }: Props) => (
  <View style={styles.line}>
    <SearchField {...search} placeholder="请输入关键字搜索" style={styles.field} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  line: {
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: COLORS.listBorder,
    backgroundColor: '#fff',
  },
  field: { flex: 1, borderRadius: 20, backgroundColor: '#f0f0f0' },
});
