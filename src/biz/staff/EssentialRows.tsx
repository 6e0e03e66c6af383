import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { LABEL_CHARACTERS, LinkRow, PickerRow, Section, TextRow } from '@/components/form/formRows';
import { isEmail } from '@/components/form/rules';
import { diallingCode, phoneDigits } from '@/components/input/phone';
import { inputItemStyles, labelWidth } from '@/components/input/styles';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { nationalityName } from '@/net/services/NationalityInfo';
import { Text } from '@/platform/Text';
import type { ClientManInfo } from './ClientManInfo';
import { isMobileOf } from './newEmployee';

interface Props {
  store: ClientManInfo;
}

/** Who the new employee is, and how he is reached. */
export const EssentialRows = observer(({ store }: Props) => {
  const open = useOpen(usePage()!.navigator);
  const { Name, Sex, DepartmentCode, DepartmentInfo, Annts } = store.info.ClientMan;
  const mail = Annts[1].Value;
  const chooseDepartment = () =>
    open('OrganizationPickerPage', {
      departmentCode: DepartmentCode,
      confirm: (department) => {
        if (!department) return;
        const { DepartmentCode: code, NameCn } = department;
        store.edit({ DepartmentCode: code, DepartmentInfo: NameCn });
      },
    });
  return (
    <Section required title={locale.passengers_essentialInformation}>
      <TextRow value={Name} onChange={(text) => store.edit({ Name: text })}>
        {locale.fullName}
      </TextRow>
      <PickerRow
        title={locale.sex}
        options={[
          { value: 'Female', label: locale.women },
          { value: 'Male', label: locale.man },
        ]}
        value={Sex}
        onChange={(value) => store.edit({ Sex: value })}
      />
      <NationalityRow store={store} />
      <PhoneRow store={store} />
      <TextRow
        optional
        type="email-address"
        autoCapitalize="none"
        value={mail}
        placeholder={locale.passengers_emailPh}
        validator={(text) => !text || isEmail(text)}
        errorInfo={locale.form_emailErrorInfo}
        onChange={(text) => store.editContact(1, { Value: text })}
      >
        {locale.emial}
      </TextRow>
      <LinkRow
        optional={false}
        value={DepartmentCode}
        text={DepartmentInfo}
        placeholder={locale.passengers_chooseOrganization}
        onClick={chooseDepartment}
      >
        {locale.passengers_organization}
      </LinkRow>
    </Section>
  );
});

const NationalityRow = observer(({ store }: Props) => {
  const open = useOpen(usePage()!.navigator);
  return (
    <LinkRow
      text={nationalityName(store.nationality)}
      placeholder={locale.booking_please_select}
      onClick={() => open('NationalityPicker', { callback: store.chooseNationality })}
    >
      {locale.booking_nationality}
    </LinkRow>
  );
});

const PhoneRow = observer(({ store }: Props) => {
  const open = useOpen(usePage()!.navigator);
  const { Value, CountryAreaCode } = store.info.ClientMan.Annts[0];
  const chooseCountry = () =>
    open('CountryAreaCodePicker', {
      confirm: ({ AreaCode }) => store.editContact(0, { CountryAreaCode: AreaCode }),
    });
  return (
    <TextRow
      type="number"
      labelNumber={LABEL_CHARACTERS + 3}
      aria-label={locale.phoneNumber}
      hint={locale.form_enterHint + locale.phoneNumber}
      value={Value}
      placeholder={locale.passengers_phoneNumPh}
      validator={(text) => isMobileOf(CountryAreaCode, text)}
      errorInfo={locale.form_phoneErrorInfo}
      onChange={(text) => store.editContact(0, { Value: phoneDigits(text) })}
    >
      <View style={styles.label}>
        <Text style={[inputItemStyles.label, styles.name]}>{locale.phoneNumber}</Text>
        <Press aria-label="国家或地区代码" onPress={chooseCountry} style={styles.code}>
          <Text style={styles.codeText}>+{diallingCode(CountryAreaCode)}</Text>
        </Press>
      </View>
    </TextRow>
  );
});

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center' },
  name: { width: labelWidth(LABEL_CHARACTERS) },
  code: { flex: 1, height: 44, justifyContent: 'center' },
  codeText: { fontSize: 16, lineHeight: 20, color: COLORS.link },
});
