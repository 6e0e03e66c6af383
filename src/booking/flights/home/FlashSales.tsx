/*
 * Shows one offer at a time in a window as high as a single offer, and rolls the next one up into
 * its place. A hook keeps the index and an animated offset; the end of each move raises the index,
 * which resets the offset and starts the next move. The component turns the index into two
 * neighbouring offers, and a press opens the one that the index stands for.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { FormatPirce } from '@/components/bars';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { PressBox } from '@/components/PressBox';
import { COLORS, forText, hasLargeText, SPACE, TEXT } from '@/components/theme';
import { usePage } from '@/navigation';
import { nativeDriver } from '@/platform/nativeDriver';
import { Text } from '@/platform/Text';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { productPath } from './paths';
import type { FlashSale } from './requests';

/**
 * An offer has the window to itself for 1500 ms and then takes 500 ms to leave, so that they
 * change every 2000 ms.
 */
const STAY_MS = 1500;
const MOVE_MS = 500;
/** Enough for the whole name of an offer. */
const LINES = hasLargeText ? 3 : 2;
/** Of one offer. */
const HEIGHT = LINES * forText(TEXT.note.lineHeight);

/** Which of them shows, and how far the next one has come up. */
function useTicker(count: number) {
  // The page tells whether it is on top, so that nothing moves where it cannot be seen.
  const page = usePage();
  const isStill = useReducedMotion();
  const [shown, setShown] = useState(0);
  const [top] = useState(() => new Animated.Value(0));
  // A single offer has nothing to change to. Without a page `onTop` is undefined, not false, and
  // the offers move all the same.
  const isMoving = count > 1 && page?.onTop !== false;
  // Together with the next offer, or the last one would flash up again.
  useLayoutEffect(() => top.setValue(0), [top, shown]);
  // Each new `shown` runs this again, and that is what keeps the offers going: one run makes one
  // move.
  useEffect(() => {
    if (!isMoving) return;
    // With reduced motion the move takes 0 ms: the offers still change after their 1500 ms, but
    // without sliding.
    const move = Animated.timing(top, {
      toValue: -HEIGHT,
      delay: STAY_MS,
      duration: isStill ? 0 : MOVE_MS,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    });
    // A move that was stopped reports `finished` as false and must not count as a step. Of 3
    // offers, 2 is followed by (2 + 1) % 3 = 0, the first again.
    move.start(({ finished }) => finished && setShown((shown + 1) % count));
    // Stops the move when the page is left or a dependency changes, or two of them would drive the
    // same value.
    return () => move.stop();
  }, [top, shown, count, isMoving, isStill]);
  return { shown, top };
}

interface Props {
  /** At least one. */
  sales: readonly FlashSale[];
  onOpen: (path: string) => void;
}

/** Offers for a short time, one after the other. */
export const FlashSales = observer(({ sales, onOpen }: Props) => {
  const { shown, top } = useTicker(sales.length);
  // The index may outlast a longer list: at 4, with 3 sales left, 4 % 3 shows number 1. An empty
  // list would give NaN and no sale at all, hence the rule of at least one.
  const sale = sales[shown % sales.length]!;
  const next = sales[(shown + 1) % sales.length]!;
  // Opens the first detail of the current sale, even while the next one is already sliding in. A
  // sale without details leads to the product pages in general.
  const open = () => {
    const [offer] = sale.SKDetails;
    const { ProductID, ID, SKPID } = offer ?? {};
    onOpen(offer ? productPath({ id: ProductID, gid: ID, skpid: SKPID }) : 'travelProduct/index');
  };
  return (
    <Card style={styles.bar}>
      <Icon icon="0xe739" size={18} color={COLORS.textWrong} />
      <Text style={styles.title}>限时秒杀</Text>
      <PressBox style={styles.press} onPress={open}>
        <View style={styles.window}>
          <Animated.View style={{ transform: [{ translateY: top }] }}>
            <Offer sale={sale} />
            <View aria-hidden>
              <Offer sale={next} />
            </View>
          </Animated.View>
        </View>
      </PressBox>
    </Card>
  );
});

/**
 * Its height has to be that of the window and of the move, or the offers would come to rest
 * between two places. The price is left out where a sale has no details.
 */
const Offer = ({ sale: { DisplayName, SKDetails } }: { sale: FlashSale }) => (
  <View style={styles.offer}>
    <Text numberOfLines={LINES} style={styles.name}>
      {DisplayName}
    </Text>
    {SKDetails[0] && FormatPirce(SKDetails[0].SecondKillSalesPrice, '¥', 16, COLORS.textWrong)}
    <Icon icon="0xe677" size={14} color={COLORS.textSecondary} />
  </View>
);

/**
 * The window cuts off whatever lies outside its one height, so that the next offer waits unseen
 * below the current one.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 50,
    paddingVertical: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
  },
  title: { ...TEXT.body, fontWeight: 'bold', color: COLORS.textWrong },
  press: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  window: {
    height: HEIGHT,
    marginLeft: SPACE.xs,
    paddingLeft: SPACE.s,
    overflow: 'hidden',
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: COLORS.line,
  },
  offer: { height: HEIGHT, flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  name: { ...TEXT.note, flex: 1, color: COLORS.textBase },
});
