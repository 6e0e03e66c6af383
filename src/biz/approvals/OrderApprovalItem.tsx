import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { isFlight } from '@/booking/common/codes';
import { showYuan } from '@/booking/common/money';
import { adviserOf, fetchStatistics } from '@/booking/common/order/adviser';
import { isRefused } from '@/booking/common/order/decideOrder';
import { ProductLine } from '@/booking/common/show/ProductLine';
import { productIcon } from '@/booking/common/show/products';
import { TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { dayAndClock } from '@/i18n/times';
import { useOpen, type Navigator } from '@/navigation';
import type { Trade } from '@/net/services/Trade';
import { log } from '@/platform/log';
import { Text } from '@/platform/Text';
import { whenIdle } from '@/platform/whenIdle';
import { ApprovalCard } from './ApprovalCard';
import { orderLines, reasonsOf, type OrderLine } from './orderLines';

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
      title={[
        <Text isName key="name">
          {trade.BookerName}
        </Text>,
        (locale.lang === 'EN' ? ' ' : '') + locale.approvalApplication,
      ]}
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
  const time = dayAndClock(order.DepartureDate);
  return (
    <ProductLine
      icon={productIcon(order.OrderType)}
      title={order.Intro}
      lines={[
        isFlight(order.OrderType) ? `${locale.departureDate}:${time}` : time,
        <Text isName key="travellers">
          {travellers.join('、')}
        </Text>,
      ]}
      price={showYuan(TotalAmount)}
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
