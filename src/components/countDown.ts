/**
 * Tells every second how many are left, at last 0. Answers how to stop it. It goes by the clock: a
 * phone that sleeps runs no timers.
 */
export function countDown(seconds: number, onSecond: (left: number) => void) {
  const end = Date.now() + seconds * 1000;
  const timer = setInterval(() => {
    const left = Math.max(0, Math.round((end - Date.now()) / 1000));
    if (!left) clearInterval(timer);
    onSecond(left);
  }, 1000);
  return () => clearInterval(timer);
}
