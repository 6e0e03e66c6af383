const WRITTEN_IN = 'input, textarea, [contenteditable]';

export const isTyping = () => !!document.activeElement?.matches(WRITTEN_IN);

/** What whoever uses a keyboard or a screen reader is at. */
export function focusedView(): unknown {
  const element = document.activeElement;
  // To come back to an input would call up the phone's keyboard.
  return element === document.body || element?.matches(WRITTEN_IN) ? undefined : element;
}

/** Leads him to the first of these that is there, unless he has gone on by himself. */
export function leadFocus(...views: unknown[]) {
  const now = document.activeElement;
  if (now && now !== document.body && !now.closest('[aria-hidden="true"]')) return;
  const element = (views as (HTMLElement | null | undefined)[]).find((one) => one?.isConnected);
  if (!element) return;
  if (!element.hasAttribute('tabindex')) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}
