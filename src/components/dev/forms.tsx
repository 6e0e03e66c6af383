/*
 * Builds the form examples of a gallery: three screens, exported as pairs of a title and a
 * component. In the first, one record in state holds the whole application; a helper joins a
 * field's value to the properties the form gives for it and writes changes back into the record,
 * and the submit button checks the rows and prints the record as text. The second checks plain
 * inputs and answers with a toast. The third shows fixed values through a form of its own and
 * checks nothing.
 */
import type { Dayjs } from 'dayjs';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import { Button } from '../Button';
import { AgreeItem, CheckboxItem } from '../choice';
import { Form } from '../form';
import { InputItem, TextAreaItem } from '../input';
import { List, ListItem } from '../list';
import { DatePicker, Picker } from '../picker';
import { COLORS } from '../theme';
import { Toast } from '../Toast';
import type { Example } from './Examples';

/**
 * One instance serves both screens that validate; what tells them apart is the ref each passes to
 * validateFields.
 */
const form = new Form();

/**
 * The empty application is both the first state and the source of the Application type, so a new
 * field starts here. The casts matter: without them the empty array and the undefined date would
 * give types that accept no seat and no birthday.
 */
const nothing = {
  name: '',
  phone: '',
  email: '',
  days: '',
  card: '',
  password: '',
  seat: [] as (string | number)[],
  birthday: undefined as Dayjs | undefined,
  costCentre: '',
  needsInvoice: false,
  invoiceTitle: '',
  remark: '',
  agreed: false,
};
type Application = typeof nothing;

/**
 * The values are numbers, and a picker's value is an array of them: [1] stands for 靠窗.
 */
const seats = [
  { value: 1, label: '靠窗' },
  { value: 2, label: '过道' },
];

/**
 * Turns the record into indented JSON for the screen. The password is pulled out and replaced by
 * as many bullets as it has characters, so "abc" prints as "•••". A birthday not yet chosen stays
 * undefined, and JSON.stringify then leaves the key out.
 */
const readable = ({ password, birthday, ...rest }: Application) =>
  JSON.stringify(
    { ...rest, password: '•'.repeat(password.length), birthday: birthday?.format('YYYY-MM-DD') },
    null,
    2,
  );

