/*
 * Opens a sign-in account for an employee who exists already, as the third step of the wizard.
 * Typing goes through editAccount into the store, and the rows show what the store holds, so the
 * step keeps no copy of its own. The main button checks the form, calls clientManNoInsert and,
 * after success, shows a message whose button leaves the wizard. The other button leaves without
 * an account; the employee stays.
 */
import { observer } from 'mobx-react-lite';
import { useForm } from '@/components/form';
import { FormCard } from '@/components/form/FormCard';
import { PickerRow, TextRow } from '@/components/form/formRows';
import { isEmail } from '@/components/form/rules';
import { phoneDigits } from '@/components/input/phone';
import { useSubmit } from '@/components/load/useSubmit';
import { locale } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';
import { forEmployees, type EmployeeProps } from '../forEmployees';
import type { ClientManInfo } from './ClientManInfo';
import { isMobileOf } from './newEmployee';
import { WizardStep } from './WizardStep';

/**
 * The picker works with text, so these two stand for isByMail false and true. They are also the
 * keys of the phone and mail rows: with different keys React builds a new row on a switch, instead
 * of passing one row's inner state on to the other.
 */
const BY_PHONE = '0';
const BY_MAIL = '1';

interface Props {
  store: ClientManInfo;
  /**
   * Answered by insertClientManInfo, so the employee has to be saved before this step opens.
   */
  personCode: string;
  /** Back to whoever wanted a new employee. */
  leave: () => void;
}

/** Lets the new employee sign in. */
export const EmployeeAccountStep = forEmployees<Props>(
  observer(({ store, personCode, leave }: Props & EmployeeProps) => {
    const submit = useSubmit(locale.passengers_accountDredge);
    // Both belong to the same form: rows goes to the WizardStep around the fields, and isComplete
    // is asked before sending.
    const { rows, isComplete } = useForm();
    // Read while rendering, so the observer draws again after an edit. PassWord also steers the
    // row below it: the repetition can't be edited while it is empty and is valid only if equal.
    // Phone is checked against the area code of the employee's first contact, as this step has no
    // choice of country, and phoneDigits cleans it before it is stored.
    const { isByMail, Phone, Email, PassWord, RePassWord } = store.clientMan;

    // Leaves when the message is confirmed, not at once, so that the user sees that the account is
    // open.
    const tell = () =>
      Alert.alert('', locale.passengers_accountSuccessfully, [
        { text: locale.confirm, onPress: leave },
      ]);
    // An incomplete form sends nothing. If the store refuses because an account was opened with
    // other entries, tell is not run and the wizard stays open.
    const openAccount = () => {
      if (isComplete()) void submit(() => store.clientManNoInsert(personCode), tell);
    };
    return (
      <WizardStep
        step={3}
        rows={rows}
        buttons={[
          { title: locale.passengers_returnList, onPress: leave },
          { title: locale.passengers_dredge, isMain: true, onPress: openAccount },
        ]}
      >
        <FormCard required title={locale.passengers_accountDredge}>
          <PickerRow
            title={locale.passengers_accountType}
            options={[
              { value: BY_PHONE, label: locale.phoneNumber },
              { value: BY_MAIL, label: locale.emial },
            ]}
            value={isByMail ? BY_MAIL : BY_PHONE}
            onChange={(type) => store.editAccount({ isByMail: type === BY_MAIL })}
          />
          {isByMail ? (
            <TextRow
              key={BY_MAIL}
              type="email-address"
              autoCapitalize="none"
              value={Email}
              placeholder={locale.passengers_inputHint + locale.emial}
              validator={isEmail}
              errorInfo={locale.form_emailErrorInfo}
              onChange={(text) => store.editAccount({ Email: text })}
            >
              {locale.email}
            </TextRow>
          ) : (
            <TextRow
              key={BY_PHONE}
              type="number"
              value={Phone}
              placeholder={locale.passengers_phoneNumPh}
              validator={(text) => isMobileOf(store.info.ClientMan.Annts[0].CountryAreaCode, text)}
              errorInfo={locale.form_phoneErrorInfo}
              onChange={(text) => store.editAccount({ Phone: phoneDigits(text) })}
            >
              {locale.phoneNumber}
            </TextRow>
          )}
          <TextRow
            type="password"
            value={PassWord}
            placeholder={locale.passengers_inputHint + locale.passengers_password}
            onChange={(text) => store.editAccount({ PassWord: text })}
          >
            {locale.passengers_password}
          </TextRow>
          <TextRow
            last
            type="password"
            value={RePassWord}
            editable={!!PassWord}
            placeholder={locale.passengers_inputHint + locale.passengers_passwordConfirm}
            validator={(text) => text === PassWord}
            errorInfo={locale.passengers_passwordDifferent}
            onChange={(text) => store.editAccount({ RePassWord: text })}
          >
            {locale.passengers_passwordConfirm}
          </TextRow>
        </FormCard>
      </WizardStep>
    );
  }),
);
