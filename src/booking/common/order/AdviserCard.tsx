import { StyleSheet, View } from 'react-native';
import { askToCall } from '@/components/askToCall';
import { AvatarImage } from '@/components/AvatarImage';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type { IMTokenResult } from '@/net/services/IM';
import { UtilFunc } from '@/net/UtilFunc';
import { Text } from '@/platform/Text';

interface Props {
  adviser: Pick<NonNullable<IMTokenResult['User']>, 'UserCode' | 'Name' | 'CustomerService'>;
  onWrite?: () => void;
}

/** An adviser with how he is rated and what he has done, and the ways to reach him. */
export function AdviserCard({ adviser: { UserCode, Name, CustomerService }, onWrite }: Props) {
  const { WorkPhone, UserCommentScore, UserServiceCount } = CustomerService;
  return (
    <Card style={styles.card}>
      <View>
        <AvatarImage
          pathType={1}
          imagePath={UtilFunc.getUserPicture(UserCode, 3)}
          imgWidth={60}
          imgHeight={60}
        />
        <View style={styles.online}>
          <Icon icon="0xe699" size={9} color="#fff" />
        </View>
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {Name}
          </Text>
          <Icon icon="0xe68c" size={14} color="#ff9800" />
          <Text style={TEXT.note}>{UserCommentScore.AVGScore}</Text>
        </View>
        <Text style={TEXT.note}>
          {`${locale.serviceCustomerNum} ${UserServiceCount.CustomerServiceCount}`}
        </Text>
        <Text style={TEXT.note}>{`${locale.programmeNum} ${UserServiceCount.FormulaCount}`}</Text>
      </View>
      {onWrite && <Mark icon="0xe66b" label={locale.adviser_write} onPress={onWrite} />}
      {!!WorkPhone && (
        <Mark icon="0xe66f" label={locale.call} onPress={() => askToCall(WorkPhone)} />
      )}
    </Card>
  );
}

interface MarkProps {
  icon: string;
  label: string;
  onPress: () => void;
}

const Mark = ({ icon, label, onPress }: MarkProps) => (
  <Press role="button" aria-label={label} style={styles.mark} onPress={onPress}>
    <Icon icon={icon} size={20} color={COLORS.primary} />
  </Press>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  online: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    borderWidth: 2,
    borderColor: '#fff',
    backgroundColor: COLORS.correctColor,
  },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  name: { ...TEXT.heading, flexShrink: 1 },
  mark: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#e8f5f2',
  },
});
