import { useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
} from 'react-native';
import { Text } from '../platform/Text';
import { theme } from './theme';

const FADE_MS = 200;

const pictures: Partial<Record<ToastType, ImageSourcePropType>> = {
  success: require('../images/toast/success.png') as ImageSourcePropType,
  fail: require('../images/toast/fail.png') as ImageSourcePropType,
  offline: require('../images/toast/offline.png') as ImageSourcePropType,
};

export type ToastType = 'success' | 'fail' | 'offline' | 'loading' | 'progress' | 'info';

export interface ToastProps {
  type: ToastType;
  content: string;
  /** Seconds; 0 stays until it is removed. */
  duration?: number;
  /** Whether the page below is out of reach meanwhile. */
  mask?: boolean;
  onClose?: () => void;
  onAnimationEnd?: () => void;
}

export function ToastContainer(props: ToastProps) {
  const { type, content, duration = 3, mask = true } = props;
  const still = type === 'progress';
  const [opacity] = useState(() => new Animated.Value(still ? 1 : 0));
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  useEffect(() => {
    if (still) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: FADE_MS, useNativeDriver: false });
    const fadeIn = fade(1);
    const fadeOut = fade(0);
    fadeIn.start();
    const timer =
      duration > 0 &&
      setTimeout(
        () =>
          fadeOut.start(({ finished }) => {
            if (!finished) return;
            latest.current.onClose?.();
            latest.current.onAnimationEnd?.();
          }),
        FADE_MS + duration * 1000,
      );
    return () => {
      if (timer) clearTimeout(timer);
      fadeIn.stop();
      fadeOut.stop();
    };
  }, [duration, opacity, still]);

  const picture = pictures[type];
  const spins = type === 'loading' || type === 'progress';
  return (
    <View style={styles.cover} pointerEvents={mask ? 'auto' : 'box-none'}>
      <Animated.View
        role="status"
        style={[styles.box, picture || spins ? styles.large : styles.small, { opacity }]}
      >
        {picture && <Image source={picture} style={styles.picture} />}
        {spins && <ActivityIndicator color="#fff" size="large" style={styles.spinner} />}
        {!!content && <Text style={styles.text}>{content}</Text>}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    top: 54,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    minWidth: 100,
    maxWidth: '80%',
    alignItems: 'center',
    backgroundColor: theme.color.overlay,
  },
  large: { borderRadius: theme.radius.l, padding: theme.space.l },
  small: {
    borderRadius: theme.radius.s,
    paddingVertical: theme.space.m,
    paddingHorizontal: theme.space.l,
  },
  picture: { width: theme.icon.l, height: theme.icon.l, marginBottom: theme.space.xs },
  spinner: { marginBottom: theme.space.s },
  text: {
    color: theme.color.textInverse,
    fontSize: theme.font.subhead,
    lineHeight: 22,
    textAlign: 'center',
  },
});
