/*
 * Shows a notice about cookies over the page, with a link that opens the policy in a box of its
 * own. It begins hidden and asks the device for a record under one key: when that load fails, the
 * notice appears. Closing it hides it and writes the record, so that the load succeeds the next
 * time and nothing shows.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalBox } from '@/components/ModalBox';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { storage } from '@/globals';
import { Text } from '@/platform/Text';
import { CookiePolicy } from './cookiePolicy';

const KEY = 'EcPopupState';
/**
 * The first line is indented by characters: seven no-break spaces and a plain one, eight in all.
 */
const INDENT = `${'\u00a0'.repeat(7)} `;
const POLICY = 'Cookie政策';

const openPolicy = () => new ModalBox().alert(<CookiePolicy />, POLICY);

/** Tells of cookies until its reader closes it: then for as long as the device remembers that. */
export function EcPopup() {
  // Hidden until the load has failed, or the notice would flash up for those who have closed it
  // before.
  const [isShow, setIsShow] = useState(false);
  useEffect(() => {
    // There is a record only once it has been closed.
    storage.load({ key: KEY }).catch(() => setIsShow(true));
  }, []);
  if (!isShow) return null;

  // Hides at once and does not wait for the storage. That a record exists is what counts: the
  // `isShow: false` in it is not read above.
  const savePupopState = () => {
    setIsShow(false);
    void storage.save({ key: KEY, rawData: JSON.stringify({ isShow: false }) });
  };
  return (
    <View style={styles.notice}>
      <Text style={TEXT.caption}>
        {INDENT}
        为提供良好的体验,本App使用了Cookie技术搜集您的相关信息并保密存储,如继续浏览本应用,表示您已阅读并接受
        <Text role="link" style={styles.link} onPress={openPolicy}>
          《{POLICY}》
        </Text>
      </Text>
      <Press style={styles.close} onPress={savePupopState}>
        <Text style={styles.closeText}>关闭</Text>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    top: 35,
    left: 10,
    right: 10,
    padding: SPACE.s,
    paddingBottom: 0,
    borderRadius: 8,
    backgroundColor: 'rgba(255,255,255,0.95)',
    boxShadow: '0 2px 10px rgba(0,0,0,0.2)',
  },
  link: { color: COLORS.link },
  close: {
    height: 40,
    paddingHorizontal: SPACE.s,
    alignSelf: 'flex-end',
    justifyContent: 'center',
  },
  closeText: { ...TEXT.note, fontWeight: 'bold', color: COLORS.textBase },
});
