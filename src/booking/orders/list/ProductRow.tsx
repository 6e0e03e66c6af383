/*
 * Draws one product of an order as a row: its icon, then the title with the lines that `detailsOf`
 * derives from it, then its state. It keeps nothing itself and shows whatever product it is
 * handed.
 */
import { StyleSheet, View } from 'react-native';
import { productIcon } from '@/booking/common/show/products';
import type { ProductSalesOrder } from '@/booking/common/trade/saleOrder';
import { Icon } from '@/components/Icon';
import { COLORS, hasLargeText, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { detailsOf } from './products';

/** What was booked, for whom and how far it is; empty for an order without products. */
export function ProductRow({ product }: { product?: ProductSalesOrder }) {
  // The empty row keeps the minimum height of 44 and the line below, so a card without products is
  // still divided like the others.
  if (!product) return <View style={styles.row} />;
  // A detail is either plain text or a label with names; the names get a nested `Text` of their
  // own so that `isName` applies to them and not to the label. With large text a detail may take
  // two lines before it is cut.
  return (
    <View style={styles.row}>
      <Icon
        icon={productIcon(product.ProductCategoryID)}
        size={20}
        color={COLORS.textLighter}
        style={styles.icon}
      />
      <View style={styles.texts}>
        <Text style={styles.title}>{product.Intro}</Text>
        {detailsOf(product).map((line, place) => (
          <Text key={place} numberOfLines={hasLargeText ? 2 : 1} style={styles.detail}>
            {typeof line === 'string'
              ? line
              : [
                  line.label,
                  <Text isName key="names">
                    {line.names}
                  </Text>,
                ]}
          </Text>
        ))}
      </View>
      <Text style={styles.status}>{product.CustomerDocStatusCName}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    paddingVertical: SPACE.s,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  icon: { width: 30, lineHeight: 22 },
  texts: { flex: 1 },
  title: TEXT.body,
  detail: TEXT.note,
  status: { ...TEXT.note, maxWidth: 90, marginLeft: SPACE.s, lineHeight: 22, color: COLORS.btnBg },
});
