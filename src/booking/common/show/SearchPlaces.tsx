/*
 * Shows the two ends of a journey side by side, with a swap button or a plain icon between them. A
 * press on a side reports which end is to be chosen, whereas a press on the button runs the
 * animation of useSwap, which calls the caller's onSwap and moves the labels. What is drawn comes
 * from that hook and not straight from the props, because the two differ while the labels are
 * moving.
 */
import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { LegEnd } from '../search/legEdits';
import { nameOf } from '../search/nameOf';
import type { TravelPlace } from '../search/request';
import { PLACE_TEXT, SwapButton } from './SearchRows';
import { useSwap } from './useSwap';

interface Props {
  /**
   * Either end may be missing. The swap button is drawn all the same, but does nothing until both
   * are there.
   */
  from?: TravelPlace;
  to?: TravelPlace;
  /** Below the places: which is which. */
  hasCaptions?: boolean;
  /** They are settled, but may still change sides. */
  disabled: boolean;
  /**
   * Gets the side that was pressed, whatever label is passing over it at that moment.
   */
  onChoose: (end: LegEnd) => void;
  /** Absent where there is only this way. */
  onSwap?: () => void;
}

/** From where to where. */
export const SearchPlaces = observer(({ from, to, hasCaptions, disabled, ...press }: Props) => {
  // The swap calls onSwap at once, so from and to may already have changed sides while the labels
  // still travel. Until they meet, shown keeps the old pair; drawing the props here would make the
  // names jump before they move. A second press that doublePress recognises is ignored by the
  // hook.
  const { shown, swap, left, right } = useSwap({ from, to }, () => press.onSwap?.());
  return (
    <View style={styles.places}>
      <Place
        place={shown.from}
        hint={locale.origin}
        caption={hasCaptions && locale.departureCity}
        disabled={disabled}
        labelStyle={left}
        onPress={() => press.onChoose('departures')}
      />
      {press.onSwap ? (
        <SwapButton onPress={() => from && to && swap()} />
      ) : (
        <Icon icon="0xe677" size={16} color={COLORS.textLighter} style={styles.oneWay} />
      )}
      <Place
        isRight
        place={shown.to}
        hint={locale.destination}
        caption={hasCaptions && locale.arrivalCity}
        disabled={disabled}
        labelStyle={right}
        onPress={() => press.onChoose('arrivals')}
      />
    </View>
  );
});

interface PlaceProps {
  place?: TravelPlace;
  /** In place of one that is not chosen yet. */
  hint: string;
  /**
   * False or absent when there are no captions; the half then gets a minimum height and centres
   * its label.
   */
  caption?: string | false;
  isRight?: boolean;
  disabled: boolean;
  /**
   * Applies to the name alone: the caption and its icon stay where they are during a swap, since
   * they belong to the side and not to the place.
   */
  labelStyle: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  onPress: () => void;
}

/** Longer names get smaller letters, which still fit beside each other on a narrow phone. */
const LONG_NAME = 5;

const Place = observer(({ place, hint, caption, isRight, ...props }: PlaceProps) => {
  const name = place && nameOf(place);
  // Five characters keep the normal size, six get the smaller one. The hint is not measured, so it
  // keeps its size however long it is.
  const isLong = !!name && name.length > LONG_NAME;
  return (
    <Press
      style={[styles.half, !caption && styles.alone, isRight && styles.right]}
      disabled={props.disabled}
      onPress={props.onPress}
    >
      <Animated.View style={props.labelStyle}>
        <Text
          style={[
            PLACE_TEXT,
            !name && styles.hint,
            isLong && styles.longName,
            isRight && styles.rightName,
          ]}
        >
          {name ?? hint}
        </Text>
      </Animated.View>
      {!!caption && (
        <View style={styles.caption}>
          <Icon icon={isRight ? '0xe67b' : '0xe67d'} size={14} color={COLORS.textSecondary} />
          <Text style={TEXT.note}>{caption}</Text>
        </View>
      )}
    </Press>
  );
});

const styles = StyleSheet.create({
  // A label on its way to the other side ends at the edge of the card.
  places: {
    marginHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  oneWay: { width: 48, textAlign: 'center' },
  half: { flex: 1, paddingVertical: 12, gap: 2 },
  alone: { minHeight: 72, justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
  longName: { fontSize: 17, lineHeight: 24 },
  rightName: { textAlign: 'right' },
  hint: { fontWeight: 'normal', color: COLORS.textSecondary },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
