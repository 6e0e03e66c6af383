/*
 * Draws the parts of an order that don't depend on the kind of product: title, contact and
 * adviser. Title and contact read the order, while the adviser's block takes a staff record of its
 * own. Facts about the business trip come from the first product, and they appear just for orders
 * with the nature 'Public'.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { showYuan } from '@/booking/common/money';
import { Block } from '@/booking/common/show/Block';
import { settlementName } from '@/booking/common/show/names';
import { AvatarImage } from '@/components/AvatarImage';
import { Fact } from '@/components/form/FormCard';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { dayOf } from '@/i18n/times';
import type { StaffInfo } from '@/net/records';
import { UtilFunc } from '@/net/UtilFunc';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import type { OrderDetail } from './records';

/**
 * The bundler resolves this path while building, so it must stay a literal text.
 */
const badge = require('../images/bedge_red.png') as ImageSourcePropType;

/** Who ordered when, and on business also why; the first product tells that for the whole order. */
export const TitleBlock = ({ order }: { order: OrderDetail }) => {
  // Undefined for an order without products; the title then shows what the order itself tells.
  const [first] = order.ProductSalesOrders;
  // True just when a first product exists, so the block below may read first without a question
  // mark. As a const, this check also narrows the type there. A change that lets it be true
  // without a product would break those reads.
  const isPublic = first?.TravelNatureCode === 'Public';
  return (
    <Block>
      <State name={order.CustomerDocStatusCName || first?.CustomerDocStatusCName} />
      <Fact isName label="订  票  人：" value={order.BookerName} />
      <Fact label="订单编号：" value={order.SOShortNr} />
      <Fact label="下单时间：" value={dayOf(order.OrderDate)} />
      {isPublic && (
        <>
          <Fact label="结算方式：" value={settlementName(first.PaymentMethodID)} />
          <Fact label="票单类型：" value={first.SubProductCategoryCName} />
          <Fact label="出差原因：" value={first.TravelPurpose} />
          {order.IsContrPolicy && (
            <Fact label="违背原因：" value={`不符合，${first.ContrReason ?? ''}`} />
          )}
        </>
      )}
      <Fact label="订单总额：" value={showYuan(order.TotalAmount)} isAmount />
    </Block>
  );
};

/**
 * No badge at all for a missing or empty name. The caller joins its two names with ||, not ??, so
 * that an empty state of the order gives way to the first product's.
 */
const State = ({ name }: { name?: string }) =>
  name ? (
    <View style={styles.badge}>
      <Picture own={badge} fit="stretch" style={styles.ground} />
      <Text style={styles.state}>{name}</Text>
    </View>
  ) : null;

/**
 * The name is the booker's, as in the title, while phone and mail are the order's contact fields.
 * A remark of nothing but spaces is trimmed to an empty text and reads 未填写, the same as a missing
 * one.
 */
export const ContactBlock = ({ order }: { order: OrderDetail }) => (
  <Block title="联系人信息">
    <Fact isName label="姓名" value={order.BookerName} />
    <Fact label="手机号码" value={order.ContactMobile} />
    <Fact label="电子邮箱" value={order.ContactEmail} />
    <Fact label="备注" value={order.Remark?.trim() || '未填写'} />
  </Block>
);

/** The signed-in adviser, whoever looks after the order. */
export const AdviserBlock = ({ staff }: { staff: StaffInfo }) => (
  <Block title="营业员信息">
    <View style={styles.adviser}>
      <AvatarImage
        pathType={1}
        imagePath={UtilFunc.getFaceUrlPath(staff.UserLogo, 120)}
        imgWidth={48}
        imgHeight={48}
      />
      <View style={styles.texts}>
        <Text style={TEXT.heading}>{staff.StaffName}</Text>
        <Text style={TEXT.note}>
          {`客户服务数：${staff.UserServiceCount?.CustomerServiceCount ?? ''}`}
        </Text>
      </View>
      <View style={styles.score}>
        <Text style={TEXT.note}>综合评分</Text>
        <Icon icon="0xe601" size={14} color="#ff9800" />
        <Text style={TEXT.body}>{staff.UserCommentScore?.AVGScore}</Text>
      </View>
    </View>
  </Block>
);

/**
 * The badge lies in the top right corner outside the flow, so the facts below don't move when it
 * is absent. Its picture fills it from behind: it is drawn before the text, which alone gives the
 * badge its size, and stretches with longer names. In the adviser's row the texts take the width
 * that portrait and score leave.
 */
const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 0, right: 0, paddingLeft: 20, paddingRight: 12 },
  ground: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  state: { fontSize: 13, lineHeight: 28, color: COLORS.price },
  adviser: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  texts: { flex: 1 },
  score: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
