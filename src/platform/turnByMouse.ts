/** A mouse that moves less than this has clicked. */
const CLICK_REACH = 8;
/** The part of a page that has to be pulled aside to turn it. */
const ENOUGH = 0.15;
/** A touch pad sends many small turns of the wheel. */
const PAUSE_MS = 300;
/** After that a page that has moved stands, where the browser doesn't tell. */
const STILL_MS = 150;

/** Lets the mouse turn pages that lie side by side: by pulling them, and by its wheel. */
export function turnByMouse(element: HTMLElement, width: number) {
  const listeners = new AbortController();
  const { signal } = listeners;
  let grip: { x: number; left: number } | undefined;
  let wasPulled = false;
  let turnedAt = 0;

  /** While it is pulled a page must not snap back to its place. */
  const snap = (type: 'none' | '') => (element.style.scrollSnapType = type);
  const pageAt = (left: number) => Math.round(left / width);
  const show = (page: number) => {
    const left = page * width - element.scrollLeft;
    if (left) element.scrollBy({ left, behavior: 'smooth' });
    else snap('');
  };

  const settle = () => !grip && snap('');
  let settling: ReturnType<typeof setTimeout>;
  const settleSoon = () => {
    clearTimeout(settling);
    settling = setTimeout(settle, STILL_MS);
  };

  const grab = ({ pointerType, button, clientX }: PointerEvent) => {
    wasPulled = false;
    if (pointerType === 'mouse' && button === 0) grip = { x: clientX, left: element.scrollLeft };
  };
  const pull = ({ clientX }: PointerEvent) => {
    if (!grip) return;
    const moved = grip.x - clientX;
    wasPulled ||= Math.abs(moved) > CLICK_REACH;
    if (!wasPulled) return;
    snap('none');
    element.scrollLeft = grip.left + moved;
  };
  const release = ({ clientX }: PointerEvent) => {
    if (grip && wasPulled) {
      const moved = grip.x - clientX;
      show(pageAt(grip.left) + (Math.abs(moved) > width * ENOUGH ? Math.sign(moved) : 0));
    }
    grip = undefined;
  };
  const turn = (event: WheelEvent) => {
    if (Math.abs(event.deltaX) > Math.abs(event.deltaY)) return;
    event.preventDefault();
    if (event.timeStamp - turnedAt < PAUSE_MS) return;
    turnedAt = event.timeStamp;
    show(pageAt(element.scrollLeft) + Math.sign(event.deltaY));
  };

  element.addEventListener('pointerdown', grab, { signal });
  window.addEventListener('pointermove', pull, { signal });
  window.addEventListener('pointerup', release, { signal });
  window.addEventListener('pointercancel', release, { signal });
  // The click that ends a pull means none of the keys.
  element.addEventListener('click', (event) => wasPulled && event.stopPropagation(), {
    signal,
    capture: true,
  });
  if ('onscrollend' in window) element.addEventListener('scrollend', settle, { signal });
  else element.addEventListener('scroll', settleSoon, { signal });
  element.addEventListener('wheel', turn, { signal });
  return () => listeners.abort();
}
