/*
 * Shows the texts of a travel product, block by block, or a waiting view with a retry until they
 * are there. The page makes its own store, loads once it is mounted, clears on leaving, and hands
 * the result to `Sections`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { SafeHtml } from '@/components/html';
import { Waiting } from '@/components/load/Waiting';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type { ProductDetail } from '@/net/services/ProductInfo';
import { Block } from '../show/Block';
import { BundleProductStore } from './BundleProductStore';

/**
 * Fields of the product with the keys of their titles, in the order of the page. `as const` keeps
 * the names literal, so that both lookups below are type-checked.
 */
const sections = [
  ['Intro', 'booking_product_intro'],
  ['BookingInfo', 'booking_product_booking'],
  ['ExpenseIntro', 'booking_product_expense'],
  ['JourneyIntro', 'booking_product_journey'],
  ['CautionInfo', 'booking_product_caution'],
  ['SecurityGuideInfo', 'booking_product_security'],
] as const;

interface Props extends HostProps {
  ID: number;
}

/** All about a travel product. `showDetail` opens it. */
export const BundleProductDetailPage = observer(({ ID, navigator }: Props) => {
  // The initialiser runs once per mount, so the store keeps the first `ID`.
  const [{ detail }] = useState(() => new BundleProductStore(ID));
  useEffect(() => {
    void detail.reload();
    return detail.clear;
  }, [detail]);
  return (
    <HostScreen title={locale.booking_product} navigator={navigator}>
      {detail.result ? (
        <Sections product={detail.result} />
      ) : (
        <Waiting failure={detail.failure} onRetry={detail.reload} />
      )}
    </HostScreen>
  );
});

/**
 * The introduction keeps its block even when it is empty; other fields without text are left out
 * together with their titles.
 */
const Sections = observer(({ product }: { product: ProductDetail }) => (
  // There is nothing to press on it: keys scroll it by itself.
  <ScrollView tabIndex={0} contentContainerStyle={styles.end}>
    {sections.map(
      ([field, title]) =>
        (field === 'Intro' || !!product[field]) && (
          <Block key={field} title={locale[title]}>
            <SafeHtml withPictures html={product[field]} style={TEXT.body} />
          </Block>
        ),
    )}
  </ScrollView>
));

const styles = StyleSheet.create({ end: { paddingBottom: SPACE.m } });
