/*
 * Shows pictures in an overlay and pages through them. The viewer is mounted only while visible,
 * so every opening starts with fresh state. One PreviewMotion receives touches and the mouse wheel
 * and reports turns and taps; a turn sets the index, which decides which pages are mounted. Each
 * mounted Picture enters its view and size in that same motion.
 */
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MovableView } from '@/platform/MovableView';
import { Overlay } from '@/platform/Overlay';
import { ownMovement } from '@/platform/ownMovement';
import { Text } from '@/platform/Text';
import { useLatest } from '@/platform/useLatest';
import { startWindow } from '@/platform/window';
import { settings } from '@/settings';
import { useFocusInside } from '../sheet/useFocusInside';
import { previewHandlers } from './preview/handlers';
import { Picture } from './preview/Picture';
import { PreviewMotion } from './preview/PreviewMotion';
import { useWheel } from './preview/useWheel';
import type { Size } from './preview/zoom';

export interface ImagePreviewProps {
  /** All pictures to look through. */
  urls: readonly string[];
  /** The one to begin with. */
  current?: string;
  visible?: boolean;
  /** A tap, the back key or Escape asks to close it. */
  onClick: () => void;
}

/** Pictures over the whole window, one at a time. */
export function ImagePreview({ visible = false, onClick, ...props }: ImagePreviewProps) {
  if (!visible) return null;
  return (
    <Overlay onBack={onClick}>
      <Viewer {...props} onClick={onClick} />
    </Overlay>
  );
}

function Viewer({ urls, current = settings.sharePictureUrl, onClick }: ImagePreviewProps) {
  // What arrives meanwhile must not push the picture aside that is being looked at.
  const [pictures] = useState(() => (urls.includes(current) ? urls : [current]));
  // Never -1, since the list was replaced by the current picture alone if it lacked it. Of
  // duplicates the first is taken.
  const [index, setIndex] = useState(() => pictures.indexOf(current));
  // The window's size serves until the first layout tells the real one.
  const [size, setSize] = useState<Size>(startWindow);
  const latestOnClick = useLatest(onClick);
  const [motion] = useState(
    () =>
      new PreviewMotion(size, pictures.length, index, {
        onTurn: setIndex,
        // The motion is made once and would keep the first onClick; the ref leads to the latest.
        // setIndex never changes, so it can be passed as it is.
        onTap: () => latestOnClick.current(),
      }),
  );
  const view = useRef<View>(null);
  const { top } = useSafeAreaInsets();
  // Always true, because this component exists only while open; its unmounting ends the hold on
  // the focus.
  useFocusInside(view, true);
  useEffect(() => ownMovement(view.current), []);
  // The exponential makes steps multiply: a delta of -100 enlarges by about 1.28, and two of -50
  // give the same.
  useWheel(
    view,
    useCallback((delta, at) => motion.zoom(Math.exp(-delta / 400), at), [motion]),
  );
  // Runs before painting, so the motion learns the new size together with the pages' new offsets.
  useLayoutEffect(() => motion.resize(size), [motion, size]);
  // Only a cleanup: forgetTap runs when the viewer goes.
  useEffect(() => () => motion.forgetTap(), [motion]);

  // At index 4 only pages 3, 4 and 5 are mounted, each at its place times the width, so neighbours
  // are ready for a turn. The inner layer takes no pointer events, which leaves touches to the
  // root and its handlers.
  return (
    <View
      ref={view}
      role="dialog"
      aria-modal
      aria-label={`图片 ${index + 1}/${pictures.length}`}
      tabIndex={-1}
      style={styles.viewer}
      onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        // Each layout event brings a new object; without the comparison an equal size would render
        // again.
        if (layout.width !== size.width || layout.height !== size.height) setSize(layout);
      }}
      {...previewHandlers(motion, size)}
    >
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <MovableView ref={(track) => void (motion.track = track ?? undefined)} style={styles.track}>
          {pictures.map(
            (url, place) =>
              Math.abs(place - index) < 2 && (
                <View key={place} style={[styles.page, size, { left: place * size.width }]}>
                  <Picture {...{ url, place, motion }} />
                </View>
              ),
          )}
        </MovableView>
        {pictures.length > 1 && (
          <Text style={[styles.count, { top: top + 20 }]}>
            {index + 1} / {pictures.length}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: {
    ...StyleSheet.absoluteFill,
    backgroundColor: '#000',
    overflow: 'hidden',
    // Else the browser would scroll and scale the page itself.
    ...({ touchAction: 'none', userSelect: 'none' } as object),
  },
  track: StyleSheet.absoluteFill,
  page: { position: 'absolute', top: 0, overflow: 'hidden' },
  count: {
    position: 'absolute',
    alignSelf: 'center',
    fontSize: 15,
    color: '#fff',
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 14,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});
