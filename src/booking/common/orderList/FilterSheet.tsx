/*
 * Shows the form for searching orders and, in its place, a sheet for choosing a product. What is
 * typed or picked gathers in a draft, which starts as the parent's filter and reaches the parent
 * only through onApply, trimmed. One flag decides which of the two sheets is visible, so they are
 * not shown at once. The date rows are an optional part that reports its changes into the same
 * draft. Dismissing the form drops the draft for the parent's filter.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { InputItem } from '@/components/input';
import { ListItem } from '@/components/list/ListItem';
import { DatePicker } from '@/components/picker';
import { Press } from '@/components/Press';
import { PickerSheet } from '@/components/sheet/PickerSheet';
import { Sheet } from '@/components/sheet/Sheet';
import { SheetCancel } from '@/components/sheet/SheetCancel';
import { COLORS, TEXT, theme } from '@/components/theme';
import type { Locale } from '@/i18n/locale';
import { dayOf, timeInChina } from '@/i18n/times';
import { Text } from '@/platform/Text';
import { filterProducts, trimmed, type OrderFilter } from './OrderFilter';

/**
 * The names in filterProducts are among the keys, so a product whose name Locale lacks fails type
 * checking here.
 */
type FilterTexts = Pick<
  Locale,
  | 'screen'
  | 'ok'
  | 'cancel'
  | 'orderNum'
  | 'inputOrderNum'
  | 'passenger'
  | 'passengers_name'
  | 'orderUser'
  | 'inputOrderUser'
  | 'productType'
  | 'all'
  | 'select'
  | 'startTime'
  | 'endTime'
  | (typeof filterProducts)[number]['name']
>;

/** Room for the English labels, in Chinese characters. */
const LABEL = 5.5;

interface Props {
  visible: boolean;
  onClose: () => void;
  /** What is looked for now. */
  filter: OrderFilter;
  onApply: (filter: OrderFilter) => void;
  texts: FilterTexts;
  /** What the form says when no product is chosen. */
  anyProduct: string;
  withDates?: boolean;
  /** Travellers cannot be looked for. */
  withoutTravellers?: boolean;
}

/** Says what orders to look for. Only "确定" counts, and leaves the sheet open for the next try. */
export function FilterSheet({ visible, onClose, filter, onApply, ...props }: Props) {
  const { texts, anyProduct, withDates, withoutTravellers } = props;
  // The filter counts only as the first value: a later change of the prop doesn't reach the draft
  // until the form is dismissed.
  const [draft, setDraft] = useState(filter);
  const [isChoosing, setIsChoosing] = useState(false);
  // Merges into the draft of this render. Two calls in one handler would both start from the same
  // draft, and the second would undo the first; fields that change together must come in one part.
  const change = (part: Partial<OrderFilter>) => setDraft({ ...draft, ...part });
  // Undefined when no product is chosen, and also for one that filterProducts doesn't list; the
  // row then shows anyProduct.
  const product = filterProducts.find((one) => one.product === draft.product);
  return (
    <>
      <PickerSheet
        visible={visible && !isChoosing}
        maskClosable={false}
        title={texts.screen}
        okText={texts.ok}
        dismissText={texts.cancel}
        onOk={() => {
          Keyboard.dismiss();
          // Only the copy handed over is trimmed; the inputs keep their spaces.
          onApply(trimmed(draft));
        }}
        onDismiss={() => {
          onClose();
          // Back to the filter prop as of this render, so that entries never applied don't show up
          // at the next opening.
          setDraft(filter);
        }}
      >
        <InputItem
          labelNumber={LABEL}
          type="email-address"
          autoCapitalize="characters"
          placeholder={texts.inputOrderNum}
          value={draft.number}
          onChange={(number) => change({ number })}
        >
          {texts.orderNum}
        </InputItem>
        {!withoutTravellers && (
          <InputItem
            labelNumber={LABEL}
            autoCapitalize="characters"
            placeholder={texts.passengers_name}
            value={draft.traveller}
            onChange={(traveller) => change({ traveller })}
          >
            {texts.passenger}
          </InputItem>
        )}
        <InputItem
          labelNumber={LABEL}
          placeholder={texts.inputOrderUser}
          value={draft.booker}
          onChange={(booker) => change({ booker })}
        >
          {texts.orderUser}
        </InputItem>
        <ListItem
          wrap
          arrow="horizontal"
          labelNumber={LABEL}
          extraTextStyle={styles.value}
          extra={product ? texts[product.name] : anyProduct}
          onClick={() => setIsChoosing(true)}
        >
          {texts.productType}
        </ListItem>
        {withDates && <Dates texts={texts} filter={draft} onChange={change} />}
      </PickerSheet>
      <Products
        visible={visible && isChoosing}
        texts={texts}
        onClose={() => setIsChoosing(false)}
        onChoose={(chosen) => {
          // For "all" the product is undefined, and spreading it still overwrites the one chosen
          // before.
          change({ product: chosen });
          setIsChoosing(false);
        }}
      />
    </>
  );
}

