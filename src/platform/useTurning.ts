import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { useEffect } from 'react';

/** While it is there the app turns with the phone; else it stands upright. */
export const useTurning = () =>
  useEffect(() => {
    void lockAsync(OrientationLock.ALL);
    return () => void lockAsync(OrientationLock.PORTRAIT_UP);
  }, []);
