import type { Navigator } from '@/navigation';
import { pageFramework } from '@/messaging/pageFramework';

/** Closes the page of a view whose work is done. */
export function goBack(navigator?: Pick<Navigator, 'pop'>) {
  if (navigator) navigator.pop();
  else pageFramework.back();
}
