/*
 * Shows a form in which a company asks for an account, and below it the sales contacts to
 * telephone instead. The inputs write into one form object, which send checks for gaps and hands
 * to companyApplyCU through useSubmit. When that succeeds, a toast confirms it and the screen
 * closes. The contacts come from the settings and play no part in the form.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { askToCall } from '@/components/askToCall';
import { Button } from '@/components/Button';
import { CardRow, FormCard } from '@/components/form/FormCard';
import { LABEL_CHARACTERS, TextRow } from '@/components/form/formRows';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { TextAreaItem } from '@/components/input';
import { useSubmit } from '@/components/load/useSubmit';
import { COLORS, hasLargeText, SPACE, TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import { companyApplyCU, type CompanyApplication } from './requests';

/**
 * These names are looked up both in settings.salesContacts and in locale, so a new role needs an
 * entry in each. The order here is the order of the rows.
 */
const roles = ['salesManager', 'divManager', 'accManager'] as const;

const ContactRow = ({ role }: { role: (typeof roles)[number] }) => {
  const { name, phone } = settings.salesContacts[role];
  return (
    <CardRow role="button" onPress={() => askToCall(phone)}>
      <Text maxFontSizeMultiplier={1.1} style={[TEXT.body, styles.role]}>
        {locale[role]}
      </Text>
      <Text style={[TEXT.body, styles.name]}>{name}</Text>
      <Text maxFontSizeMultiplier={1.15} style={styles.phone}>
        {phone}
      </Text>
      <Icon icon="0xe66f" size={18} color={COLORS.primary} />
    </CardRow>
  );
};

/** Where a company without an account leaves word, or calls. */
export const ApplyAccount = ({ navigator }: HostProps) => {
  // The fields start as '', and send takes '' to mean not filled in. A field added here is
  // therefore required as well.
  const [form, setForm] = useState<CompanyApplication>({
    CustomerCompanyName: '',
    ContactPerson: '',
    ContactMobile: '',
    ContactEmail: '',
    Content: '',
  });
  const submit = useSubmit(locale.applayAccount, {
    loading: locale.submit,
    expired: locale.loginFail,
  });

  // Ties an input to the form property of the same name, so that a row needs only to spread the
  // result.
  const field = (name: keyof CompanyApplication) => ({
    value: form[name],
    // Building on the latest state, not on the form of this render, keeps the other fields when
    // two changes fall into one render.
    onChange: (text: string) => setForm((now) => ({ ...now, [name]: text })),
  });
  const send = () => {
    // One gap is enough to stop: with four fields filled in and Content still '', the toast
    // appears and nothing is sent. A field of blanks only counts as filled in.
    if (Object.values(form).includes('')) {
      Toast.info(locale.incomplete);
      return;
    }
    // The screen closes only in the success callback, so after a failure the user still has what
    // was typed.
    void submit(
      () => companyApplyCU({ ID: null, ...form }),
      () => {
        Toast.info(locale.submitApply);
        navigator.pop();
      },
    );
  };
  return (
    <HostScreen title={locale.applayAccount} navigator={navigator}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text style={styles.hint}>{locale.applyOnline}</Text>
        <FormCard>
          <TextRow {...field('CustomerCompanyName')} placeholder={locale.companyName}>
            {`${locale.companyName}:`}
          </TextRow>
          <TextRow
            {...field('ContactPerson')}
            placeholder={locale.lang === 'EN' ? locale.name : locale.contact + locale.name}
          >
            {`${locale.contact}:`}
          </TextRow>
          <TextRow {...field('ContactMobile')} type="numeric" placeholder={locale.contactNumber}>
            {`${locale.contactNumber}:`}
          </TextRow>
          <TextRow {...field('ContactEmail')} type="email-address" placeholder={locale.email}>
            {`${locale.email}:`}
          </TextRow>
          <TextAreaItem
            {...field('Content')}
            title={`${locale.message}:`}
            labelNumber={LABEL_CHARACTERS}
            rows={4}
            placeholder={locale.message}
          />
        </FormCard>
        <Button type="primary" style={styles.button} onClick={send}>
          {locale.submit}
        </Button>
        <Text style={styles.hint}>{locale.contactWay}</Text>
        <FormCard>
          {roles.map((role) => (
            <ContactRow key={role} role={role} />
          ))}
        </FormCard>
      </ScrollView>
    </HostScreen>
  );
};

/**
 * The fixed width of 85 lines up the names behind the roles. With large text it is dropped, so
 * that a role takes the width it needs.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: SPACE.xl },
  hint: { ...TEXT.note, margin: SPACE.m, marginBottom: 0 },
  button: { margin: SPACE.m },
  role: hasLargeText ? {} : { width: 85 },
  name: { flex: 1 },
  phone: { ...TEXT.body, color: COLORS.primary },
});
