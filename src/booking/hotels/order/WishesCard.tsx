/*
 * Offers wishes to tick and a field for anything else, in a card that starts folded. Whether it is
 * open is known to the card alone, while ticks and text are kept in the store. Folding therefore
 * removes the rows but loses nothing of what was entered. Each row only reports a press; the store
 * toggles the wish, and the card renders again as its observer.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { TextAreaItem } from '@/components/input';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { doublePress } from '@/platform/lastPress';
import { Text } from '@/platform/Text';
import type { HotelOrderStore } from './HotelOrderStore';
import { otherDemand, type Wish } from './wishes';

/** What the hotel may do for its guests, without a promise. */
export const WishesCard = observer(({ store }: { store: HotelOrderStore }) => {
  const [isOpen, setOpen] = useState(false);
  // `doublePress` is passed, not called: React runs it once for the first render and keeps the
  // function it returns. Called here directly, it would start anew with each render and could
  // forget the first press.
  const [isSecondHalf] = useState(doublePress);
  // It would close again what the first half has opened.
  const toggle = () => {
    // Asked on each press, before anything changes; the second half of a double press is simply
    // dropped.
    if (!isSecondHalf()) setOpen(!isOpen);
  };
  return (
    <Card style={styles.card}>
      <Press aria-expanded={isOpen} style={styles.heading} onPress={toggle}>
        <View style={styles.grow}>
          <Text style={styles.title}>{locale.hotels_otherRequirements}</Text>
          <Text style={TEXT.caption}>{locale.hotels_otherRequirementsDes}</Text>
        </View>
        <Icon icon={isOpen ? '0xe684' : '0xe679'} size={16} color={COLORS.textLighter} />
      </Press>
      {isOpen && (
        <>
          {otherDemand().map((wish) => (
            <WishRow
              key={wish.value}
              {...wish}
              isTicked={store.wishes.has(wish.value)}
              onPress={() => store.toggleWish(wish.value)}
            />
          ))}
          <View style={styles.others}>
            <TextAreaItem
              autoHeight
              optional
              last
              rows={3}
              title={locale.other}
              placeholder={locale.hotels_otherRequirementsPlaceholder}
              value={store.otherRequirements}
              onChange={(otherRequirements) => store.edit({ otherRequirements })}
            />
          </View>
        </>
      )}
    </Card>
  );
});

/**
 * `label` and `des` come from the wish itself; the rest is added by the card.
 */
interface RowProps extends Wish {
  isTicked: boolean;
  onPress: () => void;
}

/**
 * The whole row is the checkbox, so the text can be pressed as well as the icon. `!!` turns an
 * empty `des` into `false`, so that no bare string stands outside a `Text`.
 */
const WishRow = ({ label, des, isTicked, onPress }: RowProps) => (
  <Press role="checkbox" aria-checked={isTicked} style={styles.wish} onPress={onPress}>
    <Icon
      icon={isTicked ? '0xe676' : '0xe674'}
      size={20}
      color={isTicked ? COLORS.primary : COLORS.textLighter}
    />
    <View style={styles.grow}>
      <Text style={TEXT.body}>{label}</Text>
      {!!des && <Text style={TEXT.caption}>{des}</Text>}
    </View>
  </Press>
);

/**
 * Heights are minimal ones: rows grow with longer or larger text.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: SPACE.xs },
  heading: {
    minHeight: 56,
    paddingVertical: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
  },
  grow: { flex: 1 },
  title: { ...TEXT.heading, fontWeight: 'bold' },
  // Fields keep the card's distance themselves.
  others: { marginHorizontal: -SPACE.m, borderTopWidth: 1, borderColor: COLORS.listBorder },
  wish: {
    minHeight: 48,
    paddingVertical: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
});
