import type { DeliveryAddress } from '@/net/services/DeliveryInfo';

/** From the province down to the house. */
export const addressText = ({ Area, Address }: DeliveryAddress) =>
  [Area.ProvinceName, Area.CityName, Area.DistrictName, Address].filter(Boolean).join('');
