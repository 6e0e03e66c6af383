import { Toast } from '../../components/Toast';

/** One spinner over all the steps of an operation; it ends with them, whatever came of them. */
export async function withSpinner(text: string, steps: () => Promise<void>) {
  const hide = Toast.progress(text);
  try {
    await steps();
  } finally {
    hide();
  }
}
