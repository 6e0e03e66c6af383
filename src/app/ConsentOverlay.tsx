/*
 * Draws the consent card over a half-transparent ground and lays a legal text over it when its
 * link is pressed. Two flags decide which text is mounted, and each text is given a RefreshEvent
 * callback that clears its flag. Agreeing is left to the caller through onAgree, while refusing
 * calls leaveApp directly. The answer is not stored here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { screen } from '@/navigation';
import { leaveApp } from '@/platform/backKey';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';

/** With hyphens at which the line does not break. */
const phone = settings.servicePhone.replaceAll('-', '\u2011');

/**
 * The first entry carries on the sentence that begins above the links and runs through them, so
 * these three parts have to be changed together. The entries are joined with line breaks because a
 * single Text shows them all.
 */
const terms = [
  '内的所有条款，尤其是:',
  '1.我们对您的个人信息的收集/保存/使用/对外提供/保护等规则条款，以及您的用户权利等条款; ',
  '2. 约定我们的限制责任、免责条款; ',
  `3.其他以颜色或加粗进行标识的重要条款。如您对以上协议有任何疑问，可通过客服电话：${phone} 与我们联系。`,
  '您点击“同意并继续”的行为即表示您已阅读完毕并同意以上协议的全部内容。',
  '如您同意以上协议内容，请点击“同意并继续”!',
].join('\n');

/** Asks on the first launch for consent to the legal texts, which can be read from here. */
export function ConsentOverlay({ onAgree }: { onAgree: () => void }) {
  // The texts are views over the card, not routes of a navigator. The card stays mounted beneath
  // them, so closing a text leads back to it as it was left.
  const [showServiceAgreement, setShowServiceAgreement] = useState(false);
  const [showPrivacyPolicy, setShowPrivacyPolicy] = useState(false);
  // The lookup runs at each render, so it has to give the same component for the same name: React
  // would mount a changed one afresh, and an open text would lose its state.
  const ServiceAgreement = screen('ServiceAgreement');
  const PrivacyPolicy = screen('PrivacyPolicy');
  return (
    <View style={styles.cover}>
      <View role="dialog" aria-modal aria-label="服务协议与隐私政策" style={styles.card}>
        <Text style={styles.title}>服务协议与隐私政策</Text>
        <ScrollView style={styles.texts}>
          <Text style={styles.text}>
            感谢您使用BriselAPP!我们非常重视您的个人信息和隐私保护。为了更好地保障您的个人权益，在您使用我们的产品前，请务必审慎阅读
          </Text>
          <View style={styles.links}>
            <Press role="link" onPress={() => setShowServiceAgreement(true)}>
              <Text style={styles.link}>《服务协议》</Text>
            </Press>
            <Text style={styles.text}>和</Text>
            <Press role="link" onPress={() => setShowPrivacyPolicy(true)}>
              <Text style={styles.link}>《隐私政策》</Text>
            </Press>
          </View>
          <Text style={styles.text}>{terms}</Text>
        </ScrollView>
        <Press style={styles.agree} onPress={onAgree}>
          <Text style={styles.agreeText}>同意</Text>
        </Press>
        <Press style={styles.refuse} onPress={leaveApp}>
          <Text style={styles.refuseText}>不同意并退出APP</Text>
        </Press>
      </View>
      {showServiceAgreement && (
        <View style={StyleSheet.absoluteFill}>
          <ServiceAgreement
            ShowServiceAgreement
            RefreshEvent={() => setShowServiceAgreement(false)}
          />
        </View>
      )}
      {showPrivacyPolicy && (
        <View style={StyleSheet.absoluteFill}>
          <PrivacyPolicy ShowPrivacyPolicy RefreshEvent={() => setShowPrivacyPolicy(false)} />
        </View>
      )}
    </View>
  );
}

/**
 * The card is at most 90% of the height of its cover. When the terms need more, flexShrink lets
 * the scrolled part give way, while the title and both buttons keep their size and stay in sight.
 */
const styles = StyleSheet.create({
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(51,51,51,0.5)',
  },
  card: {
    alignSelf: 'stretch',
    marginHorizontal: 15,
    maxHeight: '90%',
    padding: 20,
    borderRadius: 10,
    backgroundColor: '#fff',
    alignItems: 'center',
  },
  title: { fontSize: 18, fontWeight: 'bold', color: COLORS.textBase, marginBottom: 14 },
  texts: { flexGrow: 0, flexShrink: 1 },
  text: { fontSize: 15, lineHeight: 24, color: COLORS.textLight },
  links: { flexDirection: 'row', alignItems: 'center', marginVertical: -2 },
  link: { fontSize: 15, lineHeight: 40, fontWeight: 'bold', color: COLORS.link },
  agree: {
    width: 250,
    height: 50,
    marginTop: 18,
    borderRadius: 25,
    backgroundColor: COLORS.primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  agreeText: { color: '#fff', fontSize: 17, fontWeight: 'bold' },
  refuse: { marginTop: 6, height: 40, paddingHorizontal: 20, justifyContent: 'center' },
  refuseText: { fontSize: 14, color: COLORS.textSecondary },
});
