/*
 * Draws the card with the personal data of the employee who is being entered. The rows keep
 * nothing themselves: they read the store and hand changes back through edit, editContact or
 * chooseNationality, and as observers they are drawn again from there. Department and nationality
 * are chosen on pages of their own, which answer through a callback.
 */
import { observer } from 'mobx-react-lite';
import { PhoneRow } from '@/booking/common/travellers/PhoneRow';
import { FormCard } from '@/components/form/FormCard';
import { LinkRow, PickerRow, TextRow } from '@/components/form/formRows';
import { isEmail } from '@/components/form/rules';
import { phoneDigits } from '@/components/input/phone';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import { nationalityName } from '@/net/services/NationalityInfo';
import type { ClientManInfo } from './ClientManInfo';
import { isMobileOf } from './newEmployee';

interface Props {
  store: ClientManInfo;
}

/** Who the new employee is, and how he is reached. */
export const EssentialRows = observer(({ store }: Props) => {
  const open = useOpen(usePage()!.navigator);
  const { Name, Sex, DepartmentCode, DepartmentInfo, Annts } = store.info.ClientMan;
  // The contacts are a fixed pair, telephone at 0 and mail at 1, so edits name them by place. The
  // mail may stay empty, which is why its validator lets an empty text pass before isEmail is
  // asked.
  const mail = Annts[1].Value;
  const chooseDepartment = () =>
    open('OrganizationPickerPage', {
      departmentCode: DepartmentCode,
      confirm: (department) => {
        // The picker answers null when it is confirmed with nothing ticked. The department chosen
        // before then stays: this row can replace it but not clear it.
        if (!department) return;
        const { DepartmentCode: code, NameCn } = department;
        // Code and name change together, as the row takes the code for its value but shows the
        // name. With only one of them edited, it would show another department than the one it
        // holds.
        store.edit({ DepartmentCode: code, DepartmentInfo: NameCn });
      },
    });
  return (
    <FormCard required title={locale.passengers_essentialInformation}>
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
      <PhoneNumber store={store} />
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
    </FormCard>
  );
});

/**
 * The picker gets chooseNationality itself and calls it apart from the store, so that method has
 * to stay bound to its store.
 */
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

/**
 * The area code decides what counts as a mobile number, so both are read from the same contact.
 * Changing the code can make a number wrong that was right before: 91234567 passes under 65 but
 * not under 86, which wants eleven digits.
 */
const PhoneNumber = observer(({ store }: Props) => {
  const { Value, CountryAreaCode } = store.info.ClientMan.Annts[0];
  return (
    <PhoneRow
      label={locale.phoneNumber}
      value={Value}
      validator={(text) => isMobileOf(CountryAreaCode, text)}
      errorInfo={locale.form_phoneErrorInfo}
      onChange={(text) => store.editContact(0, { Value: phoneDigits(text) })}
      areaCode={CountryAreaCode}
      onAreaCode={(code) => store.editContact(0, { CountryAreaCode: code })}
    />
  );
});
