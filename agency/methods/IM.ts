import { findByLogin, type Person } from '../data/people';
import { giveToken } from '../data/tokens';
import { codes, optional, text } from '../fields';
import { service, type Methods } from '../method';
import { refuse } from '../refusal';

const messagingUser = (person: Person) => ({
  IMNr: person.IMNr,
  UserCode: person.UserCode,
  PersonCode: person.PersonCode,
  Name: person.PersonName,
  CustomerService: {
    WorkPhone: person.StaffWorkPhone,
    UserCommentScore: person.UserCommentScore,
    UserServiceCount: person.UserServiceCount,
  },
});

/** Somebody as others see him in their chats and contacts. */
const contact = (person: Person) => ({
  IMNr: person.IMNr,
  Name: person.PersonName,
  Pinyin: `${person.LastNameEN} ${person.FirstNameEN}`,
  FaceUrlPath: person.UserLogo,
  Phone: person.Phone,
  Email: person.Email,
  UserCode: person.UserCode,
  RoleType: person.OUSubTypeCode,
  CustomerService: { WorkPhone: person.StaffWorkPhone, WorkTel: person.StaffWorkPhone },
});

const findUser = (people: Person[], IMNr: string) =>
  people.find((person) => person.IMNr === IMNr) ?? refuse('没有这个即时通讯账号');

export const IM: Methods = {
  GetToken: service(
    {
      Platform: text,
      Source: text,
      UserCode: optional(text),
      UserName: optional(text),
      Password: optional(text),
    },
    ({ Platform, UserCode, UserName, Password }, { data }) => {
      const person = UserCode
        ? data.people.find((one) => one.UserCode === UserCode)
        : findByLogin(data.people, UserName ?? '', 4);
      if (!person || (!UserCode && person.password !== Password)) {
        return refuse('没有这个即时通讯账号', { IsSuccess: false });
      }
      const Token = giveToken(data.tokens, person.UserCode, Platform);
      return { IsSuccess: true, Token, User: messagingUser(person) };
    },
  ),

  GetTokenInfo: service({ Token: text }, ({ Token }, { data }) => {
    const owner = data.tokens.get(Token) ?? refuse('令牌无效，请重新登录');
    return { ...owner, IMNr: data.people.find((one) => one.UserCode === owner.UserCode)?.IMNr };
  }),

  /** Asked for the one or the other. */
  GetUserOrGroups: service(
    { UserNrs: optional(codes), GroupNrs: optional(codes) },
    ({ UserNrs, GroupNrs }, { data }) => ({
      Users: UserNrs && data.people.filter(({ IMNr }) => UserNrs.includes(IMNr)).map(contact),
      Groups: GroupNrs && [],
    }),
  ),

  /** Colleagues; an adviser's customers besides. */
  GetContacts: service({ Owner: text }, ({ Owner }, { data }) => {
    const { CompanyCode, OUSubTypeCode } = findUser(data.people, Owner);
    const known = data.people.filter(
      (one) => one.IMNr !== Owner && (OUSubTypeCode === 'INCU' || one.CompanyCode === CompanyCode),
    );
    return { Groups: [], Users: known.map((one) => ({ User: contact(one) })) };
  }),

  // Nobody has written anything yet, and there are neither groups nor pictures to choose from.
  GetUnreadMessages: service({ Owner: text, Platform: text }, ({ Owner }, { data }) => {
    findUser(data.people, Owner);
    return { UnreadMessages: [] };
  }),
  GetAllEmojis: service({}, () => ({ Packs: [] })),
  GetConversations: service({ Owner: text }, () => ({ Conversations: [] })),
  GetHistoryMessages: service({ Owner: text, Peer: text }, () => ({ Messages: [] })),
  RecommandGroups: service({ Owner: text }, () => ({ Groups: [] })),
};
