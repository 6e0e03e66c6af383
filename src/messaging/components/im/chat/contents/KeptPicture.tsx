import { Image, View, type ImageResizeMode, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  /** None leaves the place empty, and so does one that doesn't load. */
  uri: string;
  /** What screen readers call it, where no text beside it does. */
  label?: string;
  /** Has to tell its size. */
  style: StyleProp<ViewStyle>;
  /** What shows of a picture that has not the form of its place. */
  fit?: ImageResizeMode;
}

/** A picture that moves nothing around it while it loads. */
export const KeptPicture = ({ uri, label, style, fit = 'cover' }: Props) => (
  <View role={label ? 'img' : undefined} aria-label={label} style={style}>
    {!!uri && <Image source={{ uri }} resizeMode={fit} style={whole} />}
  </View>
);

const whole = { width: '100%', height: '100%' } as const;
