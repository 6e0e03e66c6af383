import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Props {
  children: ReactNode;
  /** What the button does that a swipe to the left uncovers. */
  action: string;
  /** Whom it is about, for those who cannot see the row. */
  label: string;
  onAction: () => void;
}

const BUTTON_WIDTH = 80;

/** A row with a button behind its right edge. */
export function SwipeRow({ children, action, label, onAction }: Props) {
  const [width, setWidth] = useState<number>();
  const row = useRef<ScrollView>(null);
  const press = () => {
    row.current?.scrollTo({ x: 0 });
    onAction();
  };
  return (
    <ScrollView
      ref={row}
      horizontal
      pagingEnabled
      snapToOffsets={[0, BUTTON_WIDTH]}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={{ width: width ?? '100%' }}>{children}</View>
      <View style={styles.end}>
        <Press style={styles.button} aria-label={`${action}${label}`} onPress={press}>
          <Text style={styles.text}>{action}</Text>
        </Press>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  end: { width: BUTTON_WIDTH, flexGrow: 1, backgroundColor: COLORS.textWrong },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { ...TEXT.body, color: '#fff' },
});
