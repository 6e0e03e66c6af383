import { Keyboard } from 'react-native';
import { lastPress } from './lastPress';

/** Lower than any keyboard. A browser's own bars come and go, too. */
const LEAST = 100;

/** A browser only tells how much of the page can be seen. */
export function onKeyboard(listener: (top?: number) => void): () => void {
  const { visualViewport: seen } = window;
  if (!seen) return () => undefined;
  const tell = () => {
    const isOpen = seen.scale === 1 && window.innerHeight - seen.height > LEAST;
    listener(isOpen ? seen.offsetTop + seen.height : undefined);
  };
  seen.addEventListener('resize', tell);
  seen.addEventListener('scroll', tell);
  return () => {
    seen.removeEventListener('resize', tell);
    seen.removeEventListener('scroll', tell);
  };
}

/** Puts the keyboard on the screen away. Who works with a mouse has none, and types on. */
export function hideKeyboard() {
  if (!lastPress.isByMouse) Keyboard.dismiss();
}

const WRITTEN_IN = 'input, textarea, [contenteditable], [aria-modal]';
const PRESSED = 'a, button, [tabindex="0"]';

/**
 * Tells of letters that are typed while no field is in use: if one gets the focus now, the browser
 * writes them there. Tells of the enter key, too, unless it presses something. Answers how to stop that.
 */
export function onStrayKey(listener: (isEnter: boolean) => void): () => void {
  const hear = (event: KeyboardEvent) => {
    const at = event.target as Element;
    const isEnter = event.key === 'Enter' && !at.closest(PRESSED);
    const isLetter = event.key.length === 1 && event.key !== ' ';
    const isCommand = event.ctrlKey || event.metaKey || event.altKey;
    if ((isEnter || isLetter) && !isCommand && !at.closest(WRITTEN_IN)) listener(isEnter);
  };
  document.addEventListener('keydown', hear);
  return () => document.removeEventListener('keydown', hear);
}
