import { restCall } from '../facade';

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

export class DeliveryInfo {
  static getList = restCall<{ DeliveryAddressDetails: DeliveryAddress[] }, { AccountCode: string }>(
    'CRM.DeliveryAddressGet',
  );
  static addDeliveryAddress = restCall('CRM.DeliveryAddressAdd');
  static updateDeliveryAddress = restCall('CRM.DeliveryAddressUpdate');
}
