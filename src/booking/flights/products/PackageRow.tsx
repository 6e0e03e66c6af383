/*
 * Draws one package as a radio button with its name, kind of traveller, price and a link to its
 * terms; the picked one also has a stepper and a mark. It keeps no state: `data` says what is
 * picked and how many, `onPick` reports each press, and the observer draws again when the data
 * changes. A press area fills the whole row behind the content, and `pointerEvents` in the styles
 * decides what reaches it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Stepper } from '@/booking/common/show/CountRow';
import { Price } from '@/booking/common/show/Price';
import { Icon } from '@/components/Icon';
import { ModalBox } from '@/components/ModalBox';
import { Press } from '@/components/Press';
import { PressBox } from '@/components/PressBox';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { OfferedPackage } from './ProductRecommendationStore';

/**
 * At 9 the stepper gets no `onMore`, at 0 no `onLess`. Going down to 0 is allowed and leaves the
 * package picked with nothing of it.
 */
const MOST = 9;

interface Props {
  data: OfferedPackage;
  /** Picks it, perhaps by another number. */
  onPick: (Qty?: number) => void;
}

/** One package of a travel product. Only of the picked one the number can be changed. */
export const PackageRow = observer(({ data, onPick }: Props) => {
  const { checked, Qty, DisplayName, PassengerTypeDisplayName, SalesPrice, PolicyInfo } = data;
  // Reading the terms picks the package too, without naming a number. Empty terms are replaced by
  // a text that says there are none.
  const readTerms = () => {
    onPick();
    const terms = <Text style={TEXT.body}>{PolicyInfo || locale.booking_noTerms}</Text>;
    new ModalBox().alert(terms, locale.booking_cancelTerms);
  };
  // The press area comes first, so that what follows is drawn over it. Its label already says the
  // name, traveller and price, which is why those texts are hidden from screen readers; the
  // stepper and the link are not, as they act for themselves.
  return (
    <View style={[styles.row, checked && styles.picked]}>
      {/* Below the rest, which has buttons of its own. */}
      <PressBox
        role="radio"
        aria-checked={checked}
        aria-label={`${DisplayName} ${PassengerTypeDisplayName} ¥${SalesPrice}`}
        style={({ pressed }) => [styles.ground, pressed && styles.pressed]}
        onPress={() => onPick()}
      />
      <View style={styles.line}>
        <View aria-hidden style={styles.name}>
          <Text style={styles.nameText}>{DisplayName}</Text>
        </View>
        {checked && (
          <Stepper
            title={DisplayName}
            count={Qty}
            onLess={Qty > 0 ? () => onPick(Qty - 1) : undefined}
            onMore={Qty < MOST ? () => onPick(Qty + 1) : undefined}
          />
        )}
      </View>
      <View style={[styles.line, styles.terms]}>
        <View aria-hidden style={styles.person}>
          <Text style={TEXT.note}>{PassengerTypeDisplayName}</Text>
        </View>
        <Press style={styles.link} onPress={readTerms}>
          <Text style={styles.linkText}>{locale.booking_cancelTerms}</Text>
        </Press>
        <View aria-hidden style={styles.price}>
          <Price amount={SalesPrice} size={20} />
        </View>
      </View>
      {checked && <Icon icon="0xe7a9" size={MARK} color={COLORS.primary} style={styles.mark} />}
    </View>
  );
});

/**
 * Has to stand above the styles, which read it while the module loads; the component reads it
 * later, when it is drawn. With 20 the mark is placed at -20 / 2 + 2 = -8, so it sticks out over
 * the corner.
 */
const MARK = 20;

/**
 * The ground's radius of 7 is the row's 8 less its border of 1, so the pressed colour follows the
 * inside of the frame.
 */
const styles = StyleSheet.create({
  row: {
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.listBorder,
    backgroundColor: '#fff',
  },
  picked: { borderColor: COLORS.primary },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 7 },
  pressed: { backgroundColor: theme.color.fillTap },
  // Presses go through to the ground, but for those on a button.
  line: {
    minHeight: 48,
    paddingLeft: SPACE.m,
    paddingRight: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  name: { flex: 1, paddingVertical: SPACE.xs, pointerEvents: 'none' },
  nameText: { ...TEXT.heading, fontWeight: 'bold' },
  terms: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: COLORS.line },
  person: { flexShrink: 1, pointerEvents: 'none' },
  link: { height: 44, paddingHorizontal: SPACE.m, justifyContent: 'center' },
  linkText: { ...TEXT.note, color: theme.color.brandTap },
  price: { flexGrow: 1, marginRight: SPACE.xs, alignItems: 'flex-end', pointerEvents: 'none' },
  // On the corner, beside all that can be pressed.
  mark: {
    position: 'absolute',
    top: -MARK / 2 + 2,
    right: -MARK / 2 + 2,
    lineHeight: MARK,
    borderRadius: MARK / 2,
    backgroundColor: '#fff',
  },
});
