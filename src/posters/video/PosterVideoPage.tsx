/*
 * Shows the page where a film is put into a frame and saved as a video poster. One store is shared
 * by the poster, the save action, the notice of missing pictures and the code sheet, and the page
 * renders again when its posterLoading changes. Fetching for the code starts after mounting, and
 * the player is released at unmounting.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../../components/ActivityIndicator';
import type { HostProps } from '../../components/HostScreen';
import { NavBar } from '../../components/NavBar';
import { usePage } from '../../navigation';
import { CodeSheet } from '../code/CodeSheet';
import { useCodeSources } from '../code/useCodeSources';
import { MissingPictures } from '../canvas/MissingPictures';
import { PosterActions } from '../PosterActions';
import { PosterVideoStore } from './PosterVideoStore';
import { VideoPoster } from './VideoPoster';

interface Props extends HostProps {
  /** Of the frame. */
  selectIndex?: number;
}

/** Here an adviser puts a film of his own into a frame. */
export const PosterVideoPage = observer(({ navigator, selectIndex }: Props) => {
  const page = usePage();
  // The initialiser runs for the first render only, so a selectIndex that changes later does not
  // reach the store.
  const [store] = useState(() => new PosterVideoStore(selectIndex, page));
  useEffect(() => {
    void store.code._fetchData();
    // The method is handed over without its object, which works because the store binds its
    // methods.
    return store.release;
  }, [store]);
  const { album, article, trip, own } = useCodeSources(store.code, navigator);
  return (
    <View style={styles.page}>
      <NavBar title="海报视频" navigator={navigator} />
      <ScrollView style={styles.scroll}>
        <PosterActions actions={{ 保存: () => void store.SavePoster() }} />
        <MissingPictures canvas={store.canvas} />
        <View style={styles.poster}>
          <VideoPoster store={store} />
        </View>
      </ScrollView>
      <ActivityIndicator toast animating={store.posterLoading} text="正在生成视频..." />
      <CodeSheet code={store.code} sources={[album, article, trip, own]} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#333' },
  scroll: { flex: 1 },
  poster: { marginHorizontal: 20, marginBottom: 20 },
});
