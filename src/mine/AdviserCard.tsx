import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../components/ActivityIndicator';
import { Card } from '../components/Card';
import { useLoading } from '../components/load/Loading';
import { Photo } from '../components/Photo';
import { RetryLine } from '../components/RetryLine';
import { COLORS, SPACE, TEXT } from '../components/theme';
import type { StaffInfo } from '../net/records';
import { loadStaffInfo } from '../net/staffInfo';
import { UtilFunc } from '../net/UtilFunc';
import { Text } from '../platform/Text';

const orNothing = (staff: StaffInfo) => (staff.UserCode ? staff : null);
const load = async () => orNothing(await loadStaffInfo());

/** Who is signed in. */
export const AdviserCard = observer(() => {
  const known = orNothing(UtilFunc.getStaffInfo()) ?? undefined;
  const { result: staff, failure, reload } = useLoading(load, known);
  return (
    <Card style={styles.card}>
      {staff ? (
        <>
          <Photo uri={UtilFunc.getFaceUrlPath(staff.UserLogo)} style={styles.face} />
          <View style={styles.texts}>
            <Text style={TEXT.title}>{staff.StaffName}</Text>
            <Text style={styles.phone}>{staff.WorkPhone}</Text>
          </View>
        </>
      ) : failure ? (
        <RetryLine message="个人资料加载失败" onRetry={() => void reload()} />
      ) : (
        <ActivityIndicator />
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { minHeight: 90, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  face: { width: 60, height: 60, marginRight: SPACE.m, borderRadius: 30 },
  texts: { flex: 1 },
  phone: { ...TEXT.body, color: COLORS.textLight },
});
