import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { CardButton } from '../applications/CardButton';

interface Props {
  title: ReactNode;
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

const PINK = '#e8668a';

const styles = StyleSheet.create({
  card: { gap: SPACE.s },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACE.s },
  title: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  waiting: { ...TEXT.note, lineHeight: 24, color: COLORS.textWaiting },
  stamp: { marginVertical: -SPACE.s },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
});
