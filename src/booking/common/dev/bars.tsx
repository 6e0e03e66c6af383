/*
 * Supplies the examples of the price and button bars for the development gallery, with made-up
 * data. Prices keeps a counter so that a press can be seen to arrive; the other bars get a handler
 * that does nothing. The cases cover missing props, long texts and a long list of details.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Example } from '@/components/dev/Examples';
import { SPACE } from '@/components/theme';
import { BarButton } from '../show/BarButton';
import { BottomBar, ConfirmBar, SubmitBar } from '../show/BottomBar';
import { PriceBar } from '../show/PriceBar';

const nothing = () => undefined;

/**
 * The rows add up to the total shown with them: 3 × 1740 + 3 × 40 - 30 + 20 = 5330. A change to
 * one needs a change to the other.
 */
const details = [
  { title: '成人票价', price: 1740, number: 3 },
  { title: '全球旅行综合保障计划（含航班延误、行李丢失及紧急救援）', price: 40, number: 3 },
  { title: '现金券', price: -30, number: 1 },
  { title: '快递费(顺丰)', price: 20, number: 1 },
];

/**
 * Forty rows with numbered titles, to show the details at a length that four rows do not reach.
 */
const many = Array.from({ length: 40 }, (_, index) => ({
  title: `第 ${index + 1} 位旅客`,
  price: 30864.2,
  number: 1,
}));

/** The button counts its presses. */
const Prices = () => {
  // At 0 the button keeps its ordinary title; after two presses it reads 已提交 2.
  const [orders, setOrders] = useState(0);
  return (
    <View style={{ gap: SPACE.s }}>
      <PriceBar
        totalPrice={5330}
        buttonTitle={orders ? `已提交 ${orders}` : '提交订单'}
        onClick={() => setOrders(orders + 1)}
        detailData={details}
      />
      <PriceBar totalPrice={1234567.89} detailData={many} />
    </View>
  );
};

export const bars: Example[] = [
  { title: '价格栏', Example: Prices },
  {
    title: '价格栏：没有价格、没有明细入口、只有按钮',
    Example: () => (
      <View style={{ gap: SPACE.s }}>
        <PriceBar />
        <PriceBar disabled totalPrice={890} buttonTitle="提交订单" />
        <PriceBar hide />
      </View>
    ),
  },
  {
    title: '一个按钮；取消和确定；什么也没选',
    Example: () => (
      <View style={{ gap: SPACE.s }}>
        <SubmitBar text="提交" onPress={nothing} />
        <ConfirmBar canConfirm onCancel={nothing} onConfirm={nothing} />
        <ConfirmBar canConfirm={false} onCancel={nothing} onConfirm={nothing} />
      </View>
    ),
  },
  {
    title: '几个按钮；长文字',
    Example: () => (
      <View style={{ gap: SPACE.s }}>
        <BottomBar>
          <BarButton wide text="改签" onPress={nothing} />
          <BarButton wide text="退票" onPress={nothing} />
        </BottomBar>
        <BottomBar>
          <BarButton text="取消订单" onPress={nothing} />
          <BarButton main wide text="联系差旅顾问并继续支付剩余金额" onPress={nothing} />
        </BottomBar>
      </View>
    ),
  },
];
