const surnames =
  '王WANG 李LI 张ZHANG 刘LIU 杨YANG 黄HUANG 赵ZHAO 吴WU 徐XU 孙SUN 马MA 朱ZHU 胡HU 郭GUO 高GAO 梁LIANG 谢XIE 宋SONG 唐TANG 许XU 韩HAN 邓DENG 冯FENG'.split(
    ' ',
  );
/** Men's and women's names take turns. */
const givenNames =
  '志强ZHIQIANG 雪梅XUEMEI 建华JIANHUA 晓燕XIAOYAN 文博WENBO 思琪SIQI 浩然HAORAN 雨桐YUTONG 宇航YUHANG 佳怡JIAYI 伟WEI 芳FANG 俊杰JUNJIE 丽娜LINA 明远MINGYUAN 静JING 海涛HAITAO 梦瑶MENGYAO 国栋GUODONG 婷TING'.split(
    ' ',
  );

const halves = (name: string) => /^([^A-Z]+)([A-Z]+)$/.exec(name)!.slice(1) as [string, string];

const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];

/** No identity card begins with this: nobody's has the number of a whole province. */
export const HUBEI = '420000';

/** The number of an identity card. No region has the code 990000, so it is nobody's. */
export function idNumber(birthday: string, sex: number, index: number, region = '990000') {
  const order = String(((index * 2) % 998) + sex).padStart(3, '0');
  const body = `${region}${birthday.replaceAll('-', '')}${order}`;
  const sum = weights.reduce((total, weight, at) => total + weight * Number(body[at]), 0);
  return body + '10X98765432'[sum % 11];
}

const digits = (value: number, length: number) => String(value).padStart(length, '0');

/** An adult who could exist: the same one for the same number, another one for every other. */
export function citizen(index: number) {
  const [surname, surnameEn] = halves(surnames[index % surnames.length]!);
  const [given, givenEn] = halves(givenNames[index % givenNames.length]!);
  const sex = 1 - (index % 2);
  const birthday = [1966 + ((index * 7) % 36), 1 + ((index * 5) % 12), 1 + ((index * 11) % 28)]
    .map((part) => digits(part, 2))
    .join('-');
  return {
    name: surname + given,
    surnameEn,
    givenEn,
    /** 0 female, 1 male. */
    sex,
    birthday,
    phone: `1380013${digits(index, 4)}`,
    email: `${givenEn}.${surnameEn}@example.com`.toLowerCase(),
    idNumber: idNumber(birthday, sex, index),
    passport: `E${digits(10000019 + index * 7919, 8)}`,
  };
}
