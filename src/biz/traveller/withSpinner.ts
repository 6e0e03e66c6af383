import { Toast } from '@/components/Toast';

/** One spinner over all the steps of an operation; it ends with them, whatever came of them. */
export async function withSpinner<Result>(text: string, steps: () => Promise<Result>) {
  const hide = Toast.progress(text);
  try {
    return await steps();
  } finally {
    hide();
  }
}
