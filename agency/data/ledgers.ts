/** A client company's money with the agency, in yuan. */
export interface Ledger {
  CompanyCode: string;
  /** Paid in advance. */
  deposit: number;
  /** What may still be booked and paid by the month. */
  quota: number;
  /** Its orders are settled by authorised payment. */
  isAuthorised: boolean;
}

export const ledgers = (): Ledger[] => [
  { CompanyCode: 'C5001', deposit: 50000, quota: 200000, isAuthorised: false },
  { CompanyCode: 'C5002', deposit: 800, quota: 30000, isAuthorised: true },
];
