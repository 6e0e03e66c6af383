/*
 * Shows the download switch, the category and the folder of a film, reading each value from the
 * store and writing each choice back through `store.edit`, which also marks the form as edited.
 * The folder picker appears once the list has arrived with at least one folder. A failed load
 * shows a line that asks for the folders again.
 */
import { observer } from 'mobx-react-lite';
import { FormCard } from '@/components/form/FormCard';
import { PRESSED } from '@/components/form/formRows';
import { ListItem } from '@/components/list';
import { Picker, type PickerOption } from '@/components/picker';
import { RetryLine } from '@/components/RetryLine';
import { Switch } from '@/components/Switch';
import { categorys, NO_FOLDER, type VideoUploadStore } from './VideoUploadStore';

interface Props {
  store: VideoUploadStore;
}

/** What kind of film it is, and where it stands. */
export const Facts = observer(({ store }: Props) => (
  <FormCard>
    <ListItem
      extra={
        <Switch
          label="是否允许下载"
          isOn={store.canDown}
          onChange={(canDown) => store.edit({ canDown })}
        />
      }
    >
      是否允许下载
    </ListItem>
    <Picker
      title="类别"
      cols={1}
      data={categorys}
      value={[store.category.value]}
      format={() => store.category.label}
      onChange={([value]) =>
        store.edit({ category: categorys.find((one) => one.value === value)! })
      }
    >
      <ListItem {...PRESSED}>分类</ListItem>
    </Picker>
    {store.folderList.length > 0 && <Folder store={store} />}
    {store.folders.failure && (
      <RetryLine message={store.folders.failure} onRetry={() => void store.folders.reload()} />
    )}
  </FormCard>
));

/**
 * "不选择" is an ordinary entry with the value -1, since an undefined `folderID` means that the
 * adviser has not chosen yet. The store turns -1 into null only when it builds the save request.
 */
const Folder = observer(({ store }: Props) => {
  const folders: PickerOption[] = store.folderList.map(({ ID, Name }) => ({
    value: ID,
    label: Name,
  }));
  return (
    <Picker
      title="文件夹"
      cols={1}
      data={[...folders, { value: NO_FOLDER, label: '不选择' }]}
      value={[store.shownFolder ?? NO_FOLDER]}
      onChange={([folderID]) => store.edit({ folderID: Number(folderID) })}
    >
      <ListItem {...PRESSED}>文件夹</ListItem>
    </Picker>
  );
});
