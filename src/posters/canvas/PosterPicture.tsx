import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useState } from 'react';
import {
  Image,
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native';
import { CanvasContext, CanvasPicture } from './PosterCanvas';

interface Props {
  /** An address, or one of the app's own pictures. */
  source: string | ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  fit?: ImageResizeMode;
}

/** A picture of a poster, for which the saving waits. */
export const PosterPicture = (props: Props) => (
  <LoadingPicture key={typeof props.source === 'string' ? props.source : undefined} {...props} />
);

const LoadingPicture = observer(({ source, style, fit = 'cover' }: Props) => {
  const canvas = useContext(CanvasContext);
  const [picture] = useState(() => new CanvasPicture());
  useEffect(() => canvas?.add(picture), [canvas, picture]);
  return (
    <Image
      key={picture.attempt}
      source={typeof source === 'string' ? { uri: source } : source}
      resizeMode={fit}
      fadeDuration={0}
      style={style}
      onLoad={picture.ready}
      onError={picture.fail}
    />
  );
});
