import { serviceCall } from '@/net/facade';
import type { PassengerRecord } from '@/net/services/PassengerInfo';
import type { additionOf, changeOf, RecognisedPassport } from './records';

export const travellersGet = serviceCall<
  { Passengers?: PassengerRecord[]; RowCount?: number },
  { AccountCode: string; PageNo: number; PageSize: number }
>('CRM.MobilePassengerGet');

export const travellerAdd = serviceCall<{ PassengerCode?: string }, ReturnType<typeof additionOf>>(
  'CRM.MobilePassengerAdd',
);

export const travellerUpdate = serviceCall<object, ReturnType<typeof changeOf>>(
  'CRM.MobilePassengerUpdate',
);

export const passportRead = serviceCall<
  { PassportInfo?: RecognisedPassport },
  { ImageBase64: string }
>('AI.OCRPassport');
