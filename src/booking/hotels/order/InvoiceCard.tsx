/*
 * Shows the invoice part of a hotel order, either as a form or, with `readOnly`, as a summary of
 * what was chosen. All lasting state lives in the store: the components read it while rendering,
 * hand changes to `store.edit` or `store.takeTitle`, and as observers render again when it
 * changes. The switch decides whether there are any further fields; the kind of title decides on
 * the tax number, and the medium on delivery. The title is picked on a page of its own, which
 * answers through a callback.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { deliveryInfo, useDeliveryAddress } from '@/booking/common/form/DeliverySection';
import { bookingSettings } from '@/booking/common/settings';
import { DeliveryRows } from '@/booking/common/show/DeliveryCard';
import { SHADES } from '@/booking/common/show/surfaces';
import { CardRow, Fact, FormCard, Inside } from '@/components/form/FormCard';
import { TextRow } from '@/components/form/formRows';
import { useField } from '@/components/form/useField';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { Switch } from '@/components/Switch';
import { COLORS, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { Text } from '@/platform/Text';
import { InvoiceMedium, type HotelOrderStore } from './HotelOrderStore';

/**
 * Shared by the card and its parts. Of the parts only `Delivery` looks at `readOnly`; the others
 * are already chosen by it.
 */
interface Props {
  store: HotelOrderStore;
  readOnly?: boolean;
}

/**
 * A function, so that the names are read from `locale` when something renders and not once when
 * the module loads. Form and summary both take their names from here.
 */
const media = () => [
  { value: InvoiceMedium.electronic, name: locale.hotels_electronicInvoice },
  { value: InvoiceMedium.paper, name: locale.hotels_paperInvoice },
];

/** Whether there is an invoice, on what, and for whom; in the end only if one is wanted. */
export const InvoiceCard = observer(({ store, readOnly }: Props) => {
  // Without an invoice the summary has nothing to say, so not even an empty card is left.
  if (readOnly) return store.needInvoice ? <Summary store={store} /> : null;
  // Serves both the switch and the row around it. The row is hidden from screen readers and the
  // tab order, so they meet one control, the switch, instead of two that do the same.
  const change = (needInvoice: boolean) => store.edit({ needInvoice });
  return (
    <FormCard>
      <Pressable accessible={false} tabIndex={-1} onPress={() => change(!store.needInvoice)}>
        <CardRow>
          <Text style={[TEXT.heading, styles.grow]}>{locale.hotels_invoice}</Text>
          <Switch label={locale.hotels_invoice} isOn={store.needInvoice} onChange={change} />
        </CardRow>
      </Pressable>
      {store.needInvoice && <Fields store={store} />}
    </FormCard>
  );
});

/**
 * Takes the whole store, as observers call it while they render: reading `isForCompany` there
 * makes them follow it.
 */
const typeOf = ({ isForCompany }: HotelOrderStore) =>
  isForCompany ? locale.booking_company : locale.booking_person;

/**
 * A medium that `media` does not list leaves its fact without a text, as `find` then gives
 * nothing.
 */
const Summary = observer(({ store }: Props) => (
  <FormCard title={locale.hotels_invoice}>
    <Inside>
      <Fact label={locale.booking_invoiceType}>
        {media().find(({ value }) => value === store.invoiceDocNatureID)?.name}
      </Fact>
      <Fact label={locale.booking_invoiceTitles}>
        {`${store.invoice.InvoiceTitle}（${typeOf(store)}）`}
      </Fact>
      <Fact label={locale.booking_taxNumber}>{store.InvoiceTaxpayerIDNr}</Fact>
    </Inside>
    {store.isOnPaper && <Delivery readOnly store={store} />}
  </FormCard>
));

/**
 * Each choice hands `edit` just the field it changes. The tax number is asked of companies only,
 * and a note takes the place of the delivery rows when nothing is sent on paper.
 */
