/*
 * Shows the payment link as a QR code and as readable text, with ways to save, copy or share it.
 * Whether it is open lives in the store as `showPayTxt`, not in the dialog, so closing means
 * calling `showQRCode(false)`. Saving is handled here, copying by the store, and sharing by the
 * parent through `onShare`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Cover } from '@/components/Cover';
import { Icon } from '@/components/Icon';
import { useSubmit } from '@/components/load/useSubmit';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { saveToAlbum } from '@/platform/album';
import { Text } from '@/platform/Text';
import type { PayOrderStore } from './PayOrderStore';
import { amountText } from './texts';

/**
 * Also begins the name of the saved picture.
 */
const TITLE = '支付二维码';

interface Props {
  store: PayOrderStore;
  /**
   * The dialog does not close itself on sharing; the handler has to do that.
   */
  onShare: () => void;
}

/** The link as a QR code and as a text. */
export const QRCodeDialog = observer(({ store, onShare }: Props) => {
  // Has to stay above the early return below, since React needs the same hooks in each render.
  const submit = useSubmit('保存二维码', {
    loading: '二维码图片保存中...',
    failure: '图片保存失败，请稍后再试',
    expired: '二维码图片保存失败，请稍后再试!',
  });
  // The store sets this to true only if a link was there when the dialog was asked for.
  if (!store.showPayTxt) return null;
  // For order T1 the picture is named 支付二维码T1.png.
  const saveQRCode = () =>
    submit(
      () => saveToAlbum(store.QRCode, `${TITLE}${store.orderInfo.SOShortNr}.png`),
      () => Toast.success('图片已保存至相册', 2),
    );
  // Shared by the back action and the cross.
  const close = () => store.showQRCode(false);
  // The sentence in the frame is put together here from the balance and the link, while 复制 copies
  // the store's `smsContent`. A change of wording here does not reach the copied text.
  return (
    <Cover
      title={TITLE}
      maskStyle={styles.mask}
      onBack={close}
      style={styles.window}
      dialogStyle={styles.box}
    >
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      <Press style={styles.close} aria-label="关闭" onPress={close}>
        <Icon icon="0xe65f" size={18} color={COLORS.textLight} />
      </Press>
      <Photo uri={store.QRCode} label={TITLE} style={styles.code} />
      <Press style={styles.link} onPress={() => void saveQRCode()}>
        <Text style={styles.action}>保存二维码</Text>
      </Press>
      <View style={styles.frame}>
        <Text style={TEXT.note}>
          {'您正在Velunor国际机票网进行一笔金额为'}
          <Text style={styles.price}>{amountText(store.orderInfo.BalanceAmount)}</Text>
          {'元的交易，请点击链接：'}
          <Text style={styles.address}>{store.linkRoute}</Text>
          {'在60分钟内完成支付，非本人交易请忽略【Velunor支付】'}
        </Text>
        <Press style={styles.link} onPress={() => void store.copy()}>
          <Text style={styles.action}>复制</Text>
        </Press>
      </View>
      <Text style={styles.hint}>保存二维码或复制以上文本分享给订票人支付</Text>
      <Button type="primary" style={styles.share} onClick={onShare}>
        分享给订票人
      </Button>
    </Cover>
  );
});

/**
 * The cross is an 18 point icon in a 40 by 40 field, which leaves room for a finger. It is placed
 * absolutely, so it does not push the centred title aside.
 */
const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center' },
  mask: { backgroundColor: theme.color.shade },
  box: { width: 300, padding: SPACE.m, borderRadius: 10, alignItems: 'center' },
  title: TEXT.title,
  close: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  code: { width: 80, height: 80, marginTop: SPACE.m, backgroundColor: 'transparent' },
  link: { height: 40, paddingHorizontal: SPACE.m, alignSelf: 'center', justifyContent: 'center' },
  action: { ...TEXT.body, color: COLORS.primary },
  frame: {
    paddingTop: SPACE.s,
    paddingHorizontal: SPACE.s,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: COLORS.line,
  },
  price: { color: COLORS.price },
  address: { color: COLORS.link },
  hint: { ...TEXT.caption, marginVertical: SPACE.s, textAlign: 'center' },
  share: { alignSelf: 'stretch' },
});
