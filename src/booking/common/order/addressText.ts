import type { DeliveryAddress } from '@/net/services/DeliveryInfo';

/** Who takes the papers. */
export const receiverText = ({ Consignee, Phone }: DeliveryAddress) =>
  [Consignee, Phone].filter(Boolean).join(' ');

/** From the province down to the house. */
export const addressText = ({ Area, Address }: DeliveryAddress) =>
  [Area.ProvinceName, Area.CityName, Area.DistrictName, Address].filter(Boolean).join('');
