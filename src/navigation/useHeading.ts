import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import { focusedView, leadFocus } from '@/platform/focus';
import type { TextElement } from '@/platform/Text';
import { TRANSITION_MS } from './Navigator';
import { usePage } from './Page';

/**
 * For the heading of a page: the focus of keyboards and screen readers comes to it when the page
 * opens, and back to what was pressed when the page shows again.
 */
export function useHeading() {
  const heading = useRef<TextElement>(null);
  const page = usePage();
  useEffect(() => {
    if (!page) return undefined;
    let pressed: unknown;
    let arrival: ReturnType<typeof setTimeout>;
    const stop = reaction(
      () => page.onTop,
      (onTop) => {
        clearTimeout(arrival);
        if (onTop) arrival = setTimeout(() => leadFocus(pressed, heading.current), TRANSITION_MS);
        else pressed = focusedView();
      },
      { fireImmediately: true },
    );
    return () => {
      stop();
      clearTimeout(arrival);
    };
  }, [page]);
  return heading;
}
