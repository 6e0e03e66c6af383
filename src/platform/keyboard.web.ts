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
