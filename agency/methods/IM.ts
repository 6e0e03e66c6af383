import { findByLogin, type Person } from '../data/people';
import { giveToken } from '../data/tokens';
import { optional, text } from '../fields';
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
};
