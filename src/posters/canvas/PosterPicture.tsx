/*
 * Draws a picture and reports its loading to the canvas around it, which holds back a capture
 * until no picture is loading. A new address or a new attempt changes a key, so the picture is
 * mounted afresh and asked for again.
 */
import { observer } from 'mobx-react-lite';
import { useContext, useEffect, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { Picture, type PictureProps } from '@/platform/Picture';
import { CanvasContext, CanvasPicture } from './PosterCanvas';

interface Props extends Pick<PictureProps, 'fit' | 'style' | 'onLoad'> {
  /** An address, or one of the app's own pictures. */
  source: string | ImageSourcePropType;
}

/** A picture on a poster, for which the saving waits. */
export const PosterPicture = (props: Props) => (
  <LoadingPicture key={typeof props.source === 'string' ? props.source : undefined} {...props} />
);

const LoadingPicture = observer(({ source, onLoad, ...look }: Props) => {
  const canvas = useContext(CanvasContext);
  // One record for each mounted picture; a changed address remounts this component and so starts
  // again at loading.
  const [picture] = useState(() => new CanvasPicture());
  // The function that add returns serves as the cleanup, so a picture taken off the poster no
  // longer holds up its saving. Outside a canvas nothing is registered.
  useEffect(() => canvas?.add(picture), [canvas, picture]);
  return (
    <Picture
      key={picture.attempt}
      {...(typeof source === 'string' ? { uri: source } : { own: source })}
      {...look}
      onLoad={(size) => {
        // The size goes out before the picture counts as ready, so a caller can set the poster's
        // height before a waiting capture goes on.
        onLoad?.(size);
        picture.ready();
      }}
      onError={picture.fail}
    />
  );
});
