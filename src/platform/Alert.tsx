import { Alert as SystemAlert, type AlertButton, type AlertOptions } from 'react-native';
import { display } from './display';

export type { AlertButton, AlertOptions };

/** The system's alert, with its title and message in the chosen script. */
export const Alert = {
  alert(title?: string | null, message?: string | null, ...rest: [AlertButton[]?, AlertOptions?]) {
    SystemAlert.alert(
      title ? display.notice(title) : '',
      message ? display.notice(message) : '',
      ...rest,
    );
  },
};
