import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/Card';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';

/** To any train on sale until then, and to one on the same day after that. */
const FREE_HOURS = 48;

/** What the railway's rules allow so many hours before the train leaves. */
export const ChangeRules = observer(({ hours }: { hours: number }) => {
  const trains = hours > FREE_HOURS ? locale.change_more48 : locale.change_less48;
  return (
    <Card style={styles.card}>
      <Text style={styles.trains}>{trains}</Text>
      {locale.change_costChangeResult
        .trim()
        .split('\n')
        .map((rule) => (
          <Text key={rule} style={styles.rule}>
            {rule}
          </Text>
        ))}
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { gap: SPACE.s },
  trains: { ...TEXT.heading, fontWeight: 'bold' },
  rule: { ...TEXT.body, color: COLORS.textLight },
});
