/*
 * Draws a page for a tab that is still to come: a bar with the title, a card with the signed-in
 * adviser, optional content and a sentence. The card gets its record from loadStaffInfo by itself,
 * and its one piece of state decides whether a spinner, a line for trying again or the details are
 * drawn.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '../components/ActivityIndicator';
import { LoadError } from '../components/LoadError';
import { NavBar } from '../components/NavBar';
import { COLORS } from '../components/theme';
import type { StaffInfo } from '../net/records';
import { UtilFunc } from '../net/UtilFunc';
import { Text } from '../platform/Text';
import { loadStaffInfo } from './office';

function Adviser({ face }: { face?: boolean }) {
  // Undefined means still waiting, an object without UserCode means that the record could not be
  // had, and the rest is a found adviser.
  const [staff, setStaff] = useState<StaffInfo>();
  useEffect(() => {
    // Setting staff back to undefined is how a retry starts: the effect depends on staff, runs
    // again and gets past this check. Once an answer is there it ends here, even for an empty one,
    // so nothing is asked in a loop.
    if (staff) return;
    let open = true;
    // An answer that comes after the card has gone is dropped, because the cleanup has set open to
    // false.
    void loadStaffInfo().then((found) => open && setStaff(found));
    return () => {
      open = false;
    };
  }, [staff]);

  if (!staff) return <ActivityIndicator />;
  // A failed lookup gives {}, which is truthy and passes the check above; only UserCode tells it
  // from a real record.
  if (!staff.UserCode)
    return <LoadError small message="个人资料加载失败" onRetry={() => setStaff(undefined)} />;
  return (
    <View style={styles.adviser}>
      {face && (
        <Image source={{ uri: UtilFunc.getFaceUrlPath(staff.UserLogo) }} style={styles.face} />
      )}
      <View style={styles.texts}>
        <Text style={styles.name}>{staff.StaffName}</Text>
        <Text style={styles.phone}>{staff.WorkPhone}</Text>
      </View>
    </View>
  );
}

interface Props {
  title: string;
  /** What is being built, in a sentence. */
  text: string;
  /** Whether the adviser's picture belongs here. */
  face?: boolean;
  /**
   * Drawn between the adviser's card and the sentence.
   */
  children?: ReactNode;
}

/** A tab that is not there yet: says so, and who is signed in. */
export const BeingBuilt = ({ title, text, face, children }: Props) => (
  <View style={styles.page}>
    <NavBar title={title} leftText=" " />
    <ScrollView>
      <View style={styles.card}>
        <Adviser face={face} />
      </View>
      {children}
      <Text style={styles.text}>{text}</Text>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.containerBg },
  card: {
    margin: 12,
    minHeight: 84,
    borderRadius: 8,
    backgroundColor: '#fff',
    justifyContent: 'center',
  },
  adviser: { padding: 16, flexDirection: 'row', alignItems: 'center' },
  face: { width: 60, height: 60, marginRight: 14, borderRadius: 30, backgroundColor: '#eee' },
  texts: { flex: 1 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: COLORS.textBase },
  phone: { fontSize: 15, lineHeight: 22, color: COLORS.textLight },
  text: {
    padding: 24,
    fontSize: 15,
    lineHeight: 22,
    color: COLORS.textLighter,
    textAlign: 'center',
  },
});
