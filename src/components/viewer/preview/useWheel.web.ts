import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';
import type { OnWheel } from './useWheel';

export type * from './useWheel';

/** Hears the mouse wheel and the two fingers on a touch pad, which would else scale the page. */
export function useWheel(view: RefObject<View | null>, onWheel: OnWheel) {
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const turn = (event: WheelEvent) => {
      event.preventDefault();
      const { left, top, width, height } = element.getBoundingClientRect();
      onWheel(event.ctrlKey ? 10 * event.deltaY : event.deltaY, {
        x: event.clientX - left - width / 2,
        y: event.clientY - top - height / 2,
      });
    };
    element.addEventListener('wheel', turn, { passive: false });
    return () => element.removeEventListener('wheel', turn);
  }, [view, onWheel]);
}
