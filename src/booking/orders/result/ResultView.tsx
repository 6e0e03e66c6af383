/*
 * Draws a finished ShownResult and decides nothing about the order itself. From top to bottom come
 * a coloured disc, the state with its remark, the number with the amount, and the buttons. Seconds
 * appear inside the remark, so they need one to be seen, and the main button exists only when the
 * result names an action. Presses go straight to the handlers of the page.
 */
import { StyleSheet, View } from 'react-native';
import { BarButton } from '@/booking/common/show/BarButton';
import { Price } from '@/booking/common/show/Price';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { ShownResult } from './shownResult';

interface Props {
  /**
   * secondsLeft is compared with undefined, so a 0 would still be drawn as '0s'.
   */
  result: ShownResult;
  onHome: () => void;
  onDetail: () => void;
  /**
   * One handler serves whatever the action is called; the page chooses between paying and telling
   * the approvers again.
   */
  onAction: () => void;
}

/** What a booking came to, and where to go from here. */
export const ResultView = ({ result, onHome, onDetail, onAction }: Props) => (
  <Card style={styles.card}>
    <Disc {...result} />
    <View role="status" style={styles.texts}>
      <Text role="heading" style={styles.state}>
        {result.state}
      </Text>
      {!!result.remark && (
        <Text style={styles.remark}>
          {result.remark}
          {result.secondsLeft !== undefined && (
            <Text style={styles.seconds}>{`${result.secondsLeft}s`}</Text>
          )}
        </Text>
      )}
    </View>
    <View style={styles.order}>
      <Text style={styles.number}>{`${locale.orderNum}:${result.OrderNum}`}</Text>
      <Text style={TEXT.note}>{`${locale.totalAmount}:`}</Text>
      <Price amount={result.TotalAmount} />
    </View>
    <View style={styles.buttons}>
      <BarButton wide text={locale.backToMain} onPress={onHome} />
      <BarButton wide text={locale.toDetail} onPress={onDetail} />
    </View>
    {!!result.action && <BarButton main text={result.action} onPress={onAction} />}
  </Card>
);

/**
 * Failure comes before unfinished: a result with both flags gets the colour and icon of a failure.
 * Colour and icon test the flags in the same order and have to be changed together.
 */
const Disc = ({ isFailed, isUnfinished }: ShownResult) => {
  const color = isFailed ? COLORS.textWrong : isUnfinished ? COLORS.textWaiting : COLORS.primary;
  return (
    <View style={[styles.disc, { backgroundColor: color }]}>
      <Icon
        icon={isFailed ? '0xe65f' : isUnfinished ? '0xe69b' : '0xe699'}
        size={34}
        color="#fff"
      />
    </View>
  );
};

/**
 * Half of it is the corner radius, 32 of 64, which makes the square a circle.
 */
const DISC = 64;

/**
 * Tabular figures are all equally wide, so the centred remark does not jitter while the seconds
 * run down.
 */
const styles = StyleSheet.create({
  card: { gap: SPACE.m, paddingTop: SPACE.xl },
  disc: {
    width: DISC,
    height: DISC,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
  },
  texts: { gap: 6 },
  state: { ...TEXT.title, fontSize: 20, textAlign: 'center' },
  remark: { ...TEXT.note, lineHeight: 20, color: COLORS.textLight, textAlign: 'center' },
  seconds: { color: COLORS.link, fontVariant: ['tabular-nums'] },
  order: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: SPACE.s,
    gap: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  number: { ...TEXT.note, flex: 1, fontVariant: ['tabular-nums'] },
  buttons: { flexDirection: 'row', gap: SPACE.s },
});
