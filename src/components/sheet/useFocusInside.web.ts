import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

const REACHED_BY_TAB = 'a[href], button, input, textarea, [tabindex="0"]';

/** Keeps the keyboard inside an open sheet, and gives it back to where it was afterwards. */
export function useFocusInside(panel: RefObject<View | null>, visible: boolean) {
  useEffect(() => {
    const element = panel.current as unknown as HTMLElement | null;
    if (!visible || !element) return;
    const before = document.activeElement;
    if (!element.contains(before)) {
      // A wheel turns by the arrow keys at once; an input would call up the phone's keyboard.
      const first = element.querySelector<HTMLElement>('[role="slider"]') ?? element;
      first.focus({ preventScroll: true });
    }

    const stayInside = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return;
      const stops = [...element.querySelectorAll<HTMLElement>(REACHED_BY_TAB)];
      const [edge, other] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
      if (event.target !== edge && event.target !== element) return;
      event.preventDefault();
      other?.focus();
    };
    element.addEventListener('keydown', stayInside);
    return () => {
      element.removeEventListener('keydown', stayInside);
      const now = document.activeElement;
      if (now === document.body || element.contains(now))
        (before as HTMLElement | null)?.focus?.({ preventScroll: true });
    };
  }, [panel, visible]);
}
