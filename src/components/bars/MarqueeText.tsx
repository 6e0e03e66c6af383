import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { PressBox } from '../PressBox';
import { COLORS, FLEXBOX } from '../theme';
import { MovingRow } from './MovingRow';

export interface MarqueeTextProps {
  data: string;
  /** A tap shows the whole text. */
  alert?: boolean;
  /** Called by a tap, in place of the alert. */
  onPress?: () => void;
  /** How long the text rests before each run, in ms. */
  delay?: number;
  /** How long it takes to run by once, in ms. */
  duration?: number;
  /** How much room one copy of the text takes. */
  scrollWidth?: number;
  /** Of the strip that the text runs over. */
  bgColor?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Of each copy of the text. */
  scrollStyle?: StyleProp<ViewStyle>;
}

const MS_PER_POINT = 20;
const REST_AT_FIRST_MS = 300;

function useIsOver(ms: number) {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return isOver;
}

/** One line of text that runs by from right to left, over and over. */
export const MarqueeText = observer(function MarqueeText(props: MarqueeTextProps) {
  const { data, alert, onPress = alert ? () => Alert.alert('', data) : undefined } = props;
  const isStill = useReducedMotion();
  const strip = (
    <View style={[styles.strip, props.bgColor]}>
      {isStill ? (
        // Without a tap that tells the rest, all of it has to be in view.
        <Text numberOfLines={onPress ? 1 : undefined} style={[styles.text, props.textStyle]}>
          {data}
        </Text>
      ) : (
        <Running {...props} />
      )}
    </View>
  );
  if (!onPress) return strip;
  return (
    <PressBox hitSlop={7} onPress={onPress} style={styles.press}>
      {strip}
    </PressBox>
  );
});

/** Two copies: when the first has run out of sight, the second stands where it began. */
const Running = observer(function Running(props: MarqueeTextProps) {
  const { data, delay = 0, scrollWidth, scrollStyle } = props;
  const page = usePage();
  const hasRested = useIsOver(REST_AT_FIRST_MS);
  const [width, setWidth] = useState(scrollWidth ?? 100);
  const copy = [styles.copy, !!scrollWidth && { width: scrollWidth, minWidth: 0 }, scrollStyle];
  const text = (
    <Text numberOfLines={1} style={[styles.text, props.textStyle]}>
      {data.replace(/\s*\n\s*/g, ' ')}
    </Text>
  );
  return (
    <MovingRow
      isMoving={hasRested && (page?.onTop ?? true)}
      distance={width}
      waitMs={delay}
      runMs={props.duration ?? width * MS_PER_POINT}
    >
      <View style={copy} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {text}
      </View>
      <View style={copy} aria-hidden>
        {text}
      </View>
    </MovingRow>
  );
});

const styles = StyleSheet.create({
  press: { flexShrink: 1 },
  strip: { flexShrink: 1, overflow: 'hidden' },
  // A short text fills the strip too: else its second copy would spring up beside it.
  copy: { flexShrink: 0, minWidth: FLEXBOX.width, paddingRight: 30 },
  text: { paddingVertical: 5, fontSize: 14, color: COLORS.textLight },
});
