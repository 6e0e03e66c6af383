/*
 * Shows a legal text as a scrolling page with a title bar, either as a route of its own or laid
 * over the question for consent. The bar's left button and the back key share one handler, which
 * leaves in the way that fits the place.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { NavBar } from '@/components/NavBar';
import { COLORS, TEXT } from '@/components/theme';
import type { Navigator } from '@/navigation';
import { BackKey } from '@/platform/BackKey';
import { Text } from '@/platform/Text';
import type { LegalText } from './LegalText';

/**
 * Both are optional, as a page uses one or the other.
 */
export interface LegalPageProps {
  /** Given when the page is a route. */
  navigator?: Navigator;
  /** Closes the page where it lies over the question for consent. */
  RefreshEvent?: () => void;
}

interface Props extends LegalPageProps {
  title: string;
  text: LegalText;
  /**
   * Chooses the way out: `RefreshEvent` when true, the navigator when false or absent.
   */
  overConsent?: boolean;
}

export function LegalPage({ title, text, navigator, overConsent, RefreshEvent }: Props) {
  const back = () => {
    // Consent wins even if a navigator was passed too, so the route beneath is not popped. If the
    // chosen callback is missing, nothing closes.
    if (overConsent) RefreshEvent?.();
    else navigator?.pop();
    // In React Native, true marks a back press as handled and stops the default action.
    return true;
  };
  return (
    <View style={styles.page}>
      <BackKey onPress={back} />
      <NavBar title={title} onLeftClick={back} />
      <View style={styles.line} />
      {/* The keyboard scrolls it. */}
      <ScrollView tabIndex={0} style={styles.scroll} contentContainerStyle={styles.content}>
        {!!text.introduction && <Text style={styles.introduction}>{text.introduction}</Text>}
        {text.sections.map((section, position) => (
          <View key={position} style={styles.section}>
            {!!section.title && (
              <Text role="heading" style={styles.title}>
                {section.title}
              </Text>
            )}
            <Text style={styles.text}>{section.content}</Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `flex: 1` on both page and scroll area gives the text the height left below the bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: COLORS.line },
  scroll: { flex: 1 },
  content: { padding: 15, paddingBottom: 30 },
  introduction: { fontSize: 18, lineHeight: 28, color: COLORS.textBase },
  section: { marginTop: 18 },
  title: TEXT.title,
  text: { marginTop: 6, marginLeft: 6, fontSize: 16, lineHeight: 26, color: COLORS.textLight },
});
