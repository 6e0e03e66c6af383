import { Image, ScrollView, Text, View } from 'react-native';
import { OrderView } from '../../../src/booking/orders/detail/parts/OrderView';
import { largeTrade } from '../../../src/booking/orders/dev/trades';
import { settings } from '../../../src/settings';

const trade = largeTrade(9, 6);

export const Order = () => (
  <ScrollView>
    <OrderView trade={trade} StatusName="已出票" />
  </ScrollView>
);

/** What stands on the page, in its order: about the order, its flights, its travellers, its contact. */
const words = (text: string) => text.split(' ');
const head = words('订票人: 陈立群 ! 已出票 订单号: T1 2027-03-01 结算方式: 月结 市场推广');
const more = words('出差原因: 拜访客户 违背原因: 行程时间紧张 订单总额: 机票信息');
const leg = words('第1段 03.10(周三) 广州—北京 已出票 08:00 广州白云国际机场 T2 3h5m');
const fare = words('› 11:05 北京首都国际机场 T3 CZ3100 机型321 经济舱M 退改签 机建+燃油费:¥50');
const contact = words('联系人信息 姓名 陈立群 手机号码 139 电子邮箱 a@b 备注 未填写');

const Texts = ({ texts }: { texts: readonly string[] }) =>
  texts.map((text, place) => <Text key={place}>{text}</Text>);

/** The sign is smaller. */
const Price = ({ children }: { children: string }) => (
  <Text>
    <Text>
      <Text>¥</Text>
      {children}
    </Text>
  </Text>
);

/** As many texts and pictures in the toolkit's own elements, and no work behind them. */
export const PlainOrder = () => (
  <ScrollView>
    <Texts texts={[...head, ...more]} />
    <Price>6898</Price>
    {trade.Orders.map(({ OrderID }) => (
      <View key={OrderID}>
        <Texts texts={[...leg, ...fare]} />
        <Price>11970</Price>
        <Image
          source={{ uri: `${settings.airlineLogoUrl}/CZ.png` }}
          style={{ width: 16, height: 16 }}
        />
      </View>
    ))}
    {trade.Orders[0]!.Passengers.map(({ Name, CertNr, TicketNr }, place) => (
      <View key={place}>
        <Texts texts={[Name, `护照:${CertNr}`, ...trade.Orders.map(() => `原票号:${TicketNr}`)]} />
      </View>
    ))}
    <Texts texts={contact} />
  </ScrollView>
);
