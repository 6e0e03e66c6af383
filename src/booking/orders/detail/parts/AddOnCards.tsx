/*
 * Sorts insurance and visa orders out of a trade and draws one card for each kind that occurs, so
 * a trip without add-ons shows nothing here. Insurance and Visa each turn their own record into
 * lines of text and hand them to AddOn, which gives both the same layout of intro, lines and
 * price. An insurance also puts a link beside its price. The terms behind that link are fetched
 * only when it is pressed, and a built-in text stands in when the answer has none.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Product } from '@/booking/common/codes';
import { Price } from '@/booking/common/show/Price';
import type { MergedOrder } from '@/booking/common/trade/mergedTrade';
import { FormCard, Inside } from '@/components/form/FormCard';
import { SafeHtml } from '@/components/html';
import { useAsk } from '@/components/load/useSubmit';
import { ModalBox } from '@/components/ModalBox';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { dottedDay } from '@/i18n/times';
import { ProductInfo } from '@/net/services/ProductInfo';
import { Text } from '@/platform/Text';
import { insuranceText } from './insuranceText';

interface Props {
  orders: readonly MergedOrder[];
}

/** What was bought along with a trip: insurance and visas. */
export const AddOnCards = observer(({ orders }: Props) => {
  // Both lists come from the same orders, and each keeps its sequence. Orders of another type fall
  // out of both.
  const insurance = orders.filter(({ OrderType }) => OrderType === Product.insurance);
  const visas = orders.filter(({ OrderType }) => OrderType === Product.visa);
  return (
    <>
      {insurance.length > 0 && (
        <FormCard title={locale.order_insurance}>
          {insurance.map((order, place) => (
            <Insurance key={place} order={order} isFirst={!place} />
          ))}
        </FormCard>
      )}
      {visas.length > 0 && (
        <FormCard title={locale.order_visas}>
          {visas.map((order, place) => (
            <Visa key={place} order={order} isFirst={!place} />
          ))}
        </FormCard>
      )}
    </>
  );
});

interface AddOnProps {
  order: MergedOrder;
  /**
   * True for index 0 only. The others get a hairline above, so lines stand between entries and not
   * under the card's title.
   */
  isFirst: boolean;
}

const Insurance = observer(({ order, isFirst }: AddOnProps) => {
  // An order without its Insure record still shows its intro and price: the dates are then
  // undefined and the code is empty.
  const { ProductCode = '', EffectiveStart, EffectiveEnd } = order.Insure ?? {};
  // Empty dates are dropped before joining, so one date alone stands without a dash. With neither
  // date the joined line is empty, and AddOn leaves it out.
  const days = [EffectiveStart, EffectiveEnd].map(dottedDay).filter(Boolean);
  return (
    <AddOn order={order} isFirst={isFirst} lines={[days.join(' - ')]}>
      <InsuranceTerms ProductCode={ProductCode} />
    </AddOn>
  );
});

const Visa = observer(({ order, isFirst }: AddOnProps) => {
  const { StopMaxDay = '', ValidDay = '' } = order.Visa ?? {};
  // The labels keep these lines from being empty, so both are shown even when a value is missing,
  // with nothing after the colon.
  const lines = [`${locale.stayDays}：${StopMaxDay}`, `${locale.expiryDate}：${ValidDay}`];
  return <AddOn order={order} isFirst={isFirst} lines={lines} />;
});

interface ViewProps extends AddOnProps {
  /**
   * Empty strings are skipped. The text also serves as the React key, so the lines of one entry
   * have to differ.
   */
  lines: readonly string[];
  /** Beside the price. */
  children?: ReactNode;
}

const AddOn = ({ order, isFirst, lines, children }: ViewProps) => (
  <View style={!isFirst && styles.next}>
    <Inside>
      <Text style={TEXT.body}>{order.Intro}</Text>
      {lines.filter(Boolean).map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
      <View style={styles.foot}>
        <View style={styles.grow}>{children}</View>
        <Price amount={order.TotalAmount} color={COLORS.textBase} />
      </View>
    </Inside>
  </View>
);

/** Some terms are HTML, others plain text with lines of its own. */
const inLines = (text: string) => (/<\w/.test(text) ? text : text.replaceAll('\n', '<br />'));

const InsuranceTerms = observer(({ ProductCode }: { ProductCode: string }) => {
  const ask = useAsk({ loading: locale.loading });
  const explain = () =>
    void ask(
      (signal) => ProductInfo.productQuery({ ProductCode }, signal),
      ({ Result }) => {
        // Only the first product counts. With || an empty description falls back as a missing one
        // does, and inLines then turns the line breaks of plain text into tags, since HTML would
        // run them together.
        const terms = Result?.Products?.[0]?.ProductDescribe;
        new ModalBox().alert(
          <SafeHtml html={inLines(terms || insuranceText)} />,
          locale.insInstructions,
        );
      },
    );
  return (
    <Press role="link" style={styles.link} onPress={explain}>
      <Text style={styles.terms}>{locale.insInstructions}</Text>
    </Press>
  );
});

const styles = StyleSheet.create({
  next: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
    paddingTop: SPACE.xs,
  },
  line: { ...TEXT.note, fontVariant: ['tabular-nums'] },
  foot: { flexDirection: 'row', alignItems: 'center' },
  grow: { flex: 1, alignItems: 'flex-start' },
  // As tall as a finger needs, without making the line taller.
  link: { height: 40, marginVertical: -8, justifyContent: 'center' },
  terms: { ...TEXT.note, color: theme.color.brandTap },
});
