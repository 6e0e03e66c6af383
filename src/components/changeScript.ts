import { events, globals, storage } from '@/globals';
import {
  loadScript,
  setCustomAlert,
  setCustomPicker,
  setCustomText,
  setCustomTextInput,
  setWebViewHTML,
  type ScriptCode,
} from '@/i18n/script';
import { log } from '@/platform/log';
import { Toast } from './Toast';

const TOLD_MS = 1000;

const tell = () => Toast.progress('正在设置语言...');

/** Shows the app in the script that a web page asks for: texts change when they are next drawn. */
export async function changeScript(code: ScriptCode) {
  void storage.save({ key: 'Traditional', data: code });
  globals.Traditional = code;
  let hideToast = tell();
  try {
    await loadScript(code);
    // Another script may have been chosen while this one's tables came.
    if (globals.Traditional === code) {
      setCustomText(code);
      setCustomPicker(code);
      setCustomAlert();
      setCustomTextInput(code);
      setWebViewHTML();
    }
    hideToast = tell(); // once more, in the new script
    await new Promise((resolve) => setTimeout(resolve, TOLD_MS));
    hideToast();
    events.emit('ReRender', undefined);
  } catch (error) {
    hideToast();
    log.debug('The script of the display could not be changed', error);
  }
}
