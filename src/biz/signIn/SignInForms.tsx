/*
 * Draws the two forms of the sign-in page, one for account and password, one for telephone and SMS
 * code. They keep no text of their own: inputs show the store's values and write back through
 * store.edit, and as observers the forms follow when the store changes, for instance when the last
 * account is filled in. The keyboard's submit key and the main button start the same sign-in. Refs
 * only move the focus from one input to the next.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { AreaCode } from '@/components/input/AreaCode';
import { IconInput } from '@/components/input/IconInput';
import { PhoneInput } from '@/components/input/PhoneInput';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen, type Navigator } from '@/navigation';
import { Text } from '@/platform/Text';
import type { InputElement } from '@/platform/TextInput';
import { MainButton } from '../traveller/SignInFrame';
import type { BizLoginStore } from './BizLoginStore';
import { CodeField } from './CodeField';

interface Props {
  store: BizLoginStore;
  navigator: Navigator;
}

/**
 * Resetting the password elsewhere empties the field through store.edit, which also marks it as
 * typed. A prepare that finishes later then does not put the old password back.
 */
export const PasswordForm = observer(({ store, navigator }: Props) => {
  const open = useOpen(navigator);
  const password = useRef<InputElement>(null);
  const { remember } = store;
  // Needs no check here: the store shows a toast when the account or the password is empty, and
  // starts nothing while a sign-in is running.
  const submit = () => void store.signInWithPassword();
  // What stands in the field is the old one.
  const onReset = () => store.edit({ password: '' });
  return (
    <>
      <IconInput
        icon="0xe65c"
        placeholder={locale.account}
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        value={store.account}
        onChangeText={(account) => store.edit({ account })}
        onSubmitEditing={() => password.current?.focus()}
      />
      <IconInput
        ref={password}
        icon="0xe65e"
        placeholder={locale.password}
        secureTextEntry
        autoComplete="current-password"
        returnKeyType="go"
        value={store.password}
        onChangeText={(typed) => store.edit({ password: typed })}
        onSubmitEditing={submit}
      />
      <View style={styles.line}>
        <Press
          role="checkbox"
          aria-checked={remember}
          style={styles.choice}
          onPress={() => store.edit({ remember: !remember })}
        >
          <Icon
            icon={remember ? '0xe673' : '0xe672'}
            size={18}
            color={remember ? COLORS.primary : COLORS.textLighter}
          />
          <Text style={styles.text}>{locale.rememberPass}</Text>
        </Press>
        <Press role="link" style={styles.choice} onPress={() => open('VerAccount', { onReset })}>
          <Text style={[styles.text, styles.link]}>{locale.forgetPass}</Text>
        </Press>
      </View>
      <MainButton title={locale.login} onPress={submit} />
    </>
  );
});

/**
 * The button for a code stays inactive until store.isPhoneComplete, which depends on number and
 * area code together: 91234567 is too short for +86 but complete for +852.
 */
export const CodeForm = observer(({ store, navigator }: Props) => {
  const open = useOpen(navigator);
  const code = useRef<InputElement>(null);
  // Goes to the AreaNumber screen, which calls it with bare digits such as '852'. The plus sign is
  // added only for display.
  const getAreaNumber = (areaCode: string) => store.edit({ areaCode });
  // The focus moves at once, without waiting for the request, so the user can type the code as
  // soon as it arrives.
  const askForCode = () => {
    void store.askForCode();
    code.current?.focus();
  };
  // The store answers an empty code with a toast. A code already proved for the same number is not
  // sent to the servers again, so pressing once more after a later failure works.
  const submit = () => void store.signInWithCode();
  return (
    <>
      <PhoneInput
        lead={
          <AreaCode onPress={() => open('AreaNumber', { getAreaNumber })}>
            {`+ ${store.areaCode}`}
          </AreaCode>
        }
        placeholder={locale.mpNumber}
        returnKeyType="next"
        submitBehavior="submit"
        value={store.phone}
        onChangeText={(phone) => store.edit({ phone })}
        onSubmitEditing={() => code.current?.focus()}
      />
      <CodeField
        ref={code}
        request={store.code}
        inactive={!store.isPhoneComplete}
        value={store.verCode}
        onChangeText={(verCode) => store.edit({ verCode })}
        onAsk={askForCode}
        onSubmit={submit}
      />
      <MainButton title={locale.login} onPress={submit} />
    </>
  );
});

/**
 * The negative bottom margin draws what follows 16 closer, making up for part of the height of 40
 * that gives the two choices a comfortable area to press.
 */
const styles = StyleSheet.create({
  line: { marginTop: 8, marginBottom: -16, flexDirection: 'row', justifyContent: 'space-between' },
  choice: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: 14, lineHeight: 20, color: COLORS.textLight },
  link: { color: COLORS.primary },
});
