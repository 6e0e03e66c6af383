import { Product } from '@/booking/common/codes';
import { productIcon } from '@/booking/common/show/products';
import type { TextKey } from '@/i18n/locale';
import type { BizAccountRecord } from '@/net/records';

type Rights = Pick<BizAccountRecord, 'IsWait' | 'IsHotel' | 'IsTrain' | 'CompanyApproveTypeID'>;

export type MenuEntry =
  'flight' | 'hotel' | 'train' | 'application' | 'orders' | 'approvals' | 'consultants';

interface MenuItem {
  text: TextKey;
  icon: string;
  color: string;
}

export const menuItems: Record<MenuEntry, MenuItem> = {
  flight: { text: 'home_menu_flight', icon: productIcon(Product.domesticFlight), color: '#2f7fd0' },
  hotel: { text: 'home_menu_hotel', icon: productIcon(Product.hotel), color: '#b265c4' },
  train: { text: 'home_menu_train', icon: productIcon(Product.train), color: '#6769cb' },
  application: { text: 'home_menu_travelRequest', icon: '0xe69c', color: '#159e7d' },
  orders: { text: 'home_menu_myOrder', icon: '0xe663', color: '#e8833a' },
  approvals: { text: 'home_menu_myTrial', icon: '0xe664', color: '#e0524e' },
  consultants: { text: 'home_menu_myConsultant', icon: '0xe665', color: '#e0524e' },
};

/** Approvers need their approvals more often than their advisers. */
export const menuOf = ({ IsWait }: Rights): MenuEntry[] => [
  'flight',
  'hotel',
  'train',
  'application',
  'orders',
  IsWait ? 'approvals' : 'consultants',
];

/** Where journeys are approved first, a booking without one is private. */
export const approvesJourneys = ({ CompanyApproveTypeID }: Rights) => CompanyApproveTypeID === 2;

/** Whether an entry opens, is closed to the employee, or asks first how he means to book. */
export function wayInto(entry: MenuEntry, rights: Rights): 'open' | 'closed' | 'ask' {
  const isClosed =
    (entry === 'application' && !approvesJourneys(rights)) ||
    (entry === 'hotel' && !rights.IsHotel) ||
    (entry === 'train' && !rights.IsTrain);
  if (isClosed) return 'closed';
  const isJourney = entry === 'flight' || entry === 'train';
  return isJourney && approvesJourneys(rights) ? 'ask' : 'open';
}

/** What the mark on the approvals says; nothing without any. */
export const badgeOf = (count: number) => (count > 99 ? '···' : count > 0 ? String(count) : '');
