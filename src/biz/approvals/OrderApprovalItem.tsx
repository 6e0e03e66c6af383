import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { isFlight, Product } from '@/booking/common/codes';
import { TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { useOpen, type Navigator } from '@/navigation';
import type { Trade } from '@/net/services/Trade';
import { log } from '@/platform/log';
import { Text } from '@/platform/Text';
import { whenIdle } from '@/platform/whenIdle';
import { adviserOf, fetchStatistics } from '../tradeAdviser';
import { productIcons, timeText } from '../trips/journeys';
import { ProductLine } from '../trips/ProductLine';
import { ApprovalCard } from './ApprovalCard';
import { isRefused, orderLines, reasonsOf, type OrderLine } from './orderLines';

interface Props {
  itemInfo: Trade;
  /** Only for orders that wait. */
  onDecide?: (isPass: boolean) => void;
  /** After a decision or a cancellation on the order's page. */
  RefreshEvent: () => void;
  navigator: Navigator;
}

/** An order for an approver: everything that he has to know of it before he decides. */
export const OrderApprovalItem = observer((props: Props) => {
  const { itemInfo: trade, onDecide, RefreshEvent, navigator } = props;
  const open = useOpen(navigator);
  const adviser = trade.ServiceStaff?.UserCode;
  useEffect(() => {
    // The cards come first, and orders open without it.
    if (adviser)
      void whenIdle()
        .then(() => fetchStatistics(adviser))
        .catch((error: unknown) => log.debug('No statistics of an adviser', error));
  }, [adviser]);
  const openOrder = () =>
    open('OrderDetailPage', {
      OrderId: trade.TradeID,
      BookerID: trade.BookerID,
      IsApproval: !!onDecide,
      ServiceStaffInfo: adviserOf(trade),
      RefreshEvent: (decision) => {
        RefreshEvent();
        if (decision) Toast.success(decision);
      },
    });
  return (
    <ApprovalCard
      title={[trade.BookerName, locale.approvalApplication].join(locale.lang === 'EN' ? ' ' : '')}
      isPassed={!isRefused(trade)}
      onDecide={onDecide}
      onOpen={openOrder}
    >
      {orderLines(trade.Orders).map((line, place) => (
        <OrderProduct key={place} line={line} />
      ))}
      <Reasons trade={trade} />
    </ApprovalCard>
  );
});

const OrderProduct = observer(({ line }: { line: OrderLine }) => {
  const { order, travellers, TotalAmount, breaksPolicy, breaches } = line;
  const time = timeText(order.DepartureDate);
  return (
    <ProductLine
      icon={productIcons[order.OrderType] ?? productIcons[Product.train]}
      title={order.Intro}
      lines={[
        isFlight(order.OrderType) ? `${locale.departureDate}:${time}` : time,
        travellers.join('、'),
      ]}
      price={`¥${TotalAmount}`}
      breach={breaksPolicy ? breaches.join('\n') : undefined}
    />
  );
});

const Reasons = observer(({ trade }: { trade: Trade }) => {
  const { purpose, breaksPolicy, excuse } = reasonsOf(trade);
  return (
    <View>
      <Text style={TEXT.note}>{`${locale.tripReason}:${purpose}`}</Text>
      <Text style={TEXT.note}>
        {breaksPolicy ? `${locale.contraryReason}:${excuse}` : locale.meetPolicy}
      </Text>
    </View>
  );
});
