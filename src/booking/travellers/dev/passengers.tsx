/*
 * Opens the passenger list and the certificate scanner with sample orders: domestic and
 * international flights, a train with employees already chosen, and a hotel for two. List and Scan
 * wrap Caller, so what a page answers comes back to the example that opened it.
 */
import type { Passenger } from '@/booking/common/travellers/travellers';
import { Caller } from '@/components/dev/Caller';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { daysLater, timeInChina } from '@/i18n/times';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { ProductCategory } from '@/net/services/ProductCategory';
import type { PassengerChoice } from '../list/PassengerListStore';
import type { CertificateScanResult } from '../scan/recognition';

/**
 * Serves as a callback where the answer does not matter.
 */
const nothing = () => undefined;
/**
 * Worked out once, when the module loads: ten days after the current time in China. Both flight
 * orders share this array, and it does not move on while the app keeps running.
 */
const departureDates = [daysLater(timeInChina(), 10)];

interface ListProps {
  title: string;
  /**
   * The passengers are left out because List fills them in from the last answer, or with an empty
   * list before there is one.
   */
  order: Omit<PassengerChoice, 'passengers'>;
}

const List = ({ title, order }: ListProps) => (
  <Caller<readonly Passenger[]>
    title={`旅客，${title}`}
    ask={(open, addPassengers, last) =>
      open('PassengerListPage', { ...order, passengers: last ?? [], addPassengers })
    }
  />
);

const blank = { ProofType: 'ID', Number: null, EndDate: null };

/**
 * ProofType is spread after the blank certificate and so replaces its 'ID'; for 'PP' the page gets
 * a passport with neither number nor end date.
 */
const Scan = ({ title, ProofType }: { title: string; ProofType: string }) => (
  <Caller<CertificateScanResult>
    title={`识别${title}`}
    ask={(open, confirm) =>
      open('CertificateScanPage', { certificate: { ...blank, ProofType }, confirm })
    }
  />
);

const atHome = {
  ProductCategoryID: ProductCategory.Domestic_Ticket,
  param: { ticketType: 0, departureDates },
} as const;
const abroad = {
  ProductCategoryID: ProductCategory.International_Ticket,
  param: { ticketType: 1, departureDates },
} as const;
/**
 * The employees carry nothing but their codes, so the cast is needed to pass them as full records.
 */
const byTrain = {
  ProductCategoryID: ProductCategory.Train,
  param: { ticketType: 0 },
  productType: 3,
  employeeList: ['600001', '600002', '600003'].map((PersonCode) => ({
    PersonCode,
  })) as EmployeeRecord[],
} as const;

/** As the pages of orders open them. */
export const passengers: Example[] = [
  {
    title: '选择旅客',
    Example: () => (
      <>
        <List title="国内机票" order={atHome} />
        <List title="国际机票" order={abroad} />
        <List title="火车票，已有三位员工" order={byTrain} />
        <List title="酒店，两位客人" order={{ param: {}, maxQty: 2 }} />
      </>
    ),
  },
  {
    title: '识别证件',
    Example: () => (
      <>
        <Scan title="护照" ProofType="PP" />
        <Scan title="身份证" ProofType="ID" />
      </>
    ),
  },
];

export const passengerPages: AreaExamples['properties'] = {
  PassengerListPage: { passengers: [], param: { ticketType: 1 }, addPassengers: nothing },
  CertificateScanPage: { certificate: blank },
};
