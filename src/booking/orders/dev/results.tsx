/*
 * Shows the result page of a booking in the situations it can be opened with. Each example lays
 * its partial situation over a complete usual one, and shownResult turns the sum into what
 * ResultView draws. The buttons do nothing here.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { ResultView } from '../result/ResultView';
import { shownResult, type Situation } from '../result/shownResult';

const bookStateInfo = {
  PaymentMethodID: 1,
  BookStateID: 1,
  BookState: '订单提交成功',
  OrderNum: 'T700010',
  TotalAmount: 1420,
};

/**
 * Replaces the state's number and text but keeps payment method, order number and amount; more
 * adds fields beside bookStateInfo, not inside it.
 */
const stands = (BookStateID: number, BookState: string, more: Partial<Situation> = {}) => ({
  bookStateInfo: { ...bookStateInfo, BookStateID, BookState },
  ...more,
});
/**
 * Written out because stands would keep PaymentMethodID 1.
 */
const monthly = { ...bookStateInfo, PaymentMethodID: 5, BookStateID: 26, BookState: '订单出票中' };

/**
 * Entries without bookStateInfo, such as the one with seconds 7, fall back to the usual state 1.
 */
const situations: Record<string, Partial<Situation>> = {
  订座中: { seconds: 7 },
  还没有结果: {},
  一直没有结果: { isSilent: true },
  正在通知审批人: stands(2, '订单提交成功', { telling: 'telling' }),
  待审批: stands(2, '订单提交成功', { telling: 'told' }),
  没有通知到审批人: stands(2, '订单提交成功', { telling: 'failed', problem: '没有找到审批人' }),
  待付款: stands(3, '订单待付款', { isPayable: true }),
  付款途中: stands(3, '订单待付款', { isPayable: true, isPaying: true }),
  支付失败: stands(8, '订单支付失败', { isPayable: true }),
  '出票中，月结': { bookStateInfo: monthly },
  订座失败: stands(15, '订单订座失败'),
  改签: stands(999, '改签申请提交成功'),
};

/**
 * Complete by its type, so an entry above may leave out any field and still give a whole
 * Situation.
 */
const usual: Situation = {
  bookStateInfo,
  seconds: 0,
  isSilent: false,
  isPayable: false,
  isPaying: false,
};

export const results: AreaExamples = {
  gallery: {
    订单状态: Object.entries(situations).map(([title, situation]) => ({
      title,
      Example: () => (
        <ResultView
          result={shownResult({ ...usual, ...situation })}
          onHome={() => undefined}
          onDetail={() => undefined}
          onAction={() => undefined}
        />
      ),
    })),
  },
  properties: { BookingResultPage: { bookStateInfo } },
};
