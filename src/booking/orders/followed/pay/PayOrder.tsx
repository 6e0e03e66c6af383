/*
 * Lets an adviser send the booker of an order a payment link by text message, mail, QR code or a
 * share sheet. `PayOrderStore` holds the order, the link, the message and the countdown; the
 * components here read it as observers and call its methods. Opening the page fetches the order
 * afresh and then the link, and coming back checks whether the balance has changed. Once the order
 * is no longer payable, a notice replaces the ways to send and the clock.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Block } from '@/booking/common/show/Block';
import { Button } from '@/components/Button';
import { Card } from '@/components/Card';
import { Fact } from '@/components/form/FormCard';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { useSubmit } from '@/components/load/useSubmit';
import { RetryLine } from '@/components/RetryLine';
import { ShareSheet } from '@/components/sheet/ShareSheet';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import { onReturn } from '@/platform/onReturn';
import { Text } from '@/platform/Text';
import { PayOrderStore } from './PayOrderStore';
import { QRCodeDialog } from './QRCodeDialog';
import type { PayableOrder } from './records';
import { smsSend } from './requests';
import { amountText } from './texts';

interface Props extends HostProps {
  OrderInfo: PayableOrder;
}

/** Hands the booker of an order the link with which he pays. */
export const PayOrder = observer(({ navigator, OrderInfo }: Props) => {
  // The store needs the page to stop its countdown when that closes.
  const page = usePage();
  // `OrderInfo` is just the starting value. The store replaces it with the loaded order, so
  // everything below reads `store.orderInfo` and not the prop.
  const [store] = useState(() => new PayOrderStore(OrderInfo, page));
  const [isSharing, setIsSharing] = useState(false);
  useEffect(() => {
    void store.getLinkAndQRCode();
    // What `onReturn` gives back serves as the effect's cleanup. `renew` does nothing while a link
    // is being fetched or after payment, and it asks for a new link only if the balance differs.
    return onReturn(() => void store.renew());
  }, [store]);
  const { orderInfo } = store;
  const { SOShortNr, BookerName, ContactMobile, ContactEmail, TotalAmount } = orderInfo;
  return (
    <HostScreen title="订票人支付" navigator={navigator}>
      <ScrollView contentContainerStyle={styles.blocks}>
        <Block>
          <Fact label="总金额：" value={amountText(TotalAmount)} />
          <Fact label="应收金额：" value={amountText(orderInfo.BalanceAmount)} isAmount />
          <Fact label="实收金额：" value={amountText(orderInfo.ReceivedAmount)} />
        </Block>
        <Block title="业务信息">
          <Fact label="订单号：" value={SOShortNr} />
          <Fact label="订单金额：" value={amountText(TotalAmount)} />
        </Block>
        <Block title="付款方信息">
          <Fact isName label="订票人姓名：" value={BookerName} />
          <Fact label="订票人手机：" value={ContactMobile} />
          <Fact label="订票人Email：" value={ContactEmail} />
        </Block>
        {store.isPaid ? (
          <Card style={styles.time}>
            <Icon icon="0xe199" size={24} color={COLORS.primary} />
            <Text style={TEXT.body}>该订单已无需支付</Text>
          </Card>
        ) : (
          <>
            <Ways store={store} />
            <TimeLeft store={store} />
          </>
        )}
      </ScrollView>
      <QRCodeDialog
        store={store}
        onShare={() => {
          // The dialog goes before the sheet comes, so the two are not open together. Hiding it
          // skips the check for a link and so raises no notice.
          store.showQRCode(false);
          setIsSharing(true);
        }}
      />
      <ShareSheet
        title="分享给订票人"
        platforms={[1, 2, 3, 4, 5]}
        onShare={store.share}
        copyLabel="复制文本"
        onCopy={() => void store.copy()}
        visible={isSharing}
        onClose={() => setIsSharing(false)}
      />
    </HostScreen>
  );
});

/** How the link gets to the booker. */
const Ways = observer(({ store }: { store: PayOrderStore }) => {
  // Each way checks for a link before it hands anything on, since the buttons can be pressed while
  // the link is still loading or has failed.
  const submit = useSubmit('发送短信');
  const { ContactMobile: To, ContactEmail } = store.orderInfo;
  const sendSms = () => {
    if (!To) return Toast.info('订单中订票人联系手机为空，支付消息无法发送！');
    // `hasLink` tells the user itself, so returning is enough.
    if (!store.hasLink()) return;
    // Taken before the question is asked: what goes out is the text that was confirmed, even if
    // the store gets a new link meanwhile.
    const Body = store.smsContent;
    const send = () =>
      submit(
        () => smsSend({ Body, To }),
        () => Toast.success('短信已发送', 2),
      );
    Alert.alert('发送短信', Body, [
      { text: '取消', style: 'cancel' },
      { text: '发送', onPress: () => void send() },
    ]);
  };
  // The mail button needs an address to appear; the text message button stays and explains a
  // missing number when pressed.
  return (
    <Card style={styles.ways}>
      <Button type="primary" style={styles.way} onClick={sendSms}>
        短信发送
      </Button>
      {!!ContactEmail && (
        <Button type="ghost" style={styles.way} onClick={store.sendMail}>
          短信Email
        </Button>
      )}
      <Button type="ghost" style={styles.way} onClick={() => store.showQRCode(true)}>
        生成支付二维码
      </Button>
    </Card>
  );
});

/**
 * Kept apart from the page because `time` changes with the countdown: only this card reads it and
 * has to render again.
 */
const TimeLeft = observer(({ store }: { store: PayOrderStore }) => {
  // `time` is in seconds: 3600 reads 60分0秒 and 65 reads 1分5秒. It stays at the full hour until a
  // first link starts the countdown.
  const { time, failed } = store;
  return (
    <Card style={styles.time}>
      {failed && (
        <RetryLine
          message="支付链接尚未生成"
          action="重试"
          onRetry={() => void store.getLinkAndQRCode()}
        />
      )}
      <View style={styles.clock}>
        <Icon icon="0xe6c8" size={24} color={COLORS.primary} />
        <Text style={styles.left}>{`${Math.floor(time / 60)}分${time % 60}秒`}</Text>
      </View>
      <Text style={TEXT.body}>支付剩余时间</Text>
      <Text style={TEXT.note}>提示：超时未支付，系统将自动关闭订单</Text>
    </Card>
  );
});

/**
 * Two buttons at a 40% basis fit a row and a third does not, so it wraps and grows to the full
 * width.
 */
const styles = StyleSheet.create({
  blocks: { paddingBottom: SPACE.m },
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  way: { flexGrow: 1, flexBasis: '40%', borderWidth: 1 },
  time: { alignItems: 'center', gap: SPACE.xs },
  clock: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  left: { fontSize: 24, lineHeight: 32, fontWeight: 'bold', color: COLORS.textBase },
});
