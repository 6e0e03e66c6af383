/*
 * Shows a total beside a button, and opens a sheet that lists the single prices above the same
 * bar. The only state is `isOpen`: the bar on the page sets it, while the bar in the sheet, both
 * buttons of the heading and the sheet's own `onClose` clear it. Nothing is added up here:
 * `totalPrice` and `detailData` come from outside and are shown as they are, so whoever passes
 * them has to keep them in step.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseComponent, zh_CN } from '@/i18n/BaseComponent';
import { Text } from '@/platform/Text';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { List, ListItem } from '../list';
import { NavBar } from '../NavBar';
import { Press } from '../Press';
import { Sheet } from '../sheet/Sheet';
import { COLORS, theme } from '../theme';
import { Flex } from './Flex';
import { FormatPirce, isMissing, type Price } from './FormatPirce';

/**
 * The object is taken once, when the module loads; its texts are read at each render, inside
 * observers.
 */
const locale = BaseComponent.getLocale();

export interface PriceDetailItem {
  title: string;
  /** Of one piece. */
  price: Price;
  /**
   * Shown beside the price and not multiplied into it: a price of 50 with a number of 2 reads "￥50
   * X 2".
   */
  number: number;
}

export interface PriceBarProps {
  detailData?: readonly PriceDetailItem[];
  /**
   * Null, undefined, NaN and an empty text show as "--"; 0 shows as an amount.
   */
  totalPrice?: Price;
  buttonTitle?: string;
  onClick?: () => void;
  /** Leaves only the button. */
  hide?: boolean;
  /** Leaves out the way to the details. */
  disabled?: boolean;
}

/** The bar below an order: what it costs, what that is made of, and the next step. */
export function PriceBar(props: PriceBarProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Bar {...props} onDetail={() => setIsOpen(true)} />
      <Sheet visible={isOpen} onClose={close}>
        <Details items={props.detailData} onClose={close} />
        <Bar
          {...props}
          onDetail={close}
          onClick={() => {
            // This handler stands after `{...props}` and so takes the place of the given
            // `onClick`. It has to call that one itself, else the button in the sheet would do no
            // more than close it.
            close();
            props.onClick?.();
          }}
        />
      </Sheet>
    </>
  );
}

/**
 * Used twice, with `onDetail` as the difference: on the page it opens the sheet, in the sheet it
 * closes it.
 */
const Bar = observer((props: PriceBarProps & { onDetail: () => void }) => {
  // `hide` takes away the amount together with the way to the details, and lets the button fill
  // the bar. `disabled` takes only the way to the details; the button can still be pressed.
  const { totalPrice, buttonTitle = zh_CN.priceBar_next, onClick, hide, disabled } = props;
  // False in other languages, which a style array passes over.
  const small = locale.lang === 'EN' && styles.small;
  return (
    <View style={styles.bar}>
      {!hide && (
        <View style={styles.payable}>
          <View style={styles.amount}>
            <Text style={[styles.label, small]}>{locale.priceBar_amountPayable}：</Text>
            <Text style={styles.total}>
              {isMissing(totalPrice) ? (
                '--'
              ) : (
                <>
                  <Text style={styles.sign}>￥</Text>
                  {totalPrice}
                </>
              )}
            </Text>
          </View>
          {!disabled && (
            <Press style={styles.detail} onPress={props.onDetail}>
              <Text style={[styles.detailText, small]}>{locale.priceBar_detailed} </Text>
              <Icon icon="0xe679" size={12} color={COLORS.link} />
            </Press>
          )}
        </View>
      )}
      <Button
        type="barButton"
        style={[styles.button, hide && { flex: 1 }]}
        textStyle={{ fontSize: 16 }}
        onClick={onClick}
      >
        {buttonTitle}
      </Button>
    </View>
  );
});

interface DetailsProps {
  items?: readonly PriceDetailItem[];
  onClose: () => void;
}

/**
 * Both buttons of the heading only close, as there is nothing to choose here. The index serves as
 * key because nothing keeps two items from having the same title.
 */
const Details = observer(({ items = [], onClose }: DetailsProps) => (
  <>
    <NavBar
      onlyBar
      title={locale.priceBar_priceDetails}
      leftText={locale.cancel}
      rightText={locale.confirm}
      onLeftClick={onClose}
      onRightClick={onClose}
    />
    <ScrollView style={styles.items}>
      <List bottomLine={false}>
        {items.map(({ title, price, number }, index) => (
          <ListItem
            key={index}
            wrap
            last={index === items.length - 1}
            extra={
              <Flex align="baseline">
                {FormatPirce(price)}
                <Text style={styles.times}>X</Text>
                <Text style={styles.number}>{number}</Text>
              </Flex>
            }
          >
            {title}
          </ListItem>
        ))}
      </List>
    </ScrollView>
  </>
));

/**
 * The bar's fixed height is what the button's `100%` is measured by. `items` may shrink, so that
 * where the sheet is short of room the list scrolls and the bar below it keeps its height.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 49,
    backgroundColor: theme.color.fill,
    borderTopWidth: theme.border.hairline,
    borderTopColor: theme.color.border,
  },
  payable: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
  },
  // A long amount goes below its label.
  amount: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  label: { fontSize: 14, color: COLORS.textBase },
  // English needs more room for the same words.
  small: { fontSize: 12 },
  total: { marginLeft: 10, fontSize: 16, color: COLORS.price },
  sign: { fontSize: 10, color: COLORS.secondary },
  detail: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', padding: 5 },
  detailText: { fontSize: 14, color: COLORS.link },
  button: { flex: 0.6, height: '100%', backgroundColor: COLORS.secondary },
  items: { flexShrink: 1 },
  times: { margin: 3, color: COLORS.textSecondary },
  number: { color: COLORS.textLight },
});
