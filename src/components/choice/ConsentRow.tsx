/*
 * Draws a consent box and two links on two centred lines. It keeps no state: `agreed` comes in, a
 * tap asks for the opposite through `onChange`, and the tick changes when the owner passes the new
 * value. The outer press area catches taps beside the texts, while the inner ones carry the roles
 * for screen readers.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { Icon } from '../Icon';
import { Press } from '../Press';
import { COLORS } from '../theme';

interface Props {
  /**
   * Also begins the spoken label of the box, so it has to read on into the names of the two
   * documents.
   */
  text?: string;
  agreed: boolean;
  onChange: (agreed: boolean) => void;
  onServiceAgreement: () => void;
  onPrivacyPolicy: () => void;
}

/** A tap anywhere flips the box, except on the links: the inner press area takes the tap alone. */
export function ConsentRow({ text = '我已阅读并同意', agreed, onChange, ...links }: Props) {
  // Works from the value last drawn: two taps before the owner answers both report true while
  // `agreed` is false.
  const flip = () => onChange(!agreed);
  // An accessible parent would merge its children into one element and hide the links from screen
  // readers. The checkbox inside does the same flip, so nothing is lost to them or to the
  // keyboard.
  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.row} onPress={flip}>
      <View style={styles.line}>
        <Press
          role="checkbox"
          aria-checked={agreed}
          aria-label={`${text}服务协议和隐私政策`}
          style={[styles.target, styles.upper]}
          onPress={flip}
        >
          <View style={[styles.box, agreed && styles.ticked]}>
            {agreed && <Icon icon="0xe699" size={12} color={COLORS.primary} />}
          </View>
          <Text style={styles.text}>{text}</Text>
        </Press>
        <Press role="link" style={[styles.target, styles.upper]} onPress={links.onServiceAgreement}>
          <Text style={[styles.text, styles.link]}>服务协议</Text>
        </Press>
      </View>
      <View style={styles.line}>
        <Text style={styles.text}> 和 </Text>
        <Press role="link" style={styles.target} onPress={links.onPrivacyPolicy}>
          <Text style={[styles.text, styles.link]}>隐私政策</Text>
        </Press>
      </View>
    </Pressable>
  );
}

/**
 * The box is 16 high with 4 below it, which centres it on the text line of 24: 4 + 16 + 4.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'center', paddingHorizontal: 20 },
  line: { flexDirection: 'row', justifyContent: 'center' },
  // Room for a finger above the first line and below the second one; the texts stay together.
  target: { height: 40, flexDirection: 'row', alignItems: 'flex-start' },
  upper: { alignItems: 'flex-end' },
  box: {
    width: 16,
    height: 16,
    marginRight: 6,
    marginBottom: 4,
    borderRadius: 3,
    borderWidth: 1,
    borderColor: COLORS.textLighter,
    backgroundColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: { borderColor: COLORS.primary },
  text: { fontSize: 14, lineHeight: 24, color: COLORS.textLight },
  link: { color: COLORS.link, textDecorationLine: 'underline' },
});
