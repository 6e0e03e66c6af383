/*
 * Shows a searchable list of articles or of travel plans. The page's type picks an entry of
 * `kinds`, which supplies the texts, covers and page addresses, while a store made once per page
 * holds the list and the search words. Pressing a row asks the server for a QR code that leads to
 * that row's page. The reply then goes to the caller with a city name added, and the page closes.
 */
import { reaction } from 'mobx';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { SearchField } from '@/components/input';
import { PagedListView } from '@/components/load/PagedListView';
import { useAsk } from '@/components/load/useSubmit';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { StateView } from '@/components/StateView';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { usePage } from '@/navigation';
import { answerOf } from '@/net/answers';
import type { RestReply } from '@/net/facade';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';
import { ArticleTripStore, kinds } from './ArticleTripStore';
import type { ArticleTripItem } from './records';
import { createRoute } from './requests';

interface Props extends HostProps {
  type: keyof typeof kinds;
  GetQRCode?: (reply: RestReply<{ QRCode?: string }> & { Name: string | null }) => void;
}

/** Of the places that an article or a plan is about, 1 is a city. */
const CITY = 1;
const END = '没有更多了...';

/**
 * The first area of type 1 gives the name. No areas, no city among them and an empty name all give
 * null.
 */
const cityOf = ({ AreaLists }: ArticleTripItem) =>
  AreaLists?.find(({ ReferTypeID }) => ReferTypeID === CITY)?.DisplayName || null;

/**
 * A reply without a code becomes null, so a reply that does come back has a code in it.
 */
async function codeOf(Url: string) {
  const reply = await answerOf(() => createRoute({ Url, CreateQRCode: true }));
  return reply.Result?.QRCode ? reply : null;
}

/** Has the adviser choose an article or a travel plan, and hands over a QR code that leads there. */
export function ArticleTripPickerPage({ navigator, type, GetQRCode }: Props) {
  const kind = kinds[type];
  const page = usePage()!;
  // The initializer runs on the first drawing only, so the rows and the search words outlive later
  // drawings.
  const [store] = useState(() => new ArticleTripStore(type));
  const ask = useAsk({
    loading: '正在生成二维码...',
    failure: '二维码生成失败，请稍后再试!',
  });
  useEffect(() => {
    void store.Articles.reload();
    // Speaks up only when `hasNone` turns true while this page is on top. The disposer that
    // `reaction` returns serves as the effect's cleanup, so nothing is watched once the page has
    // gone.
    return reaction(
      () => store.hasNone,
      (hasNone) => hasNone && page.onTop && Alert.alert('', kind.none),
    );
  }, [store, page, kind]);

  const choose = (item: ArticleTripItem) =>
    ask(
      () => codeOf(kind.page(item.ID)),
      (reply) => {
        // The caller hears of the choice before the page goes. `Name` is null for an item without
        // a city, so the caller has to expect that.
        GetQRCode?.({ ...reply, Name: cityOf(item) });
        page.pop();
      },
    );
  return (
    <HostScreen title={kind.title} leftIcon="0xe183" navigator={navigator}>
      <View style={styles.search}>
        <SearchField placeholder={kind.placeholder} onSearch={store.search} />
      </View>
      <PagedListView
        list={store.Articles}
        loading="正在加载文章"
        empty={<StateView state="notFound" text={END} />}
        end={END}
        keyExtractor={({ ID }) => String(ID)}
        renderItem={({ item }) => (
          <Row
            title={item.Title}
            cover={kind.cover(item.CoverImagePath)}
            onPress={() => void choose(item)}
          />
        )}
      />
    </HostScreen>
  );
}

interface RowProps {
  title?: string;
  cover: string;
  onPress: () => void;
}

const Row = ({ title, cover, onPress }: RowProps) => (
  <Press style={styles.row} onPress={onPress}>
    <Photo uri={cover} style={styles.cover} />
    <Text numberOfLines={2} style={styles.title}>
      {title}
    </Text>
  </Press>
);

const styles = StyleSheet.create({
  search: { padding: SPACE.s, backgroundColor: '#E6E6E6' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#fff',
    borderBottomWidth: 1,
    borderColor: COLORS.listBorder,
  },
  cover: { width: 90, height: 70, margin: SPACE.s },
  title: { ...TEXT.body, flex: 1, marginRight: SPACE.s },
});
