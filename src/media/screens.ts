import { areaScreens } from '../navigation';

export const mediaScreens = areaScreens(
  () => import('./lazy'),
  ['FullScreenVideoPlayer', 'TextEditPage'],
  { FullScreenVideoPlayer: { background: '#000' } },
);
