import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { askToCall } from '@/components/askToCall';
import { Button } from '@/components/Button';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { InputItem, TextAreaItem } from '@/components/input';
import { useSubmit } from '@/components/load/useSubmit';
import { PlainRow } from '@/components/PlainRow';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import { companyApplyCU, type CompanyApplication } from './requests';

const LABEL = 5;

const roles = ['salesManager', 'divManager', 'accManager'] as const;

const ContactRow = ({ role }: { role: (typeof roles)[number] }) => {
  const { name, phone } = settings.salesContacts[role];
  return (
    <PlainRow onPress={() => askToCall(phone)}>
      <Text style={[TEXT.body, styles.role]}>{locale[role]}</Text>
      <Text style={[TEXT.body, styles.name]}>{name}</Text>
      <Text style={styles.phone}>{phone}</Text>
      <Icon icon="0xe66f" size={18} color={COLORS.primary} />
    </PlainRow>
  );
};

/** Where a company without an account leaves word, or calls. */
export const ApplyAccount = ({ navigator }: HostProps) => {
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

  const field = (name: keyof CompanyApplication) => ({
    value: form[name],
    onChange: (text: string) => setForm((now) => ({ ...now, [name]: text })),
  });
  const send = () => {
    if (Object.values(form).includes('')) {
      Toast.info(locale.incomplete);
      return;
    }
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
        <View style={styles.rows}>
          <InputItem
            {...field('CustomerCompanyName')}
            labelNumber={LABEL}
            placeholder={locale.companyName}
          >
            {`${locale.companyName}:`}
          </InputItem>
          <InputItem
            {...field('ContactPerson')}
            labelNumber={LABEL}
            placeholder={locale.lang === 'EN' ? locale.name : locale.contact + locale.name}
          >
            {`${locale.contact}:`}
          </InputItem>
          <InputItem
            {...field('ContactMobile')}
            labelNumber={LABEL}
            type="numeric"
            placeholder={locale.contactNumber}
          >
            {`${locale.contactNumber}:`}
          </InputItem>
          <InputItem
            {...field('ContactEmail')}
            labelNumber={LABEL}
            type="email-address"
            placeholder={locale.email}
          >
            {`${locale.email}:`}
          </InputItem>
          <TextAreaItem
            {...field('Content')}
            title={`${locale.message}:`}
            labelNumber={LABEL}
            rows={4}
            last
            placeholder={locale.message}
          />
        </View>
        <Button type="primary" style={styles.button} onClick={send}>
          {locale.submit}
        </Button>
        <Text style={styles.hint}>{locale.contactWay}</Text>
        <View style={styles.rows}>
          {roles.map((role) => (
            <ContactRow key={role} role={role} />
          ))}
        </View>
      </ScrollView>
    </HostScreen>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: SPACE.xl },
  hint: { ...TEXT.note, margin: SPACE.m, marginBottom: SPACE.s },
  rows: { backgroundColor: '#fff' },
  button: { margin: SPACE.m },
  role: { width: 85 },
  name: { flex: 1 },
  phone: { ...TEXT.body, color: COLORS.primary },
});
