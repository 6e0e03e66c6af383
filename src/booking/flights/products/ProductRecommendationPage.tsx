/*
 * Lets the user pick a day, a package and a number for one travel product, and hands the choice
 * back to whoever opened the page. A `ProductRecommendationStore` made here holds the state: the
 * page opens it, the sections for days and packages read from it and report presses to it. Each
 * section is an observer, so it is drawn again by itself when its part changes. The button at the
 * bottom closes the page and passes on the selection with a snapshot, from which a later visit can
 * start.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BundleOffer, SelectedPackage } from '@/booking/common/products/bundleOffers';
import { showDetail } from '@/booking/common/products/showDetail';
import { BarButton } from '@/booking/common/show/BarButton';
import { Block } from '@/booking/common/show/Block';
import { BottomBar } from '@/booking/common/show/BottomBar';
import { StarRating } from '@/booking/common/show/StarRating';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { CardRow, FormCard, Inside } from '@/components/form/FormCard';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import type { Loading } from '@/components/load/Loading';
import { Press } from '@/components/Press';
import { RetryLine } from '@/components/RetryLine';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { dayOf } from '@/i18n/times';
import { usePage } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { priceCalendarApi } from '@/pickers';
import { Text } from '@/platform/Text';
import { PackageRow } from './PackageRow';
import { ProductRecommendationStore, type RecommendStore } from './ProductRecommendationStore';
import { SalesDays } from './SalesDays';

interface Props extends HostProps {
  travelProduct: BundleOffer;
  /** What it handed over before, perhaps for another product. */
  store?: RecommendStore;
  /** Told once, when the page has closed. Nothing, or a number of 0: the order shall not have it. */
  confirm?: (selected: SelectedPackage | null, store: RecommendStore) => void;
}

/** Adds something to do at the destination to an order of flights: which package, when and how many. */
export const ProductRecommendationPage = observer((props: Props) => {
  const { travelProduct, confirm, navigator } = props;
  // The page has to be opened through the navigation, as `handOver` answers through this.
  const page = usePage()!;
  // Made once, on the first drawing; later changes of the props don't replace it.
  const [store] = useState(() => new ProductRecommendationStore(travelProduct, props.store));
  // What `open` returns is handed to React as the clean-up, so it runs when the page goes away.
  // The store stays the same, so drawing again doesn't open it again.
  useEffect(() => {
    analytics({ AccessURL: '产品推荐', PageTypeCode: 'I', PageFunctionCode: 'OT' });
    return store.open();
  }, [store]);

  const handOver = () => {
    // Read at the press and not in the callback, which runs after the page has closed. The button
    // is disabled while the store loads, so no choice is handed over halfway.
    const { selected, snapshot } = store;
    page.answer(() => confirm?.(selected, snapshot));
  };
  return (
    <HostScreen title={travelProduct.RecommendRuleName} navigator={navigator}>
      <ScrollView style={styles.fill} contentContainerStyle={styles.end}>
        <Product product={travelProduct} />
        <Days store={store} />
        <Packages store={store} />
      </ScrollView>
      <BottomBar>
        <BarButton
          main
          wide
          disabled={store.isLoading}
          text={locale.booking_determine}
          onPress={handOver}
        />
      </BottomBar>
    </HostScreen>
  );
});

/**
 * The level is halved for the stars: 9 gives 4.5.
 */
const Product = observer(({ product }: { product: BundleOffer }) => (
  <Block>
    <Text style={styles.name}>{product.Name}</Text>
    <View style={styles.level}>
      <Text style={TEXT.note}>{locale.booking_recommended}</Text>
      <StarRating starNumber={product.RecommendLevel / 2} />
      <Press role="link" style={styles.link} onPress={() => showDetail(product.ID)}>
        <Text style={styles.linkText}>{locale.flights_offerDetail}</Text>
      </Press>
    </View>
  </Block>
));

interface SectionProps {
  store: ProductRecommendationStore;
}

const Days = observer(({ store }: SectionProps) => {
  const { travelProduct, days, day } = store;
  // The calendar runs from the store's first day to the end of the product's validity, or gets
  // `null` where that is empty. Store methods are passed on without their object here, as they are
  // to `SalesDays`, so they have to work without being called on the store.
  const openCalendar = () =>
    priceCalendarApi.showCalendar(
      dayOf(store.firstDay),
      dayOf(travelProduct.EffectiveEnd) || null,
      true,
      store.getPPSalesUnitByCondition,
      null,
      store.getPPSalesUnits,
    );
  return (
    <FormCard>
      <CardRow onPress={openCalendar}>
        <Text style={styles.heading}>{locale.booking_dayOfUse}</Text>
      </CardRow>
      <Inside first>
        <Loaded list={days} none={locale.booking_noDayOnSale}>
          <SalesDays days={store.salesDayItems} day={day} onPick={store.getProductPricingByID} />
        </Loaded>
      </Inside>
    </FormCard>
  );
});

/** They belong to a day: without one there are none. */
const Packages = observer(({ store }: SectionProps) =>
  store.salesDayItems.length ? (
    <Block title={locale.booking_packages}>
      <Loaded list={store.packages} none={locale.booking_noPackageOnSale}>
        {store.PPSalesUnits.map((one) => (
          <PackageRow key={one.Code} data={one} onPick={(Qty) => store.pick(one, Qty)} />
        ))}
      </Loaded>
    </Block>
  ) : null,
);

interface LoadedProps {
  /**
   * Of the list itself `Loaded` looks at no more than the length, so one component serves days and
   * packages alike.
   */
  list: Loading<readonly unknown[]>;
  /** Said where nothing is on sale. */
  none: string;
  /**
   * Built by the caller before `Loaded` decides whether to show them, so the expressions in them
   * also run while the list is loading or has failed. `store.PPSalesUnits` has to be a list even
   * then.
   */
  children: ReactNode;
}

/**
 * The result is asked for first, so a filled list stays in sight whatever `failure` says. An empty
 * list shows `none`, a failure a line to try again, and with neither it is still loading.
 */
const Loaded = observer(({ list: { result, failure, reload }, none, children }: LoadedProps) => {
  if (result?.length) return children;
  if (result) return <Text style={styles.none}>{none}</Text>;
  if (failure) return <RetryLine message={failure} onRetry={() => void reload()} />;
  return <ActivityIndicator text={locale.loading} color={COLORS.primary} />;
});

/**
 * The link's padding of 11 is taken back by a margin of -11: it is easier to hit, and the row gets
 * no higher.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  end: { paddingBottom: SPACE.m },
  name: { ...TEXT.heading, fontWeight: 'bold' },
  level: { flexDirection: 'row', alignItems: 'center' },
  link: { flex: 1, paddingVertical: 11, marginVertical: -11, alignItems: 'flex-end' },
  linkText: { ...TEXT.note, color: theme.color.brandTap },
  heading: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  none: { ...TEXT.body, paddingVertical: SPACE.s, textAlign: 'center', color: COLORS.textLight },
});
