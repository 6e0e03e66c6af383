import type { CSSProperties, SyntheticEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureProps } from './Picture';

/** Browsers draw a mark in the place of a picture that does not load. */
const show = (visibility: 'visible' | 'hidden') => (event: SyntheticEvent<HTMLImageElement>) => {
  event.currentTarget.style.visibility = visibility;
};

/** The toolkit's own element loads every picture twice and takes four times as long to draw. */
export const Picture = ({
  own,
  uri = (own as { uri: string } | undefined)?.uri,
  alt = '',
  style,
}: PictureProps) => (
  <img
    alt={alt}
    src={uri}
    decoding="async"
    draggable={false}
    onLoad={show('visible')}
    onError={show('hidden')}
    style={{
      objectFit: 'cover',
      visibility: uri ? undefined : 'hidden',
      ...(StyleSheet.flatten(style) as CSSProperties),
    }}
  />
);
