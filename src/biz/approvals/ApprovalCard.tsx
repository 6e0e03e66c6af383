import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../components/Card';
import { Icon } from '../../components/Icon';
import { PressBox } from '../../components/PressBox';
import { COLORS, SPACE, TEXT, theme } from '../../components/theme';
import { locale } from '../../i18n/locale';
import { Alert } from '../../platform/Alert';
import { Text } from '../../platform/Text';

interface Props {
  title: string;
  /** How it was decided; nothing while it waits. */
  isPassed?: boolean;
  /** Only for what waits. */
  onDecide?: (isPass: boolean) => void;
  onOpen: () => void;
  children: ReactNode;
}

/** Something that waits for an approver, or that he has decided. */
export const ApprovalCard = observer((props: Props) => {
  const { title, isPassed, onDecide, onOpen, children } = props;
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {onDecide ? (
          <Text style={styles.waiting}>{locale.waitApproval}</Text>
        ) : (
          <Stamp isPassed={isPassed} />
        )}
      </View>
      {children}
      <View style={styles.buttons}>
        {onDecide && (
          <>
            <CardButton text={locale.refuseApproval} onPress={() => onDecide(false)} />
            <CardButton strong text={locale.agreeApproval} onPress={() => onDecide(true)} />
          </>
        )}
        <CardButton text={locale.checkOrder} onPress={onOpen} />
      </View>
    </Card>
  );
});

const Stamp = observer(({ isPassed }: { isPassed?: boolean }) => (
  <View role="img" aria-label={isPassed ? locale.beAgreed : locale.beRefuse} style={styles.stamp}>
    <Icon
      icon={isPassed ? '0xe68f' : '0xe690'}
      size={52}
      color={isPassed ? PINK : COLORS.textLighter}
    />
  </View>
));

interface ButtonProps {
  text: string;
  onPress: () => void;
  strong?: boolean;
}

export const CardButton = ({ text, onPress, strong }: ButtonProps) => (
  <PressBox
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      strong && styles.strong,
      pressed && (strong ? styles.strongPressed : styles.pressed),
    ]}
  >
    <Text style={[styles.buttonText, strong && styles.strongText]}>{text.trim()}</Text>
  </PressBox>
);

interface ProductProps {
  icon?: string;
  title: string;
  /** Below the title; empty ones are left out. */
  lines: readonly string[];
  price?: string;
  /** What goes against the travel policy; given, also when empty, there is a way to read it. */
  breach?: string;
}

/** One product on a card: what it is, for whom, what it costs and whether it breaks the policy. */
export const ProductLine = observer(({ icon, title, lines, price, breach }: ProductProps) => (
  <View style={styles.product}>
    <Icon icon={icon} size={20} color={COLORS.primary} style={styles.icon} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text style={styles.name}>{title}</Text>
        {!!price && <Text style={styles.price}>{price}</Text>}
      </View>
      <View style={styles.line}>
        <View style={styles.texts}>
          {lines.filter(Boolean).map((line, place) => (
            <Text key={place} style={TEXT.note}>
              {line}
            </Text>
          ))}
        </View>
        {breach !== undefined && (
          <PressBox
            hitSlop={10}
            onPress={() => Alert.alert(locale.contraryDetail, breach, [{ text: locale.ok }])}
          >
            <Text style={styles.breach}>{locale.contraryDetail}</Text>
          </PressBox>
        )}
      </View>
    </View>
  </View>
));

const PINK = '#e8668a';

const styles = StyleSheet.create({
  card: { gap: SPACE.s },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACE.s },
  title: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  waiting: { ...TEXT.note, lineHeight: 24, color: '#b8541a' },
  stamp: { marginVertical: -SPACE.s },
  product: { flexDirection: 'row' },
  icon: { width: 30, lineHeight: 22 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACE.s },
  name: { ...TEXT.body, flex: 1 },
  price: { ...TEXT.body, fontWeight: 'bold' },
  breach: { ...TEXT.note, color: '#c93532', textDecorationLine: 'underline' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  button: {
    minWidth: 84,
    minHeight: 40,
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: COLORS.line,
  },
  pressed: { backgroundColor: theme.color.fillTap },
  strong: { borderColor: COLORS.primary, backgroundColor: COLORS.primary },
  strongPressed: { backgroundColor: theme.color.brandTap },
  buttonText: { ...TEXT.note, color: COLORS.textBase, textAlign: 'center' },
  strongText: { color: '#fff', fontWeight: 'bold' },
});
