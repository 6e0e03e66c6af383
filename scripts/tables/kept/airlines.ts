/**
 * By country: the code, the name, the short name where people use one, and the name in Latin letters
 * where the packages have an older one.
 */
export const airlineNames: Record<string, string> = {
  中国: `
CA 中国国际航空 国航 AIR CHINA; MU 中国东方航空 东航 CHINA EASTERN; CZ 中国南方航空 南航 CHINA SOUTHERN; HU 海南航空 海航; MF 厦门航空 厦航
ZH 深圳航空 深航; SC 山东航空 山航; 3U 四川航空 川航 SICHUAN AIRLINE; FM 上海航空 上航; 9C 春秋航空 春秋 SPRING AIRLINES; HO 吉祥航空 吉祥
KN 中国联合航空 联航; JD 首都航空 首航; GS 天津航空 天航; 8L 祥鹏航空 祥鹏 LUCKY AIR; PN 西部航空 西部航; TV 西藏航空 藏航; KY 昆明航空 昆航
EU 成都航空 成都航; G5 华夏航空 华夏; QW 青岛航空 青岛航; DZ 东海航空 东海航; DR 瑞丽航空 瑞丽航; FU 福州航空 福州航; UQ 乌鲁木齐航空 乌航
GJ 长龙航空 长龙; AQ 九元航空 九元; GT 桂林航空 桂林航; GY 多彩贵州航空 多彩贵州; RY 江西航空 江西航; JR 幸福航空 幸福航; LT 龙江航空 龙江航
9H 长安航空 长安航; A6 湖南航空 湖南航 AIR TRAVEL; OQ 重庆航空 重庆航; CN 大新华航空 大新华; 9D 天骄航空 天骄; BK 奥凯航空 奥凯 OKAY AIRWAYS
CF 中国邮政航空 邮航; CK 中国货运航空 中货航; O3 顺丰航空 顺丰 SF AIRLINES; YG 圆通航空 圆通; GI 中原龙浩航空 龙浩`,
  中国香港: `
CX 国泰航空 国泰 CATHAY PACIFIC; HX 香港航空 港航; UO 香港快运航空 香港快运; HB 大湾区航空 大湾区; RH 香港货运航空; LD 华民航空`,
  中国澳门: 'NX 澳门航空',
  中国台湾: `
CI 中华航空 华航; BR 长荣航空 长荣; AE 华信航空 华信; B7 立荣航空 立荣; JX 星宇航空 星宇 STARLUX AIRLINES; IT 台湾虎航 虎航`,
  日本: `
JL 日本航空 日航; NH 全日空; BC 天马航空; MM 乐桃航空 乐桃; GK 日本捷星航空; IJ 春秋航空日本; HD 北海道航空; 6J 索拉西德航空; 7G 星悦航空
NU 日本越洋航空; FW 伊别克斯航空; JH 富士梦幻航空; KZ 日本货物航空; EH 全日空之翼航空`,
  韩国: `
KE 大韩航空 大韩; OZ 韩亚航空 韩亚; 7C 济州航空; LJ 真航空; TW 德威航空; BX 釜山航空; ZE 易斯达航空; RS 首尔航空; YP 普瑞米亚航空; KJ 仁川航空`,
  朝鲜: 'JS 高丽航空',
  新加坡: 'SQ 新加坡航空 新航; TR 酷航; 3K 捷星亚洲航空',
  马来西亚:
    'MH 马来西亚航空 马航; AK 亚洲航空 亚航; D7 亚洲航空长途; OD 马来西亚巴迪航空; FY 飞萤航空; MY 马来之翼航空',
  泰国: `
TG 泰国国际航空 泰航; FD 泰国亚洲航空; PG 曼谷航空; SL 泰国狮子航空; VZ 泰国越捷航空; DD 皇雀航空; WE 泰国微笑航空; XJ 泰国亚洲航空长途`,
  印度尼西亚: `
GA 印度尼西亚鹰航空 印尼鹰航; JT 印尼狮子航空 狮航 LION AIR; ID 印尼巴迪航空 巴迪航空; QZ 印尼亚洲航空; QG 连城航空; SJ 三佛齐航空; 8B 翎亚航空`,
  菲律宾: 'PR 菲律宾航空 菲航; 5J 宿务太平洋航空 宿务太平洋; Z2 菲律宾亚洲航空; 2P 菲律宾航空快运',
  越南: 'VN 越南航空 越航; VJ 越捷航空 越捷; QH 越竹航空 越竹; BL 太平洋航空; VU 越旅航空',
  柬埔寨: 'K6 柬埔寨吴哥航空 吴哥航空; KR 柬埔寨航空; LQ 澜湄航空 澜湄; ZA 天空吴哥航空',
  老挝: 'QV 老挝航空; LK 老挝天空之路航空',
  缅甸: '8M 缅甸国际航空; UB 缅甸国家航空 缅甸国家航空 MYANMAR NATIONAL AIRLINES',
  文莱: 'BI 文莱皇家航空',
  蒙古: 'OM 蒙古航空 蒙古航空 MIAT MONGOLIAN AIRLINES; MR 匈奴航空',
  印度: 'AI 印度航空; 6E 靛蓝航空; UK 维斯塔拉航空; SG 香料航空; IX 印度快运航空; QP 阿卡萨航空',
  斯里兰卡: 'UL 斯里兰卡航空',
  尼泊尔: 'RA 尼泊尔航空; H9 喜马拉雅航空; U4 佛陀航空; YT 雪人航空',
  孟加拉国: 'BG 孟加拉航空; BS 优速孟加拉航空 优速孟加拉航空 US-BANGLA AIRLINES',
  巴基斯坦: 'PK 巴基斯坦国际航空; PA 蓝色航空',
  不丹: 'KB 不丹皇家航空; B3 不丹航空',
  马尔代夫: 'Q2 马尔代夫航空 马尔代夫航空 MALDIVIAN',
  阿富汗: 'FG 阿丽亚娜阿富汗航空; RQ 卡姆航空',
  哈萨克斯坦: 'KC 阿斯塔纳航空; DV 斯卡特航空',
  乌兹别克斯坦: 'HY 乌兹别克斯坦航空',
  塔吉克斯坦: 'SZ 索蒙航空',
  土库曼斯坦: 'T5 土库曼斯坦航空',
  阿塞拜疆: 'J2 阿塞拜疆航空',
  格鲁吉亚: 'A9 格鲁吉亚航空',
  阿联酋:
    'EK 阿联酋航空; EY 阿提哈德航空 阿提哈德; FZ 迪拜航空 迪拜航空 FLYDUBAI; G9 阿拉伯航空; 3L 阿拉伯航空阿布扎比',
  卡塔尔: 'QR 卡塔尔航空 卡塔尔航空 QATAR AIRWAYS',
  沙特阿拉伯: 'SV 沙特阿拉伯航空 沙特航空; XY 纳斯航空; F3 阿迪尔航空',
  阿曼: 'WY 阿曼航空; OV 萨拉姆航空',
  巴林: 'GF 海湾航空',
  科威特: 'KU 科威特航空; J9 半岛航空',
  约旦: 'RJ 约旦皇家航空 约旦皇家航空 ROYAL JORDANIAN',
  黎巴嫩: 'ME 中东航空',
  以色列: 'LY 以色列航空; 6H 以斯拉航空; IZ 阿基亚航空',
  伊朗: 'IR 伊朗航空; W5 马汉航空',
  伊拉克: 'IA 伊拉克航空',
  叙利亚: 'RB 叙利亚航空',
  也门: 'IY 也门航空',
  土耳其: 'TK 土耳其航空 土航; PC 飞马航空; XQ 阳光快运航空',
  俄罗斯: `
SU 俄罗斯航空 俄航 AEROFLOT; S7 西伯利亚航空; FV 俄罗斯国家航空; U6 乌拉尔航空; UT 优梯航空; HZ 极光航空; R3 雅库特航空; DP 胜利航空
N4 北风航空; Y7 北欧之星航空 北欧之星航空 NORDSTAR; ZF 蔚蓝航空; RU 空桥货运航空`,
  乌克兰: 'PS 乌克兰国际航空 乌克兰国际航空 UKRAINE INTERNATIONAL AIRLINES',
  白俄罗斯: 'B2 白俄罗斯航空',
  德国: 'LH 汉莎航空 汉莎 Lufthansa; EW 欧洲之翼航空; DE 神鹰航空; X3 途易飞航空; CL 汉莎城际航空',
  英国: `
BA 英国航空 英航; VS 维珍大西洋航空 维珍航空; U2 易捷航空; LS 捷特二航空; BY 途易航空; LM 洛根航空`,
  法国: `
AF 法国航空 法航; TO 法国泛航航空; SS 科西嘉国际航空; BF 法国蜜蜂航空; XK 科西嘉航空; TX 加勒比海航空; UU 留尼汪南方航空`,
  法属波利尼西亚: 'TN 大溪地航空; VT 塔希提航空',
  新喀里多尼亚: 'SB 喀里多尼亚国际航空',
  荷兰: 'KL 荷兰皇家航空 荷航 KLM ROYAL DUTCH AIRLINES; HV 泛航航空; MP 马丁航空',
  比利时: 'SN 布鲁塞尔航空',
  卢森堡: 'LG 卢森堡航空; CV 卢森堡货运航空 卢货航',
  瑞士: 'LX 瑞士国际航空 瑞航; WK 雪绒花航空; 2L 赫尔维蒂航空',
  奥地利: 'OS 奥地利航空 奥航 AUSTRIAN',
  意大利: 'AZ 意大利航空 意航 ITA AIRWAYS; NO 尼奥斯航空; EN 多洛米蒂航空',
  西班牙: 'IB 伊比利亚航空 西班牙航空; VY 伏林航空; UX 欧洲航空',
  葡萄牙: 'TP 葡萄牙航空 葡航; S4 亚速尔航空',
  瑞典: 'SK 北欧航空 北欧',
  挪威: 'DY 挪威航空; WF 维德勒航空',
  芬兰: 'AY 芬兰航空 芬航 FINNAIR',
  冰岛: 'FI 冰岛航空',
  爱尔兰: 'EI 爱尔兰航空; FR 瑞安航空',
  波兰: 'LO 波兰航空 波兰航空 LOT POLISH AIRLINES',
  捷克: 'OK 捷克航空 捷克航空 CZECH AIRLINES; QS 智翼航空',
  匈牙利: 'W6 威兹航空',
  罗马尼亚: 'RO 罗马尼亚航空 罗马尼亚航空 TAROM',
  保加利亚: 'FB 保加利亚航空',
  塞尔维亚: 'JU 塞尔维亚航空 塞尔维亚航空 AIR SERBIA',
  克罗地亚: 'OU 克罗地亚航空',
  希腊: 'A3 爱琴海航空; OA 奥林匹克航空',
  塞浦路斯: 'CY 塞浦路斯航空',
  马耳他: 'KM 马耳他航空',
  拉脱维亚: 'BT 波罗的海航空 波罗的海航空 AIR BALTIC',
  美国: `
AA 美国航空 美航; DL 达美航空 达美; UA 美国联合航空 美联航; WN 美国西南航空; B6 捷蓝航空 捷蓝; AS 阿拉斯加航空; HA 夏威夷航空; NK 精神航空
F9 边疆航空; G4 忠实航空; SY 阳光乡村航空; MX 微风航空; XP 阿维洛航空; OO 天西航空; FX 联邦快递 联邦快递 FEDEX; 5X 联合包裹航空 联合包裹 UPS
5Y 阿特拉斯航空; K4 卡利塔航空; PO 极地货运航空`,
  加拿大:
    'AC 加拿大航空 加航; WS 西捷航空; TS 越洋航空; PD 波特航空; RV 加航胭脂航空; F8 弗莱尔航空',
  墨西哥: 'AM 墨西哥航空 墨西哥航空 AEROMEXICO; Y4 沃拉里斯航空; VB 万岁航空',
  古巴: 'CU 古巴航空',
  巴拿马: 'CM 巴拿马航空',
  哥伦比亚: 'AV 哥伦比亚航空',
  智利: 'LA 南美航空; H2 天空航空',
  秘鲁: 'LP 秘鲁南美航空',
  阿根廷: 'AR 阿根廷航空',
  巴西: 'G3 戈尔航空; AD 阿苏尔航空; JJ 巴西南美航空',
  玻利维亚: 'OB 玻利维亚航空 玻利维亚航空 BOLIVIANA DE AVIACION',
  特立尼达和多巴哥: 'BW 加勒比航空',
  巴哈马: 'UP 巴哈马航空',
  澳大利亚:
    'QF 澳洲航空 澳航; JQ 捷星航空 捷星; VA 维珍澳洲航空 维珍澳洲; ZL 区域快线航空 区域快线航空 REX',
  新西兰: 'NZ 新西兰航空',
  斐济: 'FJ 斐济航空',
  巴布亚新几内亚: 'PX 新几内亚航空',
  瓦努阿图: 'NF 瓦努阿图航空',
  所罗门群岛: 'IE 所罗门航空',
  瑙鲁: 'ON 瑙鲁航空',
  埃及: 'MS 埃及航空; SM 开罗航空; NP 尼罗河航空',
  埃塞俄比亚: 'ET 埃塞俄比亚航空 埃塞航空',
  肯尼亚: 'KQ 肯尼亚航空',
  南非: 'SA 南非航空 南非航空 SOUTH AFRICAN AIRWAYS; FA 萨法航空; 4Z 南非联航',
  摩洛哥: 'AT 摩洛哥皇家航空',
  阿尔及利亚: 'AH 阿尔及利亚航空',
  突尼斯: 'TU 突尼斯航空',
  利比亚: 'LN 利比亚航空; 8U 泛非航空',
  苏丹: 'SD 苏丹航空',
  卢旺达: 'WB 卢旺达航空',
  坦桑尼亚: 'TC 坦桑尼亚航空; PW 精密航空',
  乌干达: 'UR 乌干达航空',
  毛里求斯: 'MK 毛里求斯航空',
  塞舌尔: 'HM 塞舌尔航空',
  马达加斯加: 'MD 马达加斯加航空',
  津巴布韦: 'UM 津巴布韦航空',
  莫桑比克: 'TM 莫桑比克航空 莫桑比克航空 LAM',
  安哥拉: 'DT 安哥拉航空',
  尼日利亚: 'P4 和平航空; W3 阿里克航空',
  科特迪瓦: 'HF 科特迪瓦航空',
  塞内加尔: 'HC 塞内加尔航空',
  多哥: 'KP 阿斯基航空',
  喀麦隆: 'QC 喀麦隆航空',
  佛得角: 'VR 佛得角航空',
  博茨瓦纳: 'BP 博茨瓦纳航空',
};

/** Rows that orders and cards of former years rely on, with their odd values. */
export const formerRows = `
NS|河北航空|河北航||CN
Y8|扬子江快运航空有限公司|扬子江快运航空有限公|Yangtze River Express|中国
7O||||
0J||||
GX|北部湾航空|北部湾||`;

/** People see the best known ones first. */
export const firstAirlines = `
3U NS KY PN TV AC K6 AE AF AI AK AM AY AZ BA BR CA CI CX CZ DL EK EY FM GA GS HO HU HX JD JL KE KL KN LH LX MF MH MU
NH NX NZ OZ PR QF QR SC SK SQ SU TG TK UA ZH`;
export const lastAirline = 'GX';

/** Booking systems, associations and others that fly nobody. */
export const noAirlines = `
A1 B1 D1 F1 H1 N1 Q1 R1 S1 T1 T4 U1 U9 V1 W1 W2 X1 XA XB XD XS Y1 YF YZ ZJ SW 2A 2V 4R MC NN 8K GM O7 M9 CO HW DB CR KV`;
