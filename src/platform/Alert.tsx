import { AppState, Alert as SystemAlert, type AlertButton, type AlertOptions } from 'react-native';
import { display } from './display';
import { DOUBLE_PRESS_MS } from './lastPress';

export type { AlertButton, AlertOptions };

type Question = [title: string, message: string, buttons: AlertButton[], options: AlertOptions];

/** What the system was to show so shortly before the app left may never have shown. */
const SHOWING_MS = 1000;

/** The system shows one alert, and closes it unanswered for the next. Only the first of these shows. */
const questions: Question[] = [];
let showing: { since: number } | undefined;

function showFirst() {
  const [question] = questions;
  // While another app is in front the system loses alerts.
  if (!question || showing || AppState.currentState === 'background') return;
  const [title, message, buttons, options] = question;
  const shown = { since: Date.now() };
  showing = shown;
  const closed = (isAnswered: boolean, then?: () => void) => () => {
    // It shows once more by now, and waits for another answer.
    if (showing !== shown) return;
    if (isAnswered) questions.shift();
    // The second half of a double press must not answer the next one.
    showing = { since: 0 };
    setTimeout(() => {
      showing = undefined;
      showFirst();
    }, DOUBLE_PRESS_MS);
    then?.();
  };
  SystemAlert.alert(
    title,
    message,
    buttons.map(({ text = display.confirm, onPress, ...button }) => ({
      ...button,
      text,
      onPress: closed(true, onPress),
    })),
    {
      ...options,
      // Otherwise only the system can have closed it, together with the app's window.
      onDismiss: options.cancelable ? closed(true, options.onDismiss) : closed(false),
    },
  );
}

AppState.addEventListener('change', (state) => {
  const isNew = showing && Date.now() - showing.since < SHOWING_MS;
  if (state === 'background' && isNew) showing = undefined;
  showFirst();
});

const inScript = (text?: string | null) => (text ? display.notice(text) : '');

/** The system's alerts, one after the other, with title and message in the chosen script. */
export const Alert = {
  alert(
    title?: string | null,
    message?: string | null,
    buttons: AlertButton[] = [{}],
    options: AlertOptions = {},
  ) {
    questions.push([inScript(title), inScript(message), buttons, options]);
    showFirst();
  },
};
