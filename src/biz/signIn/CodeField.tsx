import { observer } from 'mobx-react-lite';
import type { Ref } from 'react';
import { CodeButton } from '@/components/input/CodeButton';
import { CodeInput } from '@/components/input/CodeInput';
import type { CodeRequest } from '@/components/load/CodeRequest';
import { componentTexts } from '@/i18n/componentTexts';
import { locale } from '@/i18n/locale';
import type { InputElement } from '@/platform/TextInput';

interface Props {
  ref?: Ref<InputElement>;
  request: CodeRequest;
  /** No code can be asked for yet. */
  inactive?: boolean;
  value: string;
  onChangeText: (code: string) => void;
  onAsk: () => void;
  onSubmit: () => void;
}

/** The line for a code that is sent to the user, and the button that has it sent. */
export const CodeField = observer((props: Props) => (
  <CodeInput
    ref={props.ref}
    placeholder={locale.verCode}
    value={props.value}
    onChangeText={props.onChangeText}
    onSubmitEditing={props.onSubmit}
  >
    <CodeButton
      caption={locale.sendVerCode}
      waiting={props.request.waiting(
        (seconds) => `${seconds}s ${locale.resendVerCode}`,
        componentTexts.state_waiting,
      )}
      inactive={props.inactive}
      onPress={props.onAsk}
    />
  </CodeInput>
));
