/*
 * Edits one field of the employee's own record, chosen by Type, which picks the keyboard, the
 * filter on typing and the way of saving. Names go out as information, while phone and email must
 * pass a check and go out as contact.
 */
import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { isEmail, isMobile } from '@/components/form/rules';
import { TextAreaItem } from '@/components/input';
import { accountName } from '@/components/input/phone';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { forEmployees } from '../forEmployees';
import { withContact, withInformation } from './changes';
import { EditPage } from './EditPage';
import { useFinalUpdate } from './useUpdate';

type Field = 'FullName' | 'LastNameEn' | 'FirstNameEn' | 'PHONE' | 'EMAIL';

interface Props {
  Type: Field;
  /** What it is now. */
  Content: string;
  Title: string;
}

/**
 * Both Latin-name fields must share this very object: isTaken recognises them by identity, so a
 * copy for one of them would switch off its filter.
 */
const latin: TextInputProps = { keyboardType: 'email-address', autoCapitalize: 'characters' };
const inputs: Record<Field, TextInputProps> = {
  FullName: {},
  LastNameEn: latin,
  FirstNameEn: latin,
  PHONE: { keyboardType: 'phone-pad' },
  EMAIL: { keyboardType: 'email-address', autoCapitalize: 'none' },
};

/** Whether the field takes what was typed into it. */
const isTaken = (field: Field, text: string) =>
  inputs[field] !== latin || !text || /[A-Za-z]/.test(text);

/**
 * Each problem is a key of locale, looked up only when the check fails.
 */
const checks = {
  PHONE: { isRight: isMobile, problem: 'wrongMPNum' },
  EMAIL: { isRight: isEmail, problem: 'wrongEmail' },
} as const;

/** Changes one field of an employee's own record. */
export const EditMyAccountInfo = forEmployees<Props>(({ navigator, Type, Content, Title }) => {
  const [text, setText] = useState(Content);
  const update = useFinalUpdate();
  const save = () => {
    // The three name fields are trimmed and sent under their own name: Type "LastNameEn" with " LI
    // " gives { LastNameEn: "LI" }.
    if (Type !== 'PHONE' && Type !== 'EMAIL')
      return update(withInformation({ [Type]: text.trim() }));
    const { isRight, problem } = checks[Type];
    // The check and the update both use the text as accountName returns it, so what was tested is
    // what is sent.
    const contact = accountName(text);
    if (isRight(contact)) update(withContact(Type, contact));
    else Toast.info(locale[problem]);
  };
  return (
    <EditPage title={Title} navigator={navigator} saveText={locale.ok} onSave={save}>
      <TextAreaItem
        last
        {...inputs[Type]}
        rows={5}
        placeholder={locale.inputContent}
        aria-label={Title}
        value={text}
        onChange={(typed) => {
          // The input has several rows but the value is one line, so typed or pasted breaks are
          // dropped. A refused text leaves the state alone: for a Latin name "LI2" is taken and
          // "12" is not, while an empty text passes so that the field can be cleared.
          const line = typed.replace(/[\r\n]/g, '');
          if (isTaken(Type, line)) setText(line);
        }}
      />
    </EditPage>
  );
});
