/*
 * Shows list rows in their layouts: headers and footers, extras, thumbnails, long text, alignment
 * and arrows. Most examples are fixed markup that takes no part in any state. Two are components
 * with state of their own, one for rows that can be ticked and one for a counter inside a row;
 * both compute the next state from the current one and hand it back to the row as properties.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/platform/Text';
import { Icon } from '../Icon';
import { Brief, List, ListItem } from '../list';
import { Press } from '../Press';
import type { Example } from './Examples';

/**
 * Long enough to show how a row cuts or wraps text, whether it stands as label, extra or brief.
 */
const LONG = '北京首都国际机场三号航站楼国际出发大厅东侧贵宾休息室集合，请提前两小时到达';
/**
 * Gives a row a press handler without any effect, so that it can be shown as one that can be
 * pressed.
 */
const noop = () => {};

/**
 * The extra of a row can hold pressable parts of its own, here on both sides of a bare number.
 */
const Stepper = () => {
  // Starts at 1 and stops at 0: a press on minus at 0 gives Math.max(0, -1), which is 0 again.
  // There is no upper limit.
  const [count, setCount] = useState(1);
  return (
    <List>
      <ListItem
        extra={
          <View>
            <Press onPress={() => setCount(Math.max(0, count - 1))} aria-label="减少">
              <Text style={{ fontSize: 24, paddingHorizontal: 12 }}>−</Text>
            </Press>
            {count}
            <Press onPress={() => setCount(count + 1)} aria-label="增加">
              <Text style={{ fontSize: 24, paddingHorizontal: 12 }}>+</Text>
            </Press>
          </View>
        }
      >
        房间数量
      </ListItem>
    </List>
  );
};

const Ticks = () => {
  // Matched to the names by position, so both arrays need the same length and order. A tap copies
  // the array and turns one place: from [true, false], a tap on 李四 at index 1 gives [true, true].
  const [checked, setChecked] = useState([true, false]);
  return (
    <List>
      {['张三', '李四'].map((name, i) => (
        <ListItem
          key={name}
          check={checked[i]}
          onClick={() => setChecked(checked.map((was, at) => (at === i ? !was : was)))}
        >
          {name}
          <Brief>身份证 11****1234</Brief>
        </ListItem>
      ))}
    </List>
  );
};

export const lists: Example[] = [
  {
    title: '页眉、页脚、菜单行（第三行不可用）',
    // The header is given as a string and the footer as a function, two forms the list accepts.
    // The last row's extra is the number 0, which is falsy, so it shows whether a zero is told
    // apart from a missing extra.
    Example: () => (
      <List renderHeader="出行信息" renderFooter={() => '请在出发前核对以上信息'}>
        <ListItem arrow="horizontal" onClick={noop}>
          我的订单
        </ListItem>
        <ListItem arrow="horizontal" extra="3 条未读" onClick={noop}>
          消息
        </ListItem>
        <ListItem arrow="horizontal" extra="已关闭" disabled onClick={noop}>
          通知
        </ListItem>
        <ListItem extra={0}>待付款</ListItem>
      </List>
    ),
  },
  {
    title: '空列表只有页眉和页脚',
    // Undefined and false are what conditional rows leave behind when their condition fails; the
    // list still receives two children, though React draws nothing for them.
    Example: () => (
      <List renderHeader="常用联系人" renderFooter="暂无联系人">
        {undefined}
        {false}
      </List>
    ),
  },
  {
    title: '长文字：单行截断、折行、标签定宽',
    // The same long text is tried as extra, as label and as both at once, first without wrap and
    // then with it. The rows with labelNumber show it with a short extra and with a wrapped one.
    Example: () => (
      <List>
        <ListItem arrow="horizontal" extra="否">
          是否需要接送机服务及行李托运
        </ListItem>
        <ListItem arrow="horizontal" extra={LONG}>
          集合地点
        </ListItem>
        <ListItem arrow="horizontal" extra={LONG}>
          {LONG}
        </ListItem>
        <ListItem wrap arrow="horizontal" extra={LONG}>
          集合地点
        </ListItem>
        <ListItem wrap>{LONG}</ListItem>
        <ListItem labelNumber={5} extra="请选择" arrow="horizontal" onClick={noop}>
          证件类型
        </ListItem>
        <ListItem labelNumber={5} wrap extra={LONG}>
          集合地点
        </ListItem>
      </List>
    ),
  },
  {
    title: '多行、缩略图、说明文字',
    // A thumb is either the path of an image or an element. The rows without a line differ in
    // align, and their briefs in wrap, so each setting can be compared with its neighbour.
    Example: () => (
      <List>
        <ListItem multipleLine thumb="/favicon.ico" arrow="horizontal" onClick={noop}>
          东方假日酒店
          <Brief>{LONG}</Brief>
        </ListItem>
        <ListItem thumb="/favicon.ico" extra="小图标">
          单行
        </ListItem>
        <ListItem thumb={<Icon icon="0xe675" style={{ marginRight: 10 }} />}>图标</ListItem>
        <ListItem multipleLine line={false} align="top" extra="顶端对齐">
          无分隔线
          <Brief wrap={false}>{LONG}</Brief>
        </ListItem>
        <ListItem multipleLine line={false} align="bottom" extra="底端对齐">
          无分隔线
          <Brief>第二行</Brief>
        </ListItem>
      </List>
    ),
  },
  {
    title: '展开与收起，最后一行无底线',
    // Removes the bottom edge in two places: bottomLine on the list and last on its final row.
    Example: () => (
      <List bottomLine={false}>
        <ListItem arrow="down" onClick={noop}>
          展开
        </ListItem>
        <ListItem arrow="up" extra="已展开" last onClick={noop}>
          收起
        </ListItem>
      </List>
    ),
  },
  { title: '可勾选的行', Example: Ticks },
  { title: '行内的加减按钮', Example: Stepper },
];
