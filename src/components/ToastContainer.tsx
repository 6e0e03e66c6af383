/*
 * Draws one toast and times its end: an effect starts two timers, one that turns `visible` off so
 * that the box fades, and one that calls the handlers when the fade is over. It doesn't take
 * itself off the screen; `Toast` does that when `onClose` is called. The type decides between a
 * picture, a spinner and text alone.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Fade } from '@/platform/Fade';
import { Picture } from '@/platform/Picture';
import { Spinner } from '@/platform/Spinner';
import { Text } from '@/platform/Text';
import { useLatest } from '@/platform/useLatest';
import { theme } from './theme';

const FADE_MS = 200;

const pictures: Partial<Record<ToastType, ImageSourcePropType>> = {
  success: require('@/images/toast/success.png') as ImageSourcePropType,
  fail: require('@/images/toast/fail.png') as ImageSourcePropType,
  offline: require('@/images/toast/offline.png') as ImageSourcePropType,
};

export type ToastType = 'success' | 'fail' | 'offline' | 'loading' | 'progress' | 'info';

export interface ToastProps {
  type: ToastType;
  /** What changes is an operation, and read from observables. */
  content: string | (() => string);
  /** Seconds; 0 stays until it is removed. */
  duration?: number;
  /** Whether the page below is out of reach meanwhile. */
  mask?: boolean;
  /** Stands at the top, and leaves the middle to what the page tells itself. */
  aside?: boolean;
  onClose?: () => void;
  onAnimationEnd?: () => void;
}

export function ToastContainer(props: ToastProps) {
  const { type, content, duration = 3, mask = true, aside } = props;
  // Without a fade the effect below sets no timer either, so a progress toast stays whatever its
  // `duration`.
  const fadeMs = type === 'progress' ? 0 : FADE_MS;
  const [visible, setVisible] = useState(true);
  const latest = useLatest(props);

  useEffect(() => {
    if (!fadeMs || duration <= 0) return;
    // With the default of 3 s the fade begins after 200 + 3000 = 3200 ms, and the handlers run
    // after 3400 ms.
    const shownMs = fadeMs + duration * 1000;
    const fadeOut = setTimeout(() => setVisible(false), shownMs);
    const end = setTimeout(() => {
      // The handlers are no dependencies of the effect: a new function from a later render doesn't
      // start the time again.
      latest.current.onClose?.();
      latest.current.onAnimationEnd?.();
    }, shownMs + fadeMs);
    // A toast that is removed early must not call its handlers afterwards; this is what keeps a
    // replaced one silent.
    return () => {
      clearTimeout(fadeOut);
      clearTimeout(end);
    };
  }, [duration, fadeMs, latest]);

  const picture = pictures[type];
  const spins = type === 'loading' || type === 'progress';
  return (
    <View style={[styles.cover, aside && styles.aside]} pointerEvents={mask ? 'auto' : 'none'}>
      <Fade
        role="status"
        visible={visible}
        ms={fadeMs}
        style={[styles.box, picture || spins ? styles.large : styles.small]}
      >
        {picture && <Picture own={picture} style={styles.picture} />}
        {spins && <Spinner aria-hidden color="#fff" size="large" style={styles.spinner} />}
        <Content content={content} />
      </Fade>
    </View>
  );
}

/**
 * An observer of its own, so that a change in what `content()` reads renders only the text again.
 * An empty text draws nothing.
 */
const Content = observer(({ content }: Pick<ToastProps, 'content'>) => {
  const text = typeof content === 'string' ? content : content();
  return text ? <Text style={styles.text}>{text}</Text> : null;
});

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    top: 54,
    alignItems: 'center',
    justifyContent: 'center',
  },
  aside: { justifyContent: 'flex-start' },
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
