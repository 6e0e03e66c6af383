import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { PictureTexts } from '@/platform/Text';
import { CanvasContext, type PosterCanvas } from './PosterCanvas';

interface Props {
  canvas: PosterCanvas;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What is saved: exactly this view, with all that lies on it. */
export const Poster = ({ canvas, style, children }: Props) => (
  <CanvasContext value={canvas}>
    <View ref={canvas.view} collapsable={false} style={style}>
      <PictureTexts>{children}</PictureTexts>
    </View>
  </CanvasContext>
);
