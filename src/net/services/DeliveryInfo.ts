import { restCall, shaped } from '../facade';
import { code, listOrNone, or, record, whole, word } from '../shapes';

/** Where an account has its papers sent. */
export interface DeliveryAddress {
  /** A new one has none. */
  DeliveryAddressCode?: string;
  AccountCode: string;
  Consignee: string;
  Phone: string;
  Mail: string;
  /** The street, below the district. */
  Address: string;
  IsDefault: boolean;
  /** Some cities have no districts: these two are then empty. */
  Area: {
    ProvinceCode: string;
    ProvinceName: string;
    CityCode: string;
    CityName: string;
    DistrictCode: string;
    DistrictName: string;
  };
}

const area = record({
  ProvinceCode: code,
  ProvinceName: word,
  CityCode: code,
  CityName: word,
  DistrictCode: code,
  DistrictName: word,
});
export const nowhere = area({})!;

const addresses = listOrNone(
  whole<DeliveryAddress>(
    record({
      DeliveryAddressCode: code,
      Consignee: word,
      Phone: code,
      Mail: word,
      Address: word,
      Area: or(area, nowhere),
    }),
  ),
);

export class DeliveryInfo {
  static getList = shaped(
    restCall<{ DeliveryAddressDetails: unknown }, { AccountCode: string }>(
      'CRM.DeliveryAddressGet',
    ),
    ({ DeliveryAddressDetails }) => ({ DeliveryAddressDetails: addresses(DeliveryAddressDetails) }),
  );
  static addDeliveryAddress = restCall('CRM.DeliveryAddressAdd');
  static updateDeliveryAddress = restCall('CRM.DeliveryAddressUpdate');
}
