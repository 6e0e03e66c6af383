/*
 * Shows checkboxes, radios, their list rows and the line for agreeing to terms. Most of them keep
 * their own tick and get only a starting value through defaultChecked; the radio rows for seats
 * are steered from outside through checked. A very long label recurs, to show how the text wraps
 * beside the box.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/platform/Text';
import { AgreeItem, Checkbox, CheckboxItem, Radio, RadioItem } from '../choice';
import { Brief, List } from '../list';
import { COLORS } from '../theme';
import type { Example } from './Examples';

const LONG = '华东大区／上海分公司／企业差旅事业部／大客户服务中心／第三服务组（含夜班）';
const panel = { padding: 15, gap: 20, backgroundColor: '#fff' };

/**
 * The link has a press handler of its own inside the line that ticks the box. The count below
 * proves that a tap reached the link, while the box should stay as it was.
 */
const Links = () => {
  const [opened, setOpened] = useState(0);
  return (
    <View style={{ backgroundColor: '#fff' }}>
      <AgreeItem>
        我已阅读并同意
        <Text style={{ color: COLORS.link }} onPress={() => setOpened(opened + 1)}>
          《服务协议》
        </Text>
        和《隐私政策》，并授权使用我的出行信息
      </AgreeItem>
      <Text style={{ padding: 15 }}>协议已打开 {opened} 次</Text>
    </View>
  );
};

/**
 * The page makes the rows exclusive: one name is kept, and a row is checked when it equals that
 * name. Choosing 过道 thus clears 靠窗. The two disabled rows stand outside this choice, so the last
 * one stays checked beside the chosen seat.
 */
const Seats = () => {
  const [seat, setSeat] = useState('靠窗');
  return (
    <List>
      {['靠窗', '过道', LONG].map((name) => (
        <RadioItem key={name} checked={seat === name} onChange={() => setSeat(name)}>
          {name}
        </RadioItem>
      ))}
      <RadioItem disabled>中间（已售完）</RadioItem>
      <RadioItem disabled checked>
        不可更改
      </RadioItem>
    </List>
  );
};

export const choices: Example[] = [
  {
    title: '复选框：普通、已选、不可用、方框在后',
    // No handler is passed, so each box shows what it does on its own. The last has no text and
    // needs its aria-label to have a name for screen readers.
    Example: () => (
      <View style={panel}>
        <Checkbox>直飞</Checkbox>
        <Checkbox defaultChecked>含早餐</Checkbox>
        <Checkbox disabled>不可用</Checkbox>
        <Checkbox disabled defaultChecked>
          不可用且已选
        </Checkbox>
        <Checkbox right>上午出发</Checkbox>
        <Checkbox>{LONG}</Checkbox>
        <Checkbox aria-label="没有文字的复选框" />
      </View>
    ),
  },
  { title: '同意条款，点链接不会勾选', Example: Links },
  {
    title: '可勾选的列表行',
    Example: () => (
      <List>
        <CheckboxItem extra="成人">张三</CheckboxItem>
        <CheckboxItem defaultChecked>
          李四
          <Brief>市场部</Brief>
        </CheckboxItem>
        <CheckboxItem>{LONG}</CheckboxItem>
        <CheckboxItem disabled>不可用</CheckboxItem>
        <CheckboxItem disabled defaultChecked>
          不可用且已选
        </CheckboxItem>
      </List>
    ),
  },
  {
    title: '单选',
    // Three separate radios that know nothing of each other, so two are checked from the start.
    Example: () => (
      <View style={panel}>
        <Radio>选中后不能取消</Radio>
        <Radio defaultChecked>已选</Radio>
        <Radio disabled defaultChecked>
          不可用
        </Radio>
      </View>
    ),
  },
  { title: '单选列表行', Example: Seats },
];
