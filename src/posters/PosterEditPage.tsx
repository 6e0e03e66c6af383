import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../components/ActivityIndicator';
import type { HostProps } from '../components/HostScreen';
import { Icon } from '../components/Icon';
import { NavBar } from '../components/NavBar';
import { Press } from '../components/Press';
import { RetryLine } from '../components/RetryLine';
import { COLORS } from '../components/theme';
import { useOpen, usePage } from '../navigation';
import { BackKey } from '../platform/BackKey';
import { Inert } from '../platform/Inert';
import { Text } from '../platform/Text';
import { CodeSheet } from './code/CodeSheet';
import { useCodeSources } from './code/useCodeSources';
import { EditedPoster } from './editor/EditedPoster';
import { EditorContext, type Editor } from './editor/EditorContext';
import { PosterEditStore } from './editor/PosterEditStore';
import { textSlots, type TextName, type TextSlot } from './editor/textSlots';
import { useBackground } from './editor/useBackground';

interface Props extends HostProps {
  /** Of the template. */
  selectIndex: number;
}

/** Here an adviser makes a poster of his own. */
export const PosterEditPage = observer(({ navigator, selectIndex }: Props) => {
  const page = usePage();
  const [store] = useState(() => new PosterEditStore(selectIndex, page));
  useEffect(() => void store.load(), [store]);
  const editor = useEditing(store, navigator);
  const sources = useCodeSources(store.code, navigator);
  const { showPreview, posterLoading, isUploading, SavePoster } = store;
  return (
    <View style={[styles.page, showPreview && styles.preview]}>
      {showPreview ? (
        <PreviewBar store={store} />
      ) : (
        <NavBar title="编辑海报" navigator={navigator} />
      )}
      <ScrollView style={styles.scroll}>
        {!showPreview && (
          <View style={styles.actions}>
            <Action name="预览" onPress={editor.PreviewPoster} />
            <Action name="保存" onPress={() => void SavePoster()} />
          </View>
        )}
        {store.canvas.status === 'failed' && (
          <View style={styles.failure}>
            <RetryLine message="图片加载失败" onRetry={store.canvas.retry} />
          </View>
        )}
        <Inert isInert={showPreview} style={styles.poster}>
          <EditorContext value={editor}>
            <EditedPoster />
          </EditorContext>
        </Inert>
      </ScrollView>
      <ActivityIndicator
        toast
        animating={posterLoading || isUploading}
        text={isUploading ? '正在上传海报...' : '正在生成海报...'}
      />
      <CodeSheet code={store.code} sources={Object.values(sources)} />
    </View>
  );
});

function useEditing(store: PosterEditStore, navigator: Props['navigator']): Editor {
  const open = useOpen(navigator);
  return {
    store,
    _choosePhoto: useBackground(store, navigator),
    PreviewPoster: () => {
      if (!store.hasBackground()) return;
      void store.code.fill();
      if (store.film) open('FullScreenVideoPlayer', { playUrl: store.film.FilePath });
      else store.enterPreview();
    },
    edit: (name: TextName) => {
      const { hint, color, isVertical }: TextSlot = textSlots[name];
      const text = store.texts[name];
      open('TextEditPage', {
        defaultValue: text,
        placeholder: name === 'tp2DescriptionText' ? '描述(可编辑)' : text,
        posterPlaceholder: hint,
        isShowColorBoard: !!color,
        isNeedDeleteLine: isVertical,
        getDetail: (entered, chosen) => store.write(name, entered, chosen),
      });
    },
  };
}

const Action = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Press style={styles.action} onPress={onPress}>
    <Text style={styles.actionText}>{name}</Text>
  </Press>
);

const PreviewBar = ({ store }: { store: PosterEditStore }) => (
  <View style={styles.previewBar}>
    <BackKey
      onPress={() => {
        store.leavePreview();
        return true;
      }}
    />
    <Press aria-label="返回" style={styles.previewAction} onPress={store.leavePreview}>
      <Icon icon="0xe183" size={20} color="#fff" />
    </Press>
    <Press style={styles.previewAction} onPress={() => void store.SavePoster()}>
      <Text style={styles.previewText}>保存</Text>
    </Press>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#333' },
  preview: { backgroundColor: '#000' },
  scroll: { flex: 1 },
  actions: { height: 60, flexDirection: 'row', justifyContent: 'space-around' },
  action: { minWidth: 100, alignItems: 'center', justifyContent: 'center' },
  actionText: { fontSize: 22, color: '#fff' },
  failure: { marginBottom: 10, backgroundColor: COLORS.containerBg },
  poster: { marginHorizontal: 20, marginBottom: 20 },
  previewBar: {
    height: 40,
    marginHorizontal: 20,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  previewAction: { minWidth: 44, justifyContent: 'center' },
  previewText: { fontSize: 20, color: '#fff', textAlign: 'right' },
});
