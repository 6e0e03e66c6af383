import { useLoading } from '@/components/load/Loading';
import { useAsk } from '@/components/load/useSubmit';
import { useOpen, type Navigator } from '@/navigation';
import type { MaterialLabelInfo } from '../records';
import { labelInfoGetAll } from '../requests';
import type { PosterEditStore } from './PosterEditStore';
import { preparedLabels } from './preparedLabels';

/** Has the adviser choose the background. */
export function useBackground({ setBackground }: PosterEditStore, navigator: Navigator) {
  const open = useOpen(navigator);
  const ask = useAsk({ endsAtBack: true });
  const labels = useLoading(async (signal) => {
    const reply = await labelInfoGetAll({}, signal);
    return reply && preparedLabels(reply);
  });

  const openLibrary = (LabelInfoResult: MaterialLabelInfo) =>
    open('MaterialPickerPage', { LabelInfoResult, getPicture: setBackground });

  /** Without labels the library still offers the phone's album. */
  const loadAgain = async (): Promise<MaterialLabelInfo> => {
    await labels.reload();
    return labels.result ?? {};
  };

  return () => (labels.result ? openLibrary(labels.result) : void ask(loadAgain, openLibrary));
}
