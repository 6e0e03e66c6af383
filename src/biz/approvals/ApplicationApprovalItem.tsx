import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Product } from '@/booking/common/codes';
import { showYuan } from '@/booking/common/money';
import { ProductLine } from '@/booking/common/show/ProductLine';
import { productIcon } from '@/booking/common/show/products';
import { TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type { ApplicationContent, BusinessTripApplication } from '@/net/services/BusinessTrip';
import { Text } from '@/platform/Text';
import { tripDates } from '../applications/trips';
import { referenceCost } from '../applications/referenceCost';
import { ApprovalCard } from './ApprovalCard';

interface Props {
  itemInfo: BusinessTripApplication;
  /** Only for applications that wait. */
  onDecide?: (isPass: boolean) => void;
  onOpen: () => void;
}

/** A request to travel for an approver. */
export const ApplicationApprovalItem = observer(({ itemInfo, onDecide, onOpen }: Props) => {
  const { ApplicantUserName, Contents, Persons, Reason, ApproveResults } = itemInfo;
  const companions = (Persons ?? []).map(({ PersonName }) => PersonName).join('、');
  return (
    <ApprovalCard
      title={[
        <Text isName key="name">
          {ApplicantUserName}
        </Text>,
        '的订单审批申请',
      ]}
      isPassed={!!ApproveResults?.[0]?.IsPass}
      onDecide={onDecide}
      onOpen={onOpen}
    >
      {Contents.map(({ Content }, place) => (
        <Trip key={place} content={Content} />
      ))}
      <View>
        {!!companions && (
          <Text style={TEXT.note}>
            {`${locale.orderDetail_fellowWorker}:`}
            <Text isName>{companions}</Text>
          </Text>
        )}
        <Text style={TEXT.note}>{`${locale.orderDetail_tripReason}:${Reason}`}</Text>
      </View>
    </ApprovalCard>
  );
});

/** What is bought at once, not on a way. */
const isThing = ({ ProductCategoryID }: ApplicationContent) =>
  ([Product.hotel, Product.insurance, Product.visa] as number[]).includes(ProductCategoryID);

const Trip = observer(({ content }: { content: ApplicationContent }) => {
  const icon = productIcon(content.ProductCategoryID);
  if (!isThing(content)) {
    const { Segment } = content;
    return (
      <ProductLine
        icon={icon}
        title={`${Segment.DepartureCityName}-${Segment.ArrivalCityName}`}
        lines={[tripDates(Segment)]}
        {...referenceCost(content)}
      />
    );
  }
  const { Intro = '', DepartureDate = '', TotalAmount, Policy, ContrContent = '' } = content;
  return (
    <ProductLine
      icon={icon}
      title={Intro}
      lines={[DepartureDate]}
      price={showYuan(TotalAmount)}
      breach={Policy?.IsContrPolicy ? ContrContent : undefined}
    />
  );
});
