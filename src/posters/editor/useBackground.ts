/*
 * Gives back a function that opens the material picker with the labels as they stood at the last
 * render and passes the choice to setBackground, which works detached because the store binds its
 * methods.
 */
import { useLoading } from '@/components/load/Loading';
import { useOpen, type Navigator } from '@/navigation';
import type { PosterEditStore } from './PosterEditStore';
import { fetchLabels } from './preparedLabels';

/** Has the adviser choose the background. */
export function useBackground({ setBackground }: PosterEditStore, navigator: Navigator) {
  const open = useOpen(navigator);
  const labels = useLoading(fetchLabels);
  return () =>
    open('MaterialPickerPage', { LabelInfoResult: labels.result, getPicture: setBackground });
}
