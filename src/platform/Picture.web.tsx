import type { CSSProperties, SyntheticEvent } from 'react';
import { StyleSheet } from 'react-native';
import { onReturn } from './onReturn';
import type { PictureProps, PictureSize } from './Picture';

/**
 * Browsers draw a mark in the place of a picture that does not load. One that does takes its visibility
 * from the page around it: "visible" would show it on a covered page, too.
 */
const show =
  (visibility: 'inherit' | 'hidden', tell?: (size: PictureSize) => void) =>
  (event: SyntheticEvent<HTMLImageElement>) => {
    const { style, naturalWidth, naturalHeight } = event.currentTarget;
    style.visibility = visibility;
    tell?.({ width: naturalWidth, height: naturalHeight });
  };

const hide = show('hidden');

/** Browsers never ask again by themselves for what did not come without a network. */
function loadOnReturn(image: HTMLImageElement) {
  const stop = onReturn(() => {
    stop();
    if (image.isConnected) image.setAttribute('src', image.src);
  });
}

const fits = {
  cover: { objectFit: 'cover' },
  top: { objectFit: 'cover', objectPosition: 'top' },
  contain: { objectFit: 'contain' },
  stretch: { objectFit: 'fill' },
} as const;

/** The toolkit's own element loads every picture twice and takes four times as long to draw. */
export const Picture = ({
  own,
  uri = (own as { uri: string } | undefined)?.uri,
  alt = '',
  fit = 'cover',
  onLoad,
  onError,
  style,
}: PictureProps) => (
  <img
    alt={alt}
    src={uri}
    decoding="async"
    draggable={false}
    onLoad={show('inherit', onLoad)}
    onError={(event) => {
      hide(event);
      loadOnReturn(event.currentTarget);
      onError?.();
    }}
    style={{
      position: 'relative',
      flexShrink: 0,
      ...fits[fit],
      visibility: uri ? undefined : 'hidden',
      ...(StyleSheet.flatten(style) as CSSProperties),
    }}
  />
);
