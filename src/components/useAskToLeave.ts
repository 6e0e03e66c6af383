/*
 * Registers a back handler on the current page that asks before work is lost; without a page it
 * does nothing.
 */
import { useEffect } from 'react';
import { componentTexts } from '@/i18n/componentTexts';
import { usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import { useLatest } from '@/platform/useLatest';

/** Where minutes of work stand, whoever goes back is asked first. */
export function useAskToLeave(isWorth: () => boolean) {
  const page = usePage();
  const latest = useLatest(isWorth);
  useEffect(
    () =>
      page?.onBack(() => {
        // Asked at the moment of going back, through the ref, so the handler needs no new
        // registration when isWorth changes.
        if (!latest.current()) return false;
        Alert.alert('', componentTexts.leave_question, [
          { text: componentTexts.leave_stay, style: 'cancel' },
          { text: componentTexts.leave_go, style: 'destructive', onPress: () => page.pop() },
        ]);
        return true;
      }),
    [page, latest],
  );
}
