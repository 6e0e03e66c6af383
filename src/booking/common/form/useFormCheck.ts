import { when } from 'mobx';
import { useForm } from '@/components/form';
import { useAsk } from '@/components/load/useSubmit';
import { locale } from '@/i18n/locale';
import { Refused } from '@/net/answers';
import { whenDrawn } from '@/platform/whenDrawn';
import type { BookingForm } from '../order/BookingForm';

/** Waits for what a form offers, and tries again what had failed. */
async function listed({ lists }: BookingForm) {
  if (lists.failure) void lists.reload();
  await when(() => lists.status !== 'loading');
  if (lists.failure) throw new Refused(lists.failure);
  await whenDrawn();
  return {};
}

/**
 * For the button below a form: goes on when nothing is missing in it. Whoever is faster than the lists that
 * it offers need not press again.
 */
export function useFormCheck(form: BookingForm, next: () => void) {
  const { rows, isComplete } = useForm();
  const ask = useAsk({ loading: locale.loading });
  const check = () => isComplete() && next();
  const press = () => {
    if (form.lists.result) check();
    else void ask(() => listed(form), check);
  };
  return { rows, press };
}
