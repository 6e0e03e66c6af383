/*
 * The screen on which a film poster is composed, previewed and saved. It creates the store, starts
 * loading the code's data and shares that one store with the poster, the code sheet and the bars.
 * The store's showPreview switches between editing and preview, and posterLoading drives the
 * progress message.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import type { HostProps } from '@/components/HostScreen';
import { NavBar } from '@/components/NavBar';
import { useAskToLeave } from '@/components/useAskToLeave';
import { usePage } from '@/navigation';
import { Inert } from '@/platform/Inert';
import { MissingPictures } from '../canvas/MissingPictures';
import { CodeSheet } from '../code/CodeSheet';
import { useCodeSources } from '../code/useCodeSources';
import { PosterActions, PreviewBar } from '../PosterActions';
import type { LayoutName } from './layouts';
import { PosterVideoStore } from './PosterVideoStore';
import { FilmPoster } from './FilmPoster';

interface Props extends HostProps {
  /** Of the frame. */
  selectIndex?: number;
  /** Only the developer's page names one: the others are not offered to advisers. */
  layout?: LayoutName;
}

/** Here an adviser puts a film of his own into a frame. */
export const PosterVideoPage = observer(({ navigator, selectIndex, layout }: Props) => {
  const page = usePage();
  // The initializer runs once per mount, so later changes to selectIndex, page or layout do not
  // reach the store.
  const [store] = useState(() => new PosterVideoStore(selectIndex, page, layout));
  // The cleanup is handed over as a bare function, so release must work without being called on
  // the store. It runs when the page unmounts.
  useEffect(() => {
    void store.code._fetchData();
    return store.release;
  }, [store]);
  // What is being composed goes on without him.
  useAskToLeave(() => store.isUnsaved && !store.posterLoading);
  const { album, article, trip, own } = useCodeSources(store.code, navigator);
  const { showPreview } = store;
  // Used by both the preview bar and the action list.
  const save = () => void store.SavePoster();
  // In preview the other bar takes over, the actions disappear and the poster becomes inert, yet
  // it keeps its place in the tree and so stays mounted. Without a layout the spread adds nothing,
  // which leaves 保存 as the only action.
  return (
    <View style={[styles.page, showPreview && styles.preview]}>
      {showPreview ? (
        <PreviewBar onBack={store.leavePreview} onSave={save} />
      ) : (
        <NavBar title="海报视频" navigator={navigator} />
      )}
      <ScrollView style={styles.scroll}>
        {!showPreview && (
          <PosterActions actions={{ ...(layout && { 预览: store.PreviewPoster }), 保存: save }} />
        )}
        <MissingPictures canvas={store.canvas} />
        <Inert isInert={showPreview} style={styles.poster}>
          <FilmPoster store={store} />
        </Inert>
      </ScrollView>
      <ActivityIndicator toast animating={store.posterLoading} text="正在生成视频..." />
      <CodeSheet code={store.code} sources={[album, article, trip, own]} />
    </View>
  );
});

/**
 * The side margins of 20 match WIDTH, which is the window's width less 40; change them together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#333' },
  preview: { backgroundColor: '#000' },
  scroll: { flex: 1 },
  poster: { marginHorizontal: 20, marginBottom: 20 },
});
