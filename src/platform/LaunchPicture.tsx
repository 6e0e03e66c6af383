import type { ImageSourcePropType } from 'react-native';
import { BackPicture } from './BackPicture';

/** The picture behind the launch and the sign-in. */
export const LaunchPicture = () => (
  <BackPicture own={require('@/images/launch_bg.png') as ImageSourcePropType} />
);
