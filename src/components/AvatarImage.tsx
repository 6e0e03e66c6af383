import type { ColorValue, ImageSourcePropType } from 'react-native';
import { Picture } from '@/platform/Picture';
import { useLost } from './useLost';

const unknown = require('./images/avatar.png') as ImageSourcePropType;

interface Props {
  /** 1 shows the picture at `imagePath`, any other value the built-in one. */
  pathType?: number;
  imagePath?: string;
  imgWidth: number;
  imgHeight: number;
  /** Else a square becomes a circle. */
  radiusNum?: number;
  imgBorderColor?: ColorValue;
  imgBorderWidth?: number;
}

/** The picture of a person, or a built-in one where there is none. */
export function AvatarImage({ pathType, imagePath, imgWidth, imgHeight, ...look }: Props) {
  const [lost, setLost] = useLost();
  const uri = pathType === 1 && imagePath !== lost ? imagePath : undefined;
  return (
    <Picture
      {...(uri ? { uri } : { own: unknown })}
      onError={() => setLost(uri)}
      style={{
        width: imgWidth,
        height: imgHeight,
        borderRadius: look.radiusNum || imgWidth / 2,
        borderColor: look.imgBorderColor,
        borderWidth: look.imgBorderWidth,
      }}
    />
  );
}
