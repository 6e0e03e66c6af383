import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Props {
  title: string;
  children: ReactNode;
}

/** Choices under a heading. */
export const Block = ({ title, children }: Props) => (
  <View style={styles.block}>
    <Text role="heading" style={TEXT.heading}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: SPACE.s, padding: SPACE.m, gap: SPACE.m, backgroundColor: '#fff' },
});
