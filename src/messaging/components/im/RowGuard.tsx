import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEXT } from '@/components/theme';
import { Guard } from '@/platform/Guard';
import { Text } from '@/platform/Text';

interface Props {
  children: ReactNode;
  /** Of lists whose rows are all of one height. */
  height?: number;
}

/** A row that can't be drawn leaves a word in its place. */
export const RowGuard = ({ children, height }: Props) => (
  <Guard
    instead={() => (
      <View style={[styles.row, { height }]}>
        <Text style={styles.text}>此内容无法显示</Text>
      </View>
    )}
  >
    {children}
  </Guard>
);

const styles = StyleSheet.create({
  row: { minHeight: 40, justifyContent: 'center' },
  text: { ...TEXT.note, textAlign: 'center' },
});
