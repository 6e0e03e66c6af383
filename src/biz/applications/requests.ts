import { restCall } from '@/net/facade';

/** What is behind a number: 6 stands for an order, whose own number comes with it. */
export const orderNrByNrGet = restCall<
  { SourceTypeID: number; OrderShortNr: string },
  { Nr: string; InputIDType: 4; OutputIDType: 1 }
>('ABIS.OrderNrByNrGet');
