import { cachedCall, DAY_MS } from '../cachedCall';
import { md5 } from '../crypto';
import { serviceCall } from '../facade';

interface TokenRequest {
  Platform: string;
  Source: string;
  UserCode?: string | null;
  UserName?: string | null;
  Password?: string | null;
}

export interface IMTokenResult {
  IsSuccess?: boolean;
  Token?: string;
  User?: {
    IMNr: string;
    UserCode: string;
    PersonCode: string;
    Name: string;
    CustomerService: {
      WorkPhone: string;
      UserCommentScore: { AVGScore: number };
      UserServiceCount: { CustomerServiceCount: number; FormulaCount: number };
    };
  };
}

interface MessagingMember {
  IMNr: string;
  Name: string;
  /** A path on the host of face pictures. */
  FaceUrlPath: string;
}

export interface MessagingUser extends MessagingMember {
  /** Empty for accounts that write by themselves. */
  UserCode?: string;
}

interface UsersOrGroups {
  Users?: MessagingMember[];
  Groups?: (MessagingMember & { Members: MessagingMember[] })[];
}

type UsersOrGroupsRequest = { UserNrs: string[] } | { GroupNrs: string[] };

const askUserOrGroups = serviceCall<UsersOrGroups, UsersOrGroupsRequest>('IM.GetUserOrGroups');

/** The messaging service, as far as it is asked through the gateway and not through its own proxy. */
export class IM {
  static getToken = serviceCall<IMTokenResult, TokenRequest>('IM.GetToken');
  static getConversations = serviceCall('IM.GetConversations');
  static getTokenInfo = serviceCall('IM.GetTokenInfo');
  static getHistoryMessages = serviceCall('IM.GetHistoryMessages');
  static getUnreadMessages = serviceCall<
    { UnreadMessages?: object[] },
    { Owner: string; Platform: string }
  >('IM.GetUnreadMessages');
  static getContacts = serviceCall<{ Users?: { User: MessagingUser }[] }, { Owner: string }>(
    'IM.GetContacts',
  );
  /** Those with whom a user has written, the latest first; pages begin at 0. */
  static getRecentlyContacts = serviceCall<
    { TotalResults?: number; Users?: MessagingUser[] },
    { Owner: string; PageSize: number; PageNo: number }
  >('IM.GetRecentlyContacts');
  static getUserOrGroups = (request: UsersOrGroupsRequest, refresh = false) =>
    cachedCall(() => askUserOrGroups(request), {
      key: md5(JSON.stringify(request)),
      lifetimeMs: DAY_MS,
      refresh,
    });
  static recommandGroups = serviceCall('IM.RecommandGroups');
  static getAllEmojis = serviceCall<{
    Packs?: { ImgPath: string; Emojis: { ImgPath: string }[] }[];
  }>('IM.GetAllEmojis');
  static getUserIMNrByUserCodes = serviceCall<
    { UserIMList?: { UserCode: string; IMNr: string }[] },
    { UserCodes: string[] }
  >('IMSystem.UserIMNrByUserCodes');
}
