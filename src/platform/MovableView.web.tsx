import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { MovableViewProps } from './MovableView';

export type * from './MovableView';

export function MovableView({ ref, style, children }: MovableViewProps) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    move({ x, y, scale }, ms = 0) {
      const element = view.current as unknown as HTMLElement;
      element.style.transition = ms ? `transform ${ms}ms ease-out` : 'none';
      element.style.transform = `translate(${x}px, ${y}px) scale(${scale})`;
    },
  }));
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
