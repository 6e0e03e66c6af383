/*
 * Shows the parts of the home with fixed data: the menu, the cards for what is pending, and the
 * cards for the next trip. The journeys pass through readJourneys first, so TripCard gets them in
 * the form that function returns rather than as the raw records written here. No example asks a
 * server for its data, and the callbacks do nothing.
 */
import type { Example } from '@/components/dev/Examples';
import { readJourneys } from '@/net/services/JourneyInfo';
import { Menu } from '../home/Menu';
import { menuOf } from '../home/menu';
import { PendingCard } from '../home/PendingCard';
import { NoTripCard, TripCard } from '../home/TripCard';

const nothing = () => undefined;

const rights = { IsHotel: true, IsTrain: true, CompanyApproveTypeID: 1 } as const;

/**
 * The base of both pending examples. The application overrides the date with one that has no time,
 * and sets isApplication; all else is the same.
 */
const item = {
  ID: 1,
  BookerID: '500001',
  CreateTime: '2026-12-31T10:20:00',
  DepartureDate: '2027-05-06T08:00:00',
  product: 8,
  travellers: '陈立群，ALEXANDRA/MONTGOMERY',
};

/**
 * Taken by position: the flight must stay first and the train second, or the two trip cards change
 * places.
 */
const [flight, train] = readJourneys([
  {
    SeqNr: 1,
    ProductCategoryID: 8,
    DepartureDate: '2027-05-06T08:00:00',
    ElapsedTime: '3h5m',
    Flights: [
      {
        SeqNr: 1,
        FlightNr: 'CZ3101',
        AirEquipmentType: '321',
        CabinClass: 'P',
        CabinCode: 'W',
        TakeOffDate: '2027-05-06T08:00:00',
        ArrivalDate: '2027-05-06T11:05:00',
        DepartureAirportName: '广州白云国际机场',
        DepartureTerminal: 'T2',
        ArrivalAirportName: '圣卢西亚乔治·查尔斯机场',
        Distance: 14890,
      },
    ],
  },
  {
    ProductCategoryID: 3,
    DepartureDate: '2027-05-06T08:32:00',
    Trains: [
      {
        TrainNr: 'D7505',
        CabinCode: '05车',
        Seat: '3F4F',
        DepartureDate: '2027-05-06T08:32:00',
        ArrivalDate: '2027-05-06T09:51:00',
        DepartureTrainStationName: '呼和浩特东',
        ArrivalTrainStationName: '深圳',
      },
    ],
  },
]);

export const home: Example[] = [
  {
    title: '审批人的菜单',
    Example: () => (
      <Menu entries={menuOf({ ...rights, IsWait: true })} pending={120} onPress={nothing} />
    ),
  },
  {
    title: '待审批的订单',
    Example: () => <PendingCard item={item} onPress={nothing} />,
  },
  {
    title: '待审批的申请',
    Example: () => (
      <PendingCard
        item={{ ...item, DepartureDate: '2027-05-06', isApplication: true }}
        onPress={nothing}
      />
    ),
  },
  { title: '下一航班', Example: () => <TripCard journey={flight!} onPress={nothing} /> },
  { title: '下一趟火车', Example: () => <TripCard journey={train!} onPress={nothing} /> },
  { title: '没有行程', Example: () => <NoTripCard onBook={nothing} /> },
];
