import { when } from 'mobx';
import { useForm } from '@/components/form';
import { useAsk } from '@/components/load/useSubmit';
import { locale } from '@/i18n/locale';
import { Refused } from '@/net/answers';
import { whenDrawn } from '@/platform/whenDrawn';
import type { BookingForm } from '../order/BookingForm';

/** How long a press waits for a reason that is about to be filled in; people can write one themselves. */
const PATIENCE_MS = 3000;

/** Waits for what nobody can go on without, and tries again what had failed. */
async function listed({ lists, business, renewal }: BookingForm) {
  if (lists.failure) void lists.reload();
  await when(() => lists.status !== 'loading');
  if (lists.failure) throw new Refused(lists.failure);
  await when(() => !business.isFillingIn, { timeout: PATIENCE_MS }).catch(() => {});
  await renewal.run();
  await whenDrawn();
  return {};
}

/**
 * For the button below a form: goes on when nothing is missing in it. Whoever is faster than what fills it
 * in need not press again.
 */
export function useFormCheck(form: BookingForm, next: () => void) {
  const { rows, isComplete } = useForm();
  const ask = useAsk({ loading: locale.loading });
  const check = () => isComplete() && next();
  const press = () => {
    const { lists, business, renewal } = form;
    if (lists.result && !business.isFillingIn && !renewal.isUnderWay) check();
    else void ask(() => listed(form), check);
  };
  return { rows, press };
}
