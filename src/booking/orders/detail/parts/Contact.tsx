import { observer } from 'mobx-react-lite';
import type { MergedTrade } from '@/booking/common/trade/mergedTrade';
import { Fact, FormCard, Inside } from '@/components/form/FormCard';
import { locale } from '@/i18n/locale';

/** Whom the agency asks about an order. */
export const Contact = observer(({ trade }: { trade: MergedTrade }) => (
  <FormCard title={locale.contactInfo}>
    <Inside>
      <Fact isName label={locale.name} value={trade.ContactPerson} />
      <Fact label={locale.mpNumber} value={trade.ContactMobile} />
      <Fact label={locale.email} value={trade.ContactEmail} />
      <Fact label={locale.remark} value={trade.Remark?.trim() || locale.noWrite} />
    </Inside>
  </FormCard>
));
