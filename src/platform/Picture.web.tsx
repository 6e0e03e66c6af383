import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureProps } from './Picture';

/** The toolkit's own element loads every picture twice and takes four times as long to draw. */
export const Picture = ({ uri, style }: PictureProps) => (
  <img
    alt=""
    src={uri}
    decoding="async"
    draggable={false}
    style={{ objectFit: 'cover', ...(StyleSheet.flatten(style) as CSSProperties) }}
  />
);
