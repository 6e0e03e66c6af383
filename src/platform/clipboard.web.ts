import type { copyText as CopyText } from './clipboard';

/** Browsers give the clipboard to safe pages only, and may ask the user. */
export const copyText: typeof CopyText = async (text) => {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
};
