/*
 * Shows the fare rules of the given tickets in one card, with equal rules shown once and their
 * holders named where rules differ.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import type { MergedPassenger } from '@/booking/common/trade/mergedTrade';
import { Card } from '@/components/Card';
import { SafeHtml } from '@/components/html';
import { groupBy } from '@/components/list/groupBy';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';

/**
 * The empty text stands for no rule and, being falsy, also serves as the filter below.
 */
const ruleOf = ({ ownOrder }: MergedPassenger) => ownOrder.Ticket?.Rule ?? '';

/** What the fares allow: whoever can't change his ticket reads so before he looks for another flight. */
export const TicketRules = observer(({ tickets }: { tickets: readonly MergedPassenger[] }) => {
  // Three tickets with the rules A, A and B give two groups, each headed by its holders' names;
  // with A alone the names are left out.
  const rules = [...groupBy(tickets.filter(ruleOf), ruleOf)];
  if (!rules.length) return null;
  return (
    <Card style={{ gap: SPACE.xs }}>
      <Text role="heading" style={TEXT.heading}>
        {locale.flights_ticketChangesBack}
      </Text>
      {rules.map(([rule, holders]) => (
        <Fragment key={rule}>
          {rules.length > 1 && (
            <Text isName style={TEXT.body}>
              {holders.map(({ Name }) => Name).join('、')}
            </Text>
          )}
          <SafeHtml html={rule} style={TEXT.note} />
        </Fragment>
      ))}
    </Card>
  );
});
