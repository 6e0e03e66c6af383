import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import type { BookingForm } from '../order/BookingForm';
import { ContactCard } from '../show/ContactCard';
import { RemarkCard } from '../show/RemarkCard';

type ContactProps = Omit<ComponentProps<typeof ContactCard>, 'contact' | 'onChange'> & {
  form: BookingForm;
};

/** Whom the agency asks; at first whoever books. */
export const ContactSection = observer(({ form, ...card }: ContactProps) => (
  <ContactCard {...card} contact={form.booking} onChange={form.editBooking} />
));

interface RemarkProps {
  form: BookingForm;
  readOnly?: boolean;
}

/** What else he has to say; once nothing can be changed, only if he has said something. */
export const RemarkSection = observer(({ form, readOnly }: RemarkProps) => {
  const { Remark } = form.booking;
  if (readOnly && !Remark) return null;
  const change = (text: string) => form.editBooking({ Remark: text });
  return <RemarkCard readOnly={readOnly} remark={Remark} onChange={change} />;
});
