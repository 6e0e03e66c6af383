import { createHash } from 'node:crypto';
import { citizen } from '../data/citizens';
import { pictureType } from '../data/uploads';
import { day } from '../dates';
import { oneOf, text } from '../fields';
import { service, type Methods } from '../method';
import { refuse } from '../refusal';

/** Nobody reads the pictures here: each stands for one person, the same one every time. */
const personOn = (picture: string | Buffer) =>
  citizen(300 + (createHash('md5').update(picture).digest()[0]! % 100));

/** Recognition of certificates. */
export const AI: Methods = {
  OCRPassport: service({ ImageBase64: text }, ({ ImageBase64 }) => {
    const picture = Buffer.from(ImageBase64, 'base64');
    if (!pictureType(picture)) refuse('未能识别护照，请重新拍摄');
    const person = personOn(picture);
    return {
      Code: 0,
      Msg: '',
      PassportInfo: {
        Name: person.name,
        Sex: person.sex,
        Birth: person.birthday,
        // Some callers read the one pair of names, some the other.
        EFirstnames: person.givenEn,
        ELastname: person.surnameEn,
        FirstName: person.givenEn,
        FamilyName: person.surnameEn,
        No: person.passport,
        Nationality: 'CN',
        BirthPlace: '广东',
        BirthPlaceEn: 'GUANGDONG',
        IssueDate: day(-900),
        ExpiryDate: day(2750),
        IssuePlace: '公安部出入境管理局',
        IssuePlaceEn: 'MPS Exit & Entry Administration',
      },
    };
  }),

  /** 0 is the front, with the person; 1 the back, with the authority. */
  OCRIDCard: service({ Url: text, CardType: oneOf(0, 1) }, ({ Url, CardType }) => {
    if (!/^https?:\/\/./.test(Url)) refuse('未能识别身份证，请重新拍摄');
    const person = personOn(Url);
    const sides = [
      {
        Name: person.name,
        Sex: person.sex,
        Birth: person.birthday,
        Address: '广东省广州市越秀区环市东路 100 号',
        No: person.idNumber,
      },
      { IssuePlace: '广州市公安局越秀分局', IssueDate: day(-1200), ExpiryDate: day(6100) },
    ];
    return { Code: 0, Msg: '', IDCardInfo: sides[CardType] };
  }),
};
