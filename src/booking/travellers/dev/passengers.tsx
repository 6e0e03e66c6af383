import type { Passenger } from '@/booking/common/travellers/travellers';
import { Caller } from '@/components/dev/Caller';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { daysLater, timeInChina } from '@/i18n/times';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { ProductCategory } from '@/net/services/ProductCategory';
import type { PassengerChoice } from '../list/PassengerListStore';
import type { CertificateScanResult } from '../scan/recognition';

const nothing = () => undefined;
const departureDates = [daysLater(timeInChina(), 10)];

const list = (title: string, order: Omit<PassengerChoice, 'passengers'>): Example => ({
  title: `旅客：${title}`,
  Example: () => (
    <Caller<readonly Passenger[]>
      title={`旅客，${title}`}
      ask={(open, addPassengers, last = []) =>
        open('PassengerListPage', { ...order, passengers: last ?? [], addPassengers })
      }
    />
  ),
});

const scan = (title: string, ProofType: string): Example => ({
  title: `识别${title}`,
  Example: () => (
    <Caller<CertificateScanResult>
      title={`识别${title}`}
      ask={(open, confirm) =>
        open('CertificateScanPage', { certificate: { ...blank, ProofType }, confirm })
      }
    />
  ),
});

const blank = { ProofType: 'ID', Number: null, EndDate: null };

/** As the pages of orders open them. */
export const passengers: Example[] = [
  list('国内机票', {
    ProductCategoryID: ProductCategory.Domestic_Ticket,
    param: { ticketType: 0, departureDates },
  }),
  list('国际机票', {
    ProductCategoryID: ProductCategory.International_Ticket,
    param: { ticketType: 1, departureDates },
  }),
  list('火车票，已有三位员工', {
    ProductCategoryID: ProductCategory.Train,
    param: { ticketType: 0 },
    productType: 3,
    employeeList: ['600001', '600002', '600003'].map((PersonCode) => ({
      PersonCode,
    })) as EmployeeRecord[],
  }),
  list('酒店，两位客人', { param: {}, maxQty: 2 }),
  scan('护照', 'PP'),
  scan('身份证', 'ID'),
];

export const passengerPages: AreaExamples['properties'] = {
  PassengerListPage: { passengers: [], param: { ticketType: 1 }, addPassengers: nothing },
  CertificateScanPage: { certificate: blank },
};