/** A screen with every kind of field: it can be filled in, checked and sent. */
function WholeForm() {
  // Null until the form has mounted; submit reads it at the time of the tap, not while rendering.
  const rows = useRef<Form>(null);
  const [data, setData] = useState(nothing);
  // Undefined until a check succeeds, which keeps the result text below the button away.
  const [sent, setSent] = useState<string>();

  /** What a row gets: the form's properties of a field, and where its changes go. */
  const field = <Name extends keyof Application>(name: Name, kind?: string) => ({
    ...form.getField(data[name], kind, name),
    // Copies the record as this render saw it and replaces one key, so the other fields survive a
    // change.
    onChange: (value: Application[Name]) => setData({ ...data, [name]: value }),
  });
  // A failed check also clears the text of an earlier success, so the printed record does not
  // outlive a later failure.
  const submit = () =>
    form.validateFields(rows.current, (failed) => setSent(failed ? undefined : readable(data)));

  // Properties written after the spread win over those from the form, as optional and extra do on
  // the cost centre row, where a tap switches between empty and 市场部. The invoice title row exists
  // only while its box is ticked, but unticking leaves the typed title in the record, so it comes
  // back and is printed too. The button stays disabled until the agreement is ticked.
  return (
    <Form ref={rows}>
      <List renderHeader="出行人">
        <InputItem {...field('name')} placeholder="请输入姓名">
          姓名
        </InputItem>
        <InputItem
          {...field('phone', 'phone')}
          type="phone"
          maxLength={13}
          placeholder="请输入手机号码"
        >
          手机号码
        </InputItem>
        <InputItem {...field('email', 'email')} type="email-address" placeholder="选填" optional>
          电子邮箱
        </InputItem>
        <DatePicker {...field('birthday')} mode="date" title="出生日期">
          <ListItem arrow="horizontal">出生日期</ListItem>
        </DatePicker>
        <Picker {...field('seat')} data={seats} cols={1} title="座位偏好">
          <ListItem arrow="horizontal">座位偏好</ListItem>
        </Picker>
      </List>
      <List renderHeader="费用">
        <InputItem {...field('days')} type="number" extra="天" placeholder="请输入出差天数">
          出差天数
        </InputItem>
        <InputItem {...field('card')} type="bankCard" maxLength={19} placeholder="请输入银行卡号">
          银行卡
        </InputItem>
        <InputItem {...field('password')} type="password" placeholder="请输入支付密码">
          支付密码
        </InputItem>
        <CheckboxItem
          checked={data.needsInvoice}
          onChange={({ target }) => setData({ ...data, needsInvoice: target.checked })}
        >
          需要发票
        </CheckboxItem>
        {data.needsInvoice && <InputItem {...field('invoiceTitle')}>发票抬头</InputItem>}
        <ListItem
          {...field('costCentre')}
          optional={false}
          extra={data.costCentre || '请选择成本中心'}
          onClick={() => setData({ ...data, costCentre: data.costCentre ? '' : '市场部' })}
        >
          成本中心
        </ListItem>
        <TextAreaItem
          {...field('remark')}
          title="备注"
          rows={3}
          count={100}
          optional
          placeholder="选填"
        />
      </List>
      <AgreeItem
        checked={data.agreed}
        onChange={({ target }) => setData({ ...data, agreed: target.checked })}
      >
        已阅读并同意预订须知
      </AgreeItem>
      <Button type="barButton" disabled={!data.agreed} onClick={submit}>
        提交
      </Button>
      {!!sent && <Text style={styles.sent}>{sent}</Text>}
    </Form>
  );
}

/** Plain inputs are asked for by a toast and get the focus. */
function SignIn() {
  const rows = useRef<Form>(null);
  // The validator returns true from four characters on: "abc" gives false, "abcd" true. The
  // password input beside it has neither a value nor a validator, so its text is not kept here.
  const [account, setAccount] = useState('');
  return (
    <Form ref={rows}>
      <TextInput
        value={account}
        onChangeText={setAccount}
        validator={(text: string) => text.length > 3}
        errorInfo="账号至少四位"
        placeholder="账号"
        style={styles.plain}
      />
      <TextInput placeholder="密码" secureTextEntry style={styles.plain} />
      <Button
        type="primary"
        style={styles.button}
        onClick={() =>
          form.validateFields(rows.current, (failed) => !failed && Toast.success('通过'))
        }
      >
        登录
      </Button>
    </Form>
  );
}

/**
 * Fixed values go straight into getField, without a name or a change handler. The method is taken
 * off its instance, so it has to work without a receiver. The row inside the picker calls it with
 * no arguments, because the value belongs to the picker around it.
 */
function ReadOnly() {
  const { getField } = new Form(true);
  return (
    <List>
      <InputItem {...getField('张三')}>姓名</InputItem>
      <InputItem {...getField('zhangsan@example.com', 'email')}>电子邮箱</InputItem>
      <Picker {...getField([1])} data={seats} cols={1}>
        <ListItem {...getField()}>座位偏好</ListItem>
      </Picker>
      <TextAreaItem {...getField('靠前的座位')} title="备注" rows={3} last />
    </List>
  );
}

export const forms: Example[] = [
  { title: '填写、检查、提交', Example: WholeForm },
  { title: '普通输入框', Example: SignIn },
  { title: '确认页：只读', Example: ReadOnly },
];

/**
 * Stands below the components that use it: they read it when they render, after the whole module
 * has run.
 */
const styles = StyleSheet.create({
  plain: {
    height: 46,
    paddingHorizontal: 15,
    fontSize: 16,
    backgroundColor: '#fff',
    borderBottomWidth: 1,
    borderColor: COLORS.line,
  },
  button: { margin: 15 },
  sent: { padding: 15, color: COLORS.textLight },
});
