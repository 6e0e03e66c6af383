/*
 * Frames the choice of tickets for both a change and a refund. The store's changeOrReturn picks
 * the title and also which of the two handlers the confirm button calls, so both follow from the
 * same value. Cancelling goes to the store's unselect.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { TicketAction } from '../trade/refundChange';
import { ConfirmBar } from './BottomBar';

interface Props extends HostProps {
  store: { readonly changeOrReturn: TicketAction; unselect: () => void };
  /**
   * Decided by the caller, as this page knows nothing of what is ticked among its children.
   */
  canConfirm: boolean;
  onChange: () => void;
  onGiveBack: () => void;
  children: ReactNode;
}

/** Whose tickets are changed or given back, and what follows from it. */
export const TicketChoicePage = observer(
  ({ navigator, store, canConfirm, onChange, onGiveBack, children }: Props) => {
    // Anything other than a refund is treated as a change.
    const isRefund = store.changeOrReturn === TicketAction.refund;
    return (
      <HostScreen
        title={isRefund ? locale.change_returnTicket : locale.change_changeTicket}
        navigator={navigator}
      >
        <ScrollView tabIndex={0} contentContainerStyle={{ paddingBottom: SPACE.s }}>
          {children}
        </ScrollView>
        <ConfirmBar
          canConfirm={canConfirm}
          onCancel={() => store.unselect()}
          onConfirm={isRefund ? onGiveBack : onChange}
        />
      </HostScreen>
    );
  },
);
