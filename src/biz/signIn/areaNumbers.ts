/**
 * Turns one text table of countries and calling codes into an array of rows, a single time, when
 * the module is loaded. A comma or a line break ends a row and one space parts its three fields,
 * so neither kind of mark may occur inside a name. The array keeps the order of the text, so
 * moving an entry moves it in areaRows too.
 */
interface AreaRow {
  /** Two letters for a country; Hong Kong, Macao and Taiwan have longer ones. */
  Code: string;
  Name: string;
  /** The calling code without a plus sign. */
  AreaCode: string;
}

/**
 * A calling code does not identify a row: RU and KZ both have 7. The codes stay text, which keeps
 * leading zeros as in 001.
 */
const table = `CN 中国 86,CNHKG 香港 852,CNMFM 澳门 853,CNTW 台湾 886,US 美国 001,SG 新加坡 65,TH 泰国 66
MY 马来西亚 60,JP 日本 81,FR 法国 33,DE 德国 49,MK 马其顿 389,PY 巴拉圭 595,HN 洪都拉斯 504
IS 冰岛 354,SZ 斯威士兰 268,IN 印度 91,SC 塞舌尔 248,NO 挪威 47,BO 玻利维亚 591,UA 乌克兰 380
SD 苏丹 249,DO 多米尼加共和国 1809,SK 斯洛伐克 421,GF 法属圭亚那 594,NE 尼日尔 227,BE 比利时 32
ZW 津巴布韦 263,GE 格鲁吉亚 995,SI 斯洛文尼亚 386,UZ 乌兹别克斯坦 998,GQ 赤道几内亚 240
PG 巴布亚新几内亚 675,CM 喀麦隆 237,KW 科威特 965,KR 韩国 82,MC 摩纳哥 377,ST 圣多美和普林西比 239
MD 摩尔多瓦 373,BT 不丹 975,VE 委内瑞拉 58,MM 缅甸 95,MW 马拉维 265,CA 加拿大 1,CV 佛得角 238
DK 丹麦 45,SA 沙特阿拉伯 966,CL 智利 56,MA 摩洛哥 212,MG 马达加斯加 261,GT 危地马拉 502
VU 瓦努阿图 678,CI 科特迪瓦 225,IL 以色列 972,IQ 伊拉克 964,HU 匈牙利 36,BH 巴林 973,LS 莱索托 266
EG 埃及 20,SE 瑞典 46,BF 布基纳法索 226,ET 埃塞俄比亚 251,ES 西班牙 34,DJ 吉布提 253
BA 波斯尼亚和黑塞哥维那 387,PT 葡萄牙 351,ID 印尼 62,ER 厄立特里亚 291,AZ 阿塞拜疆 994
AE 阿联酋 971,FI 芬兰 358,KP 朝鲜 850,CF 中非 236,CG 刚果 242,SO 索马里 252,TV 图瓦卢 688
TM 土库曼斯坦 993,KI 基里巴斯 686,NR 瑙鲁 674,GW 几内亚比绍 245,MH 马绍尔群岛 692
FK 福克兰群岛 500,PA 巴拿马 507,KM 科摩罗 269,BJ 贝宁 229,GB 英国 44,PH 菲律宾 63,GY 圭亚那 592
ZA 南非 27,TN 突尼斯 216,TZ 坦桑尼亚 255,CU 古巴 53,QA 卡塔尔 974,PE 秘鲁 51,GM 冈比亚 220
BG 保加利亚 359,NP 尼泊尔 977,TO 汤加 676,LT 立陶宛 370,AL 阿尔巴尼亚 355,BW 博茨瓦纳 267
IT 意大利 39,JO 约旦 962,UG 乌干达 256,PK 巴基斯坦 92,NZ 新西兰 64,AG 安提瓜和巴布达 1268
MT 马耳他 356,AR 阿根廷 54,SM 圣马力诺 378,VN 越南 84,KZ 哈萨克斯坦 7,KE 肯尼亚 254,BI 布隆迪 257
CR 哥斯达黎加 506,TR 土耳其 90,RU 俄罗斯 7,GA 加蓬 241,ZM 赞比亚 260,MU 毛里求斯 230
SN 塞内加尔 221,TG 多哥 228,CY 塞浦路斯 357,GD 格林纳达 1473,OM 阿曼 968,BY 白俄罗斯 375
CO 哥伦比亚 57,IE 爱尔兰 353,BR 巴西 55,LV 拉脱维亚 371,SY 叙利亚 963,FJ 斐济 679,LB 黎巴嫩 961
AM 亚美尼亚 374,KG 吉尔吉斯斯坦 996,LC 圣卢西亚 1758,BD 孟加拉国 880,GN 几内亚 224
MR 毛里塔尼亚 222,AF 阿富汗 93,EC 厄瓜多尔 593,MZ 莫桑比克 258,MX 墨西哥 52,EE 爱沙尼亚 372
NL 荷兰 31,UY 乌拉圭 598,JM 牙买加 1876,MN 蒙古 976,SV 萨尔瓦多 503,AU 澳大利亚 61,GR 希腊 30
MV 马尔代夫 960,YE 也门 967,SR 苏里南 597,DZ 阿尔及利亚 213,NI 尼加拉瓜 505,AO 安哥拉 244
NG 尼日利亚 234,AT 奥地利 43,GH 加纳 233,LR 利比里亚 231,TD 乍得 235,CH 瑞士 41,LK 斯里兰卡 94
ML 马里 223,RW 卢旺达 250,HT 海地 509,NA 纳米比亚 264,RO 罗马尼亚 40,LY 利比亚 218
TJ 塔吉克斯坦 992,BZ 伯利兹 501,PL 波兰 48`;

/** Where telephones can be registered; those that people look for most come first. */
export const areaRows = table.split(/[,\n]/).map((row): AreaRow => {
  // "SG 新加坡 65" gives SG, 新加坡 and 65. A missing part becomes an empty string, so a comma left at
  // the end of a line would add a row of three empty strings.
  const [Code = '', Name = '', AreaCode = ''] = row.split(' ');
  return { Code, Name, AreaCode };
});
