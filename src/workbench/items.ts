/*
 * Describes as data what the Workbench offers: work items, orders and bookings. A work item
 * carries its own go, which receives the Ways at each press and picks what it needs, so a new tile
 * needs no change in the screen. A booking entry carries only an address, and the screen asks for
 * whom to book before using it. Those addresses are joined as the module loads, so the settings
 * must be there by then.
 */
import type { ImageSourcePropType } from 'react-native';
import type { useOpen } from '@/navigation';
import { joinAddress } from '@/net/address';
import type { StaffAccount } from '@/net/records';
import { settings } from '@/settings';

/** What leads from the Workbench to its pages. */
export interface Ways {
  open: ReturnType<typeof useOpen>;
  /**
   * Takes a path on the tour website, not a whole address.
   */
  openTicketPage: (path: string) => void;
  /**
   * May hold nothing but a UserCode, even an empty one, when the stored account could not be read.
   */
  UserInfo: StaffAccount;
}

export interface WorkItem {
  /**
   * Also the React key of the tile, so it must be unique within its list.
   */
  name: string;
  /** A glyph of the icon font. */
  icon: string;
  size?: number;
  color: string;
  /** Shown only to those who want recommendations. */
  isRecommendation?: boolean;
  /**
   * Called anew for each press, with the account as it was read for that press.
   */
  go: (ways: Ways) => void;
}

const website = (path: string) => joinAddress(settings.domain, path);

/**
 * The order here is the order on the screen, four to a row. The fourth item is the recommendation;
 * when it is filtered out, the fifth moves up to the end of the first row.
 */
export const workItems: readonly WorkItem[] = [
  {
    name: '音乐列表',
    icon: '0xe74d',
    size: 32,
    color: '#159e7d',
    // PersonCode is undefined when the account had to be made up from the session's code alone.
    go: ({ open, UserInfo: { UserCode, PersonCode } }) =>
      open('MusicListPage', { LoginUserCode: UserCode, LoginPersonCode: PersonCode }),
  },
  {
    name: '海报',
    icon: '0xe736',
    color: '#FC9EFD',
    go: ({ open, UserInfo }) => open('PosterEntrance', { UserInfo }),
  },
  {
    name: '培训学院',
    icon: '0xe73b',
    color: '#fdab90',
    go: ({ open, UserInfo }) => open('VideoList', { UserInfo }),
  },
  {
    name: '爆款推荐',
    icon: '0xe739',
    color: '#fa6c61',
    isRecommendation: true,
    go: ({ open }) => open('CustomWebView', { url: website('member/card') }),
  },
  {
    name: '票单',
    icon: '0xe6fc',
    color: '#F0E68C',
    // Can't use open directly: the address of a ticket page contains an access token that has to
    // be fetched first.
    go: ({ openTicketPage }) => openTicketPage('/ticket/mobile/index'),
  },
  {
    name: '行程单分享',
    icon: '0xe6ef',
    color: '#7B68EE',
    // Joined by hand, because website only knows the address in settings.domain.
    go: ({ open }) =>
      open('CustomWebView', { url: joinAddress(settings.tripsUrl, 'Trips/SearchTrips') }),
  },
  {
    name: '旅客信息',
    icon: '0xe626',
    color: '#FF8C00',
    go: ({ open }) => open('TravelerCertListPage'),
  },
];

export const orderItems: readonly WorkItem[] = [
  {
    name: '我的跟单',
    icon: '0xe663',
    color: '#F68D85',
    go: ({ open, UserInfo }) => open('MyOrder', { AccountNo: UserInfo.UserCode, UserInfo }),
  },
  {
    name: '行程跟单',
    icon: '0xe6be',
    color: '#6495ED',
    go: ({ open, UserInfo }) => open('ItineraryOrder', { AccountNo: UserInfo.UserCode }),
  },
];

export interface BookingEntry {
  name: string;
  picture: ImageSourcePropType;
  /**
   * Opened at once when advisers book for themselves; otherwise handed to the customer page along
   * with the account.
   */
  url: string;
}

/**
 * The cast accepts whatever require gives, so the type check won't notice a picture that is none.
 */
const entry = (name: string, path: string, picture: unknown): BookingEntry => ({
  name,
  picture: picture as ImageSourcePropType,
  url: website(path),
});

/** The way in for employees of client companies, who book by their company's rules. */
export const businessTravel: Pick<BookingEntry, 'name' | 'picture'> = {
  name: '企业差旅',
  picture: require('@/images/booking/business.png') as ImageSourcePropType,
};

/** What is booked on the mobile website. */
export const bookingEntries: readonly BookingEntry[] = [
  entry('机票', 'flights/index', require('@/images/booking/flight.png')),
  entry('酒店', 'hotels/index', require('@/images/booking/hotel.png')),
  entry('签证', 'visa/visaindex', require('@/images/booking/visa.png')),
  entry('保险', 'insurance/index', require('@/images/booking/insurance.png')),
  entry('欧铁', 'eurail/index', require('@/images/booking/train.png')),
  entry('目的地', 'travelproducts', require('@/images/booking/destination.png')),
];
