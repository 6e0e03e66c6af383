import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { List } from '@/components/list';
import { Picker, type PickerOption } from '@/components/picker';
import { RetryLine } from '@/components/RetryLine';
import { Switch } from '@/components/Switch';
import { SPACE } from '@/components/theme';
import { categorys, NO_FOLDER, type VideoUploadStore } from './VideoUploadStore';

interface Props {
  store: VideoUploadStore;
}

/** What kind of film it is, and where it stands. */
export const Facts = observer(({ store }: Props) => (
  <List style={styles.list}>
    <List.Item
      extra={
        <Switch
          label="是否允许下载"
          isOn={store.canDown}
          onChange={(canDown) => store.edit({ canDown })}
        />
      }
    >
      是否允许下载
    </List.Item>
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
      <List.Item arrow="horizontal">分类</List.Item>
    </Picker>
    {store.folderList.length > 0 && <Folder store={store} />}
    {store.folders.failure && (
      <RetryLine message={store.folders.failure} onRetry={() => void store.folders.reload()} />
    )}
  </List>
));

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
      <List.Item arrow="horizontal">文件夹</List.Item>
    </Picker>
  );
});

const styles = StyleSheet.create({ list: { marginTop: SPACE.s } });
