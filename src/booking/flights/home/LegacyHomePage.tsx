/*
 * Composes the home page and owns its state: a store for the search and its history, the feeds for
 * everything else, and two switches for the header and the history sheet. Both objects are made
 * once, loaded when the page mounts and closed when it goes. The parts below get data and
 * callbacks and leave the navigation to this page, except the search form and the header, which
 * receive the navigator. The header, the cookie notice and the history sheet stand outside the
 * scroll view and so do not move with it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HistorySheet } from '@/booking/common/show/HistorySheet';
import type { HostProps } from '@/components/HostScreen';
import { openLink } from '@/components/openLink';
import { COLORS } from '@/components/theme';
import { domain } from '@/globals';
import { useOpen } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { FlightSearchStore } from '../search/FlightSearchStore';
import { EcPopup } from './EcPopup';
import { FlashSales } from './FlashSales';
import { HomeBanners } from './HomeBanners';
import { HomeFeeds } from './HomeFeeds';
import { HomeHeader } from './HomeHeader';
import { AdviserServices, FlightServices, HomeTiles } from './HomeLinks';
import { HomeSearch, type HandedOn } from './HomeSearch';
import { Recommendations } from './Recommendations';

/** Scrolled so far, the pictures have gone from under the header. */
const PICTURES_END = 110;

/** What travellers saw first: flights, and all that the mobile website has for them. */
export const LegacyHomePage = observer(({ navigator, ...handedOn }: HostProps & HandedOn) => {
  // Made by a function that React calls for the first render, so later renders keep the same store
  // and do not create another. The same goes for the feeds.
  const [store] = useState(() => new FlightSearchStore({ isPrivate: true }));
  const [feeds] = useState(() => new HomeFeeds());
  // Set from the scroll position: at 110 it is still false, just beyond it true. Setting the value
  // it already has changes nothing on the page, so the frequent scroll events cost little.
  const [isOverTexts, setIsOverTexts] = useState(false);
  const [isHistoryOpen, setIsHistoryOpen] = useState(false);
  const open = useOpen(navigator);
  // Neither dependency ever changes, so this runs once for a mounted page. The history and the
  // feeds load side by side, and no failure of a feed holds up the search.
  useEffect(() => {
    void store.getHistory();
    feeds.load();
    analytics({ AccessURL: '首页', PageTypeCode: 'I', PageFunctionCode: 'CX' });
    // Both have to be closed here: their requests would otherwise outlive the page.
    return () => {
      store.close();
      feeds.close();
    };
  }, [store, feeds]);

  // Nothing is put between the address and the path, which is why the paths in the link tables
  // begin without a slash.
  const openPage = (path: string) => open('CustomWebView', { url: `${domain}${path}` });
  const closeHistory = () => setIsHistoryOpen(false);
  return (
    <View style={styles.page}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setIsOverTexts(nativeEvent.contentOffset.y > PICTURES_END)}
      >
        <HomeBanners
          ads={feeds.carouselData}
          onOpen={({ link, title }) =>
            openLink(link, (url) => open('CustomWebView', { url, showNavBar: true, title }))
          }
        />
        <View style={styles.form}>
          <HomeSearch navigator={navigator} store={store} handedOn={handedOn} />
        </View>
        <FlightServices onOpen={openPage} onHistory={() => setIsHistoryOpen(true)} />
        {feeds.secondKillLists.length > 0 && (
          <FlashSales sales={feeds.secondKillLists} onOpen={openPage} />
        )}
        <HomeTiles onOpen={openPage} onHotels={() => open('HotelSearchPage')} />
        <AdviserServices onOpen={openPage} />
        <Recommendations feeds={feeds} onOpen={openPage} />
      </ScrollView>
      <HomeHeader
        navigator={navigator}
        isOverTexts={isOverTexts}
        onSearch={() => openPage('destinationSearch/index/')}
      />
      <EcPopup />
      <HistorySheet
        visible={isHistoryOpen}
        texts={store.historyTexts}
        onChoose={(index) => {
          // The index counts in `store.historyTexts`, which the sheet got from the same store:
          // both have to keep the same order. The sheet closes first, so that the filled form is
          // in view.
          closeHistory();
          store.setCurrentHistory(index);
        }}
        onClear={store.clearHistory}
        onClose={closeHistory}
      />
    </View>
  );
});

/**
 * The banners are 200 high, so with -36 this block begins at 200 - 36 = 164. A change of the one
 * height moves the other along.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.containerBg },
  // Lies over the end of the pictures.
  form: { marginTop: -36 },
});
