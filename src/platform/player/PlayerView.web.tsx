/*
 * Shows a film by putting the engine's own video element into an empty view, and takes it out when
 * the element or fit changes or the view goes.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { PlayerViewProps } from './PlayerView';

export const PlayerView = observer(({ player, fit = 'contain', style }: PlayerViewProps) => {
  const place = useRef<View>(null);
  const element = player.engine?.video as unknown as HTMLVideoElement | undefined;
  useEffect(() => {
    // Before `open` and after `release` there is no engine.
    if (!element) return;
    Object.assign(element.style, { width: '100%', height: '100%', objectFit: fit });
    (place.current as unknown as HTMLElement).append(element);
    return () => element.remove();
  }, [element, fit]);
  return <View ref={place} pointerEvents="none" style={style} />;
});