const FIRST_DAY = dayjs('2011-01-01');
/** Where the orders are placed. */
const today = () => dayjs(dayOf(timeInChina()));

interface DatesProps {
  texts: FilterTexts;
  filter: OrderFilter;
  onChange: (part: Partial<OrderFilter>) => void;
}

function Dates({ texts, filter: { from, to }, onChange }: DatesProps) {
  // Worked out at each render, so the last day that can be picked moves on with the first render
  // after midnight in China.
  const last = today();
  const wheels = {
    mode: 'date',
    extra: <Text style={styles.hint}>{texts.select}</Text>,
    defaultDate: last,
    maxDate: last,
    okText: texts.ok,
    dismissText: texts.cancel,
  };
  // A new start clears an end that lies before it: with an end of 5 May, choosing 10 May leaves
  // the end open, while 3 May keeps it. The end's own picker begins at the chosen start, so the
  // pair stays in order.
  return (
    <>
      <DatePicker
        {...wheels}
        title={texts.startTime}
        minDate={FIRST_DAY}
        value={from}
        onChange={(day) => onChange({ from: day, to: to?.isBefore(day) ? undefined : to })}
      >
        <ListItem arrow="horizontal" labelNumber={LABEL}>
          {texts.startTime}
        </ListItem>
      </DatePicker>
      <DatePicker
        {...wheels}
        title={texts.endTime}
        minDate={from ?? FIRST_DAY}
        value={to}
        onChange={(day) => onChange({ to: day })}
      >
        <ListItem arrow="horizontal" labelNumber={LABEL}>
          {texts.endTime}
        </ListItem>
      </DatePicker>
    </>
  );
}

interface ProductsProps {
  visible: boolean;
  texts: FilterTexts;
  onClose: () => void;
  /**
   * Called without a product when all of them will do.
   */
  onChoose: (product?: OrderFilter['product']) => void;
}

const Products = ({ visible, texts, onClose, onChoose }: ProductsProps) => (
  <Sheet visible={visible} title={texts.productType} maskClosable={false} onClose={onClose}>
    <Choice text={texts.all} onPress={() => onChoose()} />
    {filterProducts.map(({ product, name }) => (
      <Choice key={name} text={texts[name]} onPress={() => onChoose(product)} />
    ))}
    <SheetCancel text={texts.cancel} onPress={onClose} />
  </Sheet>
);

interface ChoiceProps {
  text: string;
  onPress: () => void;
}

const Choice = ({ text, onPress }: ChoiceProps) => (
  <Press style={styles.choice} onPress={onPress}>
    <Text style={TEXT.heading}>{text}</Text>
  </Press>
);

const styles = StyleSheet.create({
  value: { color: COLORS.textBase },
  // Like the placeholders of the inputs above.
  hint: { ...TEXT.heading, flex: 1, color: theme.color.textPlaceholder },
  choice: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
});
