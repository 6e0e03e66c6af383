/*
 * Draws a card with the face, name and phone of the signed-in adviser. The data comes from one
 * module-wide Loading that is tied to the session number and shared by the cards that mount in
 * that session. Each card asks it to reload on mounting and reads its result and failure inside
 * observer.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../components/Card';
import { Loading } from '../components/load/Loading';
import { Photo } from '../components/Photo';
import { RetryLine } from '../components/RetryLine';
import { ActivityIndicator } from '../components/ActivityIndicator';
import { COLORS, SPACE, TEXT } from '../components/theme';
import { session } from '../net/session';
import { loadStaffInfo } from '../net/staffInfo';
import { UtilFunc } from '../net/UtilFunc';
import { Text } from '../platform/Text';

/**
 * A record without a UserCode becomes null, so the card never draws empty details for it.
 */
async function load() {
  const staff = await loadStaffInfo();
  return staff.UserCode ? staff : null;
}

const startLoading = () => ({ session: session.number, adviser: new Loading(load) });
let latest = startLoading();

/** One for both tabs: what comes on one of them, the other shows too. */
function adviserOfSession() {
  // Under a new session number a fresh Loading takes over, so that a card mounted for the next
  // adviser does not begin with the record of the one before.
  if (latest.session !== session.number) latest = startLoading();
  return latest.adviser;
}

/** Who is signed in. */
export const AdviserCard = observer(() => {
  // Passed, not called: React runs it at the first render only, so a mounted card keeps its
  // Loading even if the session changes meanwhile.
  const [adviser] = useState(adviserOfSession);
  const { result: staff, failure, reload } = adviser;
  // The void matters: React would take a returned promise for the effect's cleanup.
  useEffect(() => void adviser.reload(), [adviser]);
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
