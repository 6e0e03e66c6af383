import { restCall } from '../facade';

export interface SystemNotice {
  Id: number;
  Title: string;
  Content: string;
  /** Holds the order and its booker between tags. */
  ContentRawData: string;
  SendDate: string;
  /** Nothing while it is unread. */
  ReadDate: string | null;
}

export interface TravelFormula {
  ID: string;
  Title: string;
  Tags: string;
  UserCode: string;
  PersonName: string;
  StartDate: string;
  EndDate: string;
  CoverImagePath: string;
  TravelFormulaDestns: { DistrictName: string; ImageFileName: string }[];
  AreaLists: { ReferTypeID: number; DisplayName: string }[];
}

interface NoticeCount {
  MsgTotalCount: number;
  MsgCountInfos: { LastestContent: string }[];
}

/** Notices to users, and the travel plans that advisers write. */
export class Knowledge {
  static getMsgCount = restCall<NoticeCount>('Knowledge.MsgCountGet');
  static getMsgList = restCall<{ MessageList: SystemNotice[]; RowCount: number }>(
    'Knowledge.MsgListGet',
  );
  static setMsgListRead = restCall<unknown, { IDs: number[] }>('Knowledge.MsgListSetRead');
  static getTravelFormulaByCondition = restCall<{
    TravelFormulaInfos: TravelFormula[];
    RowCount: number;
  }>('Knowledge.TravelFormulaByCondition');
}