const Fields = observer(({ store }: Props) => (
  <>
    <CardRow style={styles.kinds}>
      <Text style={styles.label}>{locale.booking_invoiceType}</Text>
      <View role="radiogroup" style={styles.choices}>
        {media().map(({ value, name }) => (
          <Kind
            key={value}
            name={name}
            isChosen={value === store.invoiceDocNatureID}
            onPress={() => store.edit({ invoiceDocNatureID: value })}
          />
        ))}
      </View>
    </CardRow>
    <TitleRow store={store} />
    {store.isForCompany && (
      <TextRow
        placeholder={locale.hotels_taxNumberHint}
        value={store.InvoiceTaxpayerIDNr}
        onChange={(InvoiceTaxpayerIDNr) => store.edit({ InvoiceTaxpayerIDNr })}
      >
        {locale.booking_taxNumber}
      </TextRow>
    )}
    {store.isOnPaper ? (
      <Delivery store={store} />
    ) : (
      <CardRow>
        <Text style={[TEXT.note, styles.grow]}>{locale.booking_noDeliveryNote}</Text>
      </CardRow>
    )}
  </>
));

/** Nobody gets an invoice without a name. */
const TitleRow = observer(({ store }: Props) => {
  // Needs a page around it: outside of one `usePage()` has no navigator to give, and the `!` would
  // hide that from the type checker only.
  const open = useOpen(usePage()!.navigator);
  const view = useRef<View>(null);
  const { InvoiceTitle } = store.invoice;
  const errorInfo = locale.booking_please_select + locale.booking_invoiceTitles;
  // Makes a row that is no input take part in the form's validation. The validator closes over
  // `InvoiceTitle` of this render, so an empty title fails with `errorInfo`, and `view` is the row
  // it belongs to.
  useField({
    getType: () => 'ListItem',
    props: { validator: () => !!InvoiceTitle, errorInfo },
    view,
  });
  // The page may confirm without a title; the one in the store then stays.
  const choose = () =>
    open('InvoiceTitleListPage', { confirm: (title) => title && store.takeTitle(title) });
  return (
    <View ref={view}>
      <CardRow onPress={choose}>
        <Text style={styles.label}>{locale.booking_invoiceTitles}</Text>
        <Text style={[TEXT.heading, styles.grow, !InvoiceTitle && styles.missing]}>
          {InvoiceTitle || locale.booking_please_select}
        </Text>
        <Text style={TEXT.note}>
          {locale.booking_invoiceType + locale.state_colon + typeOf(store)}
        </Text>
      </CardRow>
    </View>
  );
});

/**
 * Compared with the `value` of each entry of `deliveryInfo`, so it has to stay a number like them.
 */
const NO_DELIVERY = 3;

/**
 * Used by the form and the summary alike, which differ in `readOnly` alone. The way of delivery is
 * changed through `store.edit`, the address through the function that `useDeliveryAddress` makes
 * for this store.
 */
const Delivery = observer(({ store, readOnly }: Props) => {
  const chooseAddress = useDeliveryAddress(store);
  const { deliveryType, defaultDeliveryAddress } = store;
  return (
    <DeliveryRows
      readOnly={readOnly}
      delivery={{ deliveryType, defaultDeliveryAddress }}
      ways={deliveryInfo().filter(({ value }) => value !== NO_DELIVERY)}
      pickUpAddress={bookingSettings.pickUpAddress}
      onChange={(change) => store.edit(change)}
      onAddress={chooseAddress}
    />
  );
});

interface KindProps {
  name: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Keeps no state of its own: whether it is chosen comes from the store by way of `Fields`.
 * `aria-checked` tells screen readers what the icon and the colours show.
 */
const Kind = ({ name, isChosen, onPress }: KindProps) => (
  <Press
    role="radio"
    aria-checked={isChosen}
    style={[styles.kind, isChosen && styles.chosen]}
    onPress={onPress}
  >
    {isChosen && <Icon icon="0xe678" size={12} color={COLORS.primary} />}
    <Text style={[TEXT.caption, isChosen && { color: COLORS.textBase }]}>{name}</Text>
  </Press>
);

const styles = StyleSheet.create({
  grow: { flex: 1 },
  // Where the other rows of forms have theirs.
  label: { ...TEXT.heading, width: 96 },
  kinds: { paddingVertical: 6 },
  choices: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  kind: {
    height: 40,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: COLORS.line,
  },
  missing: { color: theme.color.textPlaceholder },
  chosen: { borderColor: COLORS.primary, backgroundColor: SHADES.settled },
});
