import { ImageBackground, StyleSheet, type ImageBackgroundProps } from 'react-native';

export type RoundedImageBackgroundProps = Pick<
  ImageBackgroundProps,
  'source' | 'style' | 'children'
>;

/** A picture behind its content, with the corners of the box around it. */
export const RoundedImageBackground = ({ style, ...props }: RoundedImageBackgroundProps) => (
  <ImageBackground
    {...props}
    style={style}
    // The browser would draw a picture of the app in its own size.
    imageStyle={{
      width: '100%',
      height: '100%',
      borderRadius: StyleSheet.flatten(style)?.borderRadius,
    }}
  />
);
