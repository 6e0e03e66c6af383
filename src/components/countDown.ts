/** Tells every second how many are left, at last 0. Answers how to stop it. */
export function countDown(seconds: number, onSecond: (left: number) => void) {
  let left = seconds;
  const timer = setInterval(() => {
    left -= 1;
    if (left <= 0) clearInterval(timer);
    onSecond(left);
  }, 1000);
  return () => clearInterval(timer);
}
