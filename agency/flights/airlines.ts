/** Airlines by the country that they fly from, as tickets and as people call them. */
const table = `
CZ 中国南方航空 南航 CN
CA 中国国际航空 国航 CN
MU 中国东方航空 东航 CN
HU 海南航空 海航 CN
ZH 深圳航空 深航 CN
MF 厦门航空 厦航 CN
3U 四川航空 川航 CN
SC 山东航空 山航 CN
CX 国泰航空 国泰 香港
HX 香港航空 港航 香港
NX 澳门航空 澳门航空 澳门
CI 中华航空 华航 台湾
BR 长荣航空 长荣 台湾
NH 全日空 全日空 JP
JL 日本航空 日航 JP
KE 大韩航空 大韩 KR
OZ 韩亚航空 韩亚 KR
SQ 新加坡航空 新航 SG
TG 泰国国际航空 泰航 TH
MH 马来西亚航空 马航 MY
PR 菲律宾航空 菲航 PH
GA 印度尼西亚鹰航空 印尼鹰航 ID
VN 越南航空 越航 VN
AI 印度航空 印度航空 IN
EK 阿联酋航空 阿联酋航空 AE
QR 卡塔尔航空 卡塔尔航空 QA
SV 沙特阿拉伯航空 沙特航空 SA
TK 土耳其航空 土航 TR
BA 英国航空 英航 GB
AF 法国航空 法航 FR
LH 汉莎航空 汉莎 DE
KL 荷兰皇家航空 荷航 NL
AZ 意大利航空 意航 IT
IB 伊比利亚航空 西班牙航空 ES
LX 瑞士国际航空 瑞航 CH
OS 奥地利航空 奥航 AT
SK 北欧航空 北欧 DK
AY 芬兰航空 芬航 FI
SU 俄罗斯航空 俄航 RU
UA 美国联合航空 美联航 US
AA 美国航空 美航 US
DL 达美航空 达美 US
AC 加拿大航空 加航 CA
AM 墨西哥航空 墨西哥航空 MX
CM 巴拿马航空 巴拿马航空 PA
AV 哥伦比亚航空 哥伦比亚航空 CO
JJ 巴西南美航空 巴西南美航空 BR
AR 阿根廷航空 阿根廷航空 AR
LA 南美航空 南美航空 CL
QF 澳洲航空 澳航 AU
NZ 新西兰航空 新西兰航空 NZ
FJ 斐济航空 斐济航空 FJ
TN 大溪地航空 大溪地航空 PF
SA 南非航空 南非航空 ZA
MS 埃及航空 埃及航空 EG
ET 埃塞俄比亚航空 埃塞航空 ET
KQ 肯尼亚航空 肯尼亚航空 KE
AT 摩洛哥皇家航空 摩洛哥皇家航空 MA`;

/**
 * Without trim() the line break after the opening backtick would make a first airline with an
 * empty code.
 */
const airlines = table
  .trim()
  .split('\n')
  .map((line) => {
    // Columns are split at single spaces, so a name with a space in it would push the country out
    // of its place.
    const [code = '', name = '', shortName = '', home = ''] = line.split(' ');
    return { code, name, shortName, home };
  });

const byCode = new Map(airlines.map((one) => [one.code, one]));

/**
 * A code that the table lacks comes back as it is: CZ gives 中国南方航空, XX gives XX.
 */
export const airlineName = (code: string) => byCode.get(code)?.name ?? code;
export const airlineShortName = (code: string) => byCode.get(code)?.shortName ?? code;

/**
 * Compares with the last column as it is written: SG gives SQ, but Hong Kong must be asked for as
 * 香港. An unknown country gives an empty list.
 */
export const airlinesFrom = (home: string) =>
  airlines.filter((one) => one.home === home).map(({ code }) => code);
