/*
 * Gives the entry pages one account's delivery addresses, through calls that load, add and change
 * them. Both kinds of writing build their request with `requestOf`, so they send the same fields.
 */
import { answerOf } from '@/net/answers';
import { DeliveryInfo, nowhere, type DeliveryAddress } from '@/net/services/DeliveryInfo';
import type { EntryBook } from '../entries/EntryBook';

/**
 * Shared by the forms that start empty, so it must be copied, not changed in place.
 */
export const emptyAddress: DeliveryAddress = {
  AccountCode: '',
  Consignee: '',
  Phone: '',
  Mail: '',
  Address: '',
  IsDefault: true,
  Area: nowhere,
};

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
    name: `addresses of ${AccountCode}`,
    load: async (signal) => {
      const { Result } = await answerOf(() => DeliveryInfo.getList({ AccountCode }, signal));
      return Result.DeliveryAddressDetails;
    },
    // An address without a code gets the empty key.
    keyOf: ({ DeliveryAddressCode = '' }) => DeliveryAddressCode,
    textsOf: ({ Area, Consignee, Phone, Mail, Address }) => [
      Area.CityCode,
      Area.DistrictCode,
      Address,
      Consignee,
      Phone,
      Mail,
    ],
    // The fields set after the spread in `requestOf` win: the book's account replaces whatever
    // `AccountCode` the address carries.
    add: (address, signal) => DeliveryInfo.addDeliveryAddress(requestOf(address), signal),
    change: (address, signal) => DeliveryInfo.updateDeliveryAddress(requestOf(address), signal),
  };
};
