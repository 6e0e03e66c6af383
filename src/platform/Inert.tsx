import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  /** Only to be looked at: what is in it answers neither fingers nor keyboards nor screen readers. */
  isInert: boolean;
}

export function Inert({ isInert, ...props }: Props) {
  const view = useRef<View & Partial<HTMLElement>>(null);
  // The toolkit would not hand it on, and only browsers have it.
  useLayoutEffect(() => void view.current?.toggleAttribute?.('inert', isInert), [isInert]);
  return (
    <View ref={view} pointerEvents={isInert ? 'none' : 'auto'} aria-hidden={isInert} {...props} />
  );
}
