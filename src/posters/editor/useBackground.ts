import { useLoading } from '../../components/load/Loading';
import { useSubmit } from '../../components/load/useSubmit';
import { useOpen, type Navigator } from '../../navigation';
import { Alert } from '../../platform/Alert';
import type { MaterialLabelInfo } from '../records';
import { labelInfoGetAll } from '../requests';
import { useAlbum } from '../useAlbum';
import { preparedLabels } from './preparedLabels';
import type { PosterEditStore } from './PosterEditStore';

/** Has the adviser choose the background: from the agency's library, or the phone where there is none. */
export function useBackground({ setBackground }: PosterEditStore, navigator: Navigator) {
  const open = useOpen(navigator);
  const album = useAlbum();
  const submit = useSubmit();
  const labels = useLoading(async (signal) => {
    const reply = await labelInfoGetAll({}, signal);
    return reply && preparedLabels(reply);
  });

  const openLibrary = (LabelInfoResult: MaterialLabelInfo) =>
    open('MaterialPickerPage', { LabelInfoResult, getPicture: setBackground });

  const offerAlbum = () =>
    Alert.alert('素材库加载失败', '是否从手机相册选取图片？', [
      { text: '取消', style: 'cancel' },
      { text: '确定', onPress: () => void album(setBackground) },
    ]);

  return () => {
    if (labels.result) {
      openLibrary(labels.result);
      return;
    }
    const loadAgain = async () => {
      await labels.reload();
      return { library: labels.result };
    };
    void submit(loadAgain, ({ library }) => (library ? openLibrary(library) : offerAlbum()));
  };
}
