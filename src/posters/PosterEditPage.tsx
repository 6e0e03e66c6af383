/*
 * Lets an adviser edit a poster made from a chosen template, preview it and save it. One store
 * holds the texts, background, code and canvas, and the editor object passes it down through a
 * context together with the actions that open other pages. Preview is a mode of this same page:
 * the bars change and the poster stops taking touches, but it stays mounted on the same canvas.
 * Saving can be started from either mode.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import type { HostProps } from '@/components/HostScreen';
import { NavBar } from '@/components/NavBar';
import { useAskToLeave } from '@/components/useAskToLeave';
import { useOpen, usePage } from '@/navigation';
import { Inert } from '@/platform/Inert';
import { MissingPictures } from './canvas/MissingPictures';
import { CodeSheet } from './code/CodeSheet';
import { useCodeSources } from './code/useCodeSources';
import { EditedPoster } from './editor/EditedPoster';
import { EditorContext, type Editor } from './editor/EditorContext';
import { PosterEditStore } from './editor/PosterEditStore';
import { textSlots, type TextName, type TextSlot } from './editor/textSlots';
import { useBackground } from './editor/useBackground';
import { PosterActions, PreviewBar } from './PosterActions';

interface Props extends HostProps {
  /** Of the template. */
  selectIndex: number;
}

/** Here an adviser makes a poster of his own. */
export const PosterEditPage = observer(({ navigator, selectIndex }: Props) => {
  const page = usePage();
  // The template's index is read only here, on the first render; another index needs a new page.
  const [store] = useState(() => new PosterEditStore(selectIndex, page));
  useEffect(() => void store.load(), [store]);
  // Passed as a function, so that the question is put to the store's state at that moment and not
  // to a value from an earlier render.
  useAskToLeave(() => store.isUnsaved);
  const editor = useEditing(store, navigator);
  const sources = useCodeSources(store.code, navigator);
  // These are read during render so that the observer draws again when they change. SavePoster is
  // later called apart from the store, so it must stay bound to it.
  const { showPreview, posterLoading, isUploading, SavePoster } = store;
  return (
    <View style={[styles.page, showPreview && styles.preview]}>
      {showPreview ? (
        <PreviewBar onBack={store.leavePreview} onSave={() => void SavePoster()} />
      ) : (
        <NavBar title="编辑海报" navigator={navigator} />
      )}
      <ScrollView style={styles.scroll}>
        {!showPreview && (
          <PosterActions actions={{ 预览: editor.PreviewPoster, 保存: () => void SavePoster() }} />
        )}
        <MissingPictures canvas={store.canvas} />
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

/**
 * Calls hooks itself, so it has to run on every render and never behind a condition. The object it
 * returns is new each time, which makes readers of the context render again along with the page.
 */
function useEditing(store: PosterEditStore, navigator: Props['navigator']): Editor {
  const open = useOpen(navigator);
  return {
    store,
    _choosePhoto: useBackground(store, navigator),
    PreviewPoster: () => {
      // Without a background nothing further happens: no code is filled in and no preview opens.
      if (!store.hasBackground()) return;
      // Not waited for, so the preview opens at once and the code may turn up on the poster a
      // little later.
      void store.code.fill();
      // A film goes to the full-screen player and leaves this page's mode as it was; only a
      // picture turns the page itself into a preview.
      if (store.film) open('FullScreenVideoPlayer', { playUrl: store.film.FilePath });
      else store.enterPreview();
    },
    edit: (name: TextName) => {
      const { hint, color, isVertical }: TextSlot = textSlots[name];
      // Read at the press, so the text page starts with what the poster says now.
      const text = store.texts[name];
      open('TextEditPage', {
        defaultValue: text,
        placeholder: name === 'tp2DescriptionText' ? '描述(可编辑)' : text,
        posterPlaceholder: hint,
        isShowColorBoard: !!color,
        isNeedDeleteLine: isVertical,
        // The way back from the text page: what was entered and chosen is written to the slot
        // whose name was held since the press.
        getDetail: (entered, chosen) => store.write(name, entered, chosen),
      });
    },
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#333' },
  preview: { backgroundColor: '#000' },
  scroll: { flex: 1 },
  poster: { marginHorizontal: 20, marginBottom: 20 },
});
