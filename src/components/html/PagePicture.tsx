import { useState } from 'react';
import { Picture, type PictureSize } from '@/platform/Picture';
import { useLost } from '../useLost';

/** Keeps a place free until the picture tells its own form. */
const USUAL_RATIO = 16 / 9;

/** A picture as wide as the page around it; one that does not load leaves no gap. */
export const PagePicture = ({ uri }: { uri: string }) => {
  const [ratio, setRatio] = useState(USUAL_RATIO);
  const [lost, setLost] = useLost();
  if (lost === uri) return null;
  const fit = ({ width, height }: PictureSize) => {
    if (width && height) setRatio(width / height);
  };
  return (
    <Picture
      uri={uri}
      style={{ width: '100%', aspectRatio: ratio, marginVertical: 5 }}
      onLoad={fit}
      onError={() => setLost(uri)}
    />
  );
};
