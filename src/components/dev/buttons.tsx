/*
 * Shows the button in its kinds, sizes and states. Most examples draw the same column of kinds and
 * differ only in the properties they hand to it, so a change to the button can be compared across
 * kinds at a glance.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button, type ButtonProps } from '../Button';
import { COLORS } from '../theme';
import type { Example } from './Examples';

/**
 * Each serves as type, key and label; a kind missing here is missing in every column.
 */
const kinds = ['default', 'primary', 'ghost', 'warning', 'submit', 'barButton'] as const;

/**
 * The properties are spread after type, so a type among them would make all six alike. The label
 * comes from the children written here, which win over any passed in.
 */
const AllKinds = (props: ButtonProps) => (
  <View style={{ gap: 10, paddingHorizontal: 15 }}>
    {kinds.map((type) => (
      <Button key={type} type={type} {...props}>
        {type}
      </Button>
    ))}
  </View>
);

const Counter = () => {
  const [count, setCount] = useState(0);
  return (
    <Button type="barButton" onClick={() => setCount(count + 1)}>
      已点 {count} 次
    </Button>
  );
};

export const buttons: Example[] = [
  { title: '六种按钮', Example: () => <AllKinds /> },
  { title: '带边框', Example: () => <AllKinds style={{ borderWidth: 1 }} /> },
  { title: '不可用', Example: () => <AllKinds disabled /> },
  { title: '小按钮', Example: () => <AllKinds size="small" style={{ alignSelf: 'flex-start' }} /> },
  { title: '页面底部的按钮', Example: Counter },
  {
    title: '自带样式',
    // Margin, radius and colours come from the caller here, to show them laid over the button's
    // own style.
    Example: () => (
      <Button
        style={{ margin: 15, borderRadius: 24, backgroundColor: COLORS.secondary }}
        textStyle={{ color: '#fff' }}
      >
        立即预订
      </Button>
    ),
  },
  { title: '按下时不变', Example: () => <Button activeStyle={false}>取消</Button> },
  {
    title: '长文字',
    Example: () => <Button type="primary">我已核对所有出行人的证件信息并同意提交本次订单</Button>,
  },
];
