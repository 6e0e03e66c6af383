import { serviceCall } from '@/net/facade';

/** What a colleague has sold in the time that was asked for. */
export interface PriceAnalysisEntry {
  /**
   * His level, seen from the user whose report it is: -1 directly above, 0 the same, 1 directly
   * below.
   */
  Lev: number;
  UserCode: string;
  StaffName: string;
  /** Where he can be written to. */
  IMNr?: string;
  TotalAmount: number;
  NetGrossProfitAmountTotal: number;
}

interface ReportRequest {
  SNStartDate: null;
  SNEndDate: null;
  RNStartDate: string;
  /** The first day that no longer counts. */
  RNEndDate: string;
  UserCode: string;
  QueryType: 4;
}

export const priceAnalysisGet = serviceCall<
  { PriceAnalysis?: PriceAnalysisEntry[] },
  ReportRequest
>('Ormida.GetPSOPriceAnalysisReport');
