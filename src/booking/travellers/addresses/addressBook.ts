import { answerOf } from '@/net/answers';
import { DeliveryInfo, type DeliveryAddress } from '@/net/services/DeliveryInfo';
import type { EntryBook } from '../entries/EntryBook';

export const emptyAddress: DeliveryAddress = {
  AccountCode: '',
  Consignee: '',
  Phone: '',
  Mail: '',
  Address: '',
  IsDefault: true,
  Area: {
    ProvinceCode: '',
    ProvinceName: '',
    CityCode: '',
    CityName: '',
    DistrictCode: '',
    DistrictName: '',
  },
};

/** Whoever reads one finds its region, known or not. */
const complete = (address: DeliveryAddress): DeliveryAddress => ({
  ...address,
  Area: { ...emptyAddress.Area, ...address.Area },
});

/** Where an account has its papers sent. */
export const addressBook = (AccountCode: string): EntryBook<DeliveryAddress> => {
  /** Of the region only the codes count that stand beside it. */
  const requestOf = (address: DeliveryAddress) => ({
    ...address,
    IsDefault: true,
    AccountCode,
    CityCode: address.Area.CityCode,
    CountyCode: address.Area.DistrictCode,
  });
  return {
    load: async (signal) => {
      const { Result } = await answerOf(() => DeliveryInfo.getList({ AccountCode }, signal));
      return Result.DeliveryAddressDetails.map(complete);
    },
    keyOf: ({ DeliveryAddressCode = '' }) => DeliveryAddressCode,
    textsOf: ({ Area, Consignee, Phone, Mail, Address }) => [
      Area.CityCode,
      Area.DistrictCode,
      Address,
      Consignee,
      Phone,
      Mail,
    ],
    add: (address) => DeliveryInfo.addDeliveryAddress(requestOf(address)),
    change: (address) => DeliveryInfo.updateDeliveryAddress(requestOf(address)),
  };
};
