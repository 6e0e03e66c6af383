/*
 * Shows the text inputs in their variants: kinds of content, errors, read-only rows, several
 * lines, search and placeholder text. Two small wrappers hold the typed text in state, since the
 * items take their value from outside; the examples pass everything else through them. Searches
 * and taps on extras answer with a toast, so a handler can be seen to run.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/platform/Text';
import {
  InputItem,
  PlaceholderText,
  SearchBar,
  SearchField,
  TextAreaItem,
  type InputItemProps,
  type TextAreaItemProps,
} from '../input';
import { List } from '../list';
import { COLORS } from '../theme';
import { Toast } from '../Toast';
import type { Example } from './Examples';

/**
 * Thirty characters: meant to be too long for one row beside a label, yet well under the count of
 * 100 used for the area below.
 */
const LONG = '北京市朝阳区建国门外大街甲十二号新华保险大厦十七层东侧会议室';

/** Keeps what is typed, as a screen would. */
function Input({ value: first = '', ...props }: InputItemProps) {
  // The given value is read on mount only; a later change of the property does not replace what
  // was typed.
  const [value, setValue] = useState(first);
  // Value and onChange come after the spread, so state wins over an onChange passed by the caller.
  return <InputItem {...props} value={value} onChange={setValue} />;
}

function Area({ value: first = '', ...props }: TextAreaItemProps) {
  // Kept in the same way as in Input, for items of several lines.
  const [value, setValue] = useState(first);
  return <TextAreaItem {...props} value={value} onChange={setValue} />;
}

/**
 * True only if the whole text is in the range. "Zhang San" fails on its letters and its space, and
 * an empty text fails too, because + asks for at least one character.
 */
const isChinese = (text: string) => /^[\u4e00-\u9fa5]+$/.test(text);

export const inputs: Example[] = [
  {
    title: '单行输入：文字、手机、数字、银行卡、密码',
    // The phone row's limit of 13 counts the spaces: "138 0013 8000" is 11 digits and 2 spaces.
    Example: () => (
      <List>
        <Input placeholder="请输入姓名">姓名</Input>
        <Input type="phone" maxLength={13} placeholder="138 0013 8000">
          手机号码
        </Input>
        <Input type="number" placeholder="只能输入数字">
          数量
        </Input>
        <Input type="bankCard" maxLength={19} placeholder="银行卡号">
          银行卡
        </Input>
        <Input type="password" placeholder="请输入密码" last>
          密码
        </Input>
      </List>
    ),
  },
  {
    title: '有误：已填写的和未填写的',
    // The first row starts with a text that the validator refuses, the second with none, so it has
    // to be typed in and emptied to show its case.
    Example: () => (
      <List>
        <Input
          value="Zhang San"
          placeholder="请输入姓名"
          validator={isChinese}
          errorInfo="请输入中文姓名"
          onErrorClick={() => Toast.info('请输入中文姓名')}
        >
          姓名
        </Input>
        <Input
          placeholder="输入后再清空"
          validator={isChinese}
          errorInfo="请输入中文姓名"
          labelNumber={5}
        >
          紧急联系人
        </Input>
      </List>
    ),
  },
  {
    title: '不可编辑、过长的内容、附加内容、没有标签',
    // An extra can be plain text, such as the unit, or an element with a press handler of its own.
    // The last row has no children and so no label.
    Example: () => (
      <List>
        <Input value="张三" editable={false}>
          姓名
        </Input>
        <Input value={LONG} placeholder="请输入地址">
          收件人详细地址
        </Input>
        <Input value="800" type="number" extra="元">
          预算
        </Input>
        <Input
          placeholder="短信验证码"
          extra={<Text style={{ lineHeight: 20, color: COLORS.primary }}>获取验证码</Text>}
          onExtraClick={() => Toast.info('已发送')}
        >
          验证码
        </Input>
        <Input placeholder="没有标签的一行" last />
      </List>
    ),
  },
  {
    title: '多行输入：三行带计数、随内容增高、一行',
    Example: () => (
      <List>
        <Area title="备注" rows={3} count={100} value={LONG} placeholder="其他要求" />
        <Area title="出差原因" autoHeight placeholder="随内容增高" />
        <Area title="地址" placeholder="一行" last />
      </List>
    ),
  },
  {
    title: '多行输入：有误、不可编辑',
    // Here the error is set by hand instead of coming from a validator, so it stays whatever is
    // typed.
    Example: () => (
      <List>
        <Area title="备注" rows={2} value={LONG} error errorInfo="请用英文填写" />
        <Area title="原因" rows={2} value={LONG} editable={false} last />
      </List>
    ),
  },
  {
    title: '搜索栏；只有输入框的',
    // The void discards what the toast returns, so the search handler itself returns nothing.
    Example: () => (
      <View style={{ gap: 10 }}>
        <SearchBar onBtnPress={(text) => Toast.info(`搜索：${text}`)} />
        <SearchField
          placeholder="请输入关键字搜索"
          onSearch={(text) => void Toast.info(`搜索：${text}`)}
        />
      </View>
    ),
  },
  {
    title: '占位文字',
    // The same placeholder twice, without and with a text, to compare the two states.
    Example: () => (
      <View style={{ padding: 15, backgroundColor: '#fff' }}>
        <PlaceholderText placeHolder="请选择" />
        <PlaceholderText text="北京" placeHolder="请选择" />
      </View>
    ),
  },
];
