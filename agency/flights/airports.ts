/*
 * Lists the airports of the known cities with their names, and finds a name or a terminal by
 * airport code. The text table is read into a map once, when the module loads; the list takes its
 * names from there and falls back on the name of the city. Lookups by code go to a second map,
 * made from the finished list, so a name in the table counts only if one of the cities has that
 * airport. Terminals stand apart, in a record of their own.
 */
import { airportsOfCity, cities } from '../data/cities';

/** Airports that have a name of their own; all others are called after their city. */
const table = `
PEK 北京首都国际机场
PKX 北京大兴国际机场
SHA 上海虹桥国际机场
PVG 上海浦东国际机场
CAN 广州白云国际机场
SZX 深圳宝安国际机场
CTU 成都双流国际机场
TFU 成都天府国际机场
CKG 重庆江北国际机场
HGH 杭州萧山国际机场
XIY 西安咸阳国际机场
KMG 昆明长水国际机场
NKG 南京禄口国际机场
WUH 武汉天河国际机场
CSX 长沙黄花国际机场
CGO 郑州新郑国际机场
XMN 厦门高崎国际机场
TAO 青岛胶东国际机场
HAK 海口美兰国际机场
SYX 三亚凤凰国际机场
TSN 天津滨海国际机场
DLC 大连周水子国际机场
SHE 沈阳桃仙国际机场
HRB 哈尔滨太平国际机场
CGQ 长春龙嘉国际机场
TNA 济南遥墙国际机场
FOC 福州长乐国际机场
KWE 贵阳龙洞堡国际机场
NNG 南宁吴圩国际机场
KWL 桂林两江国际机场
LHW 兰州中川国际机场
URC 乌鲁木齐地窝堡国际机场
INC 银川河东国际机场
XNN 西宁曹家堡国际机场
HET 呼和浩特白塔国际机场
LXA 拉萨贡嘎国际机场
KHN 南昌昌北国际机场
HFE 合肥新桥国际机场
TYN 太原武宿国际机场
SJW 石家庄正定国际机场
NGB 宁波栎社国际机场
WNZ 温州龙湾国际机场
ZUH 珠海金湾机场
SWA 揭阳潮汕国际机场
LJG 丽江三义国际机场
HKG 香港国际机场
MFM 澳门国际机场
TPE 台北桃园国际机场
NRT 东京成田国际机场
HND 东京羽田国际机场
KIX 大阪关西国际机场
ICN 首尔仁川国际机场
SIN 新加坡樟宜机场
BKK 曼谷素万那普国际机场
HKT 普吉国际机场
KUL 吉隆坡国际机场
DPS 巴厘岛伍拉·赖国际机场
MNL 马尼拉尼诺·阿基诺国际机场
SGN 胡志明市新山一国际机场
HAN 河内内排国际机场
MLE 马累维拉纳国际机场
DXB 迪拜国际机场
DOH 多哈哈马德国际机场
IST 伊斯坦布尔机场
LHR 伦敦希思罗机场
CDG 巴黎夏尔·戴高乐机场
FRA 法兰克福机场
AMS 阿姆斯特丹史基浦机场
FCO 罗马菲乌米奇诺机场
ZRH 苏黎世机场
SVO 莫斯科谢列梅捷沃国际机场
JFK 纽约约翰·肯尼迪国际机场
LAX 洛杉矶国际机场
SFO 旧金山国际机场
YVR 温哥华国际机场
YYZ 多伦多皮尔逊国际机场
SYD 悉尼金斯福德·史密斯机场
MEL 墨尔本机场
AKL 奥克兰机场
ZYI 遵义新舟机场
WMT 遵义茅台机场
TSA 台北松山机场
DMK 曼谷廊曼国际机场
XSP 新加坡实里达机场
SZB 吉隆坡梳邦机场
CGK 雅加达苏加诺-哈达国际机场
HLP 雅加达哈利姆机场
JOG 日惹阿迪苏西普托机场
YIA 日惹国际机场
SAI 暹粒吴哥国际机场
REP 暹粒国际机场
GMP 首尔金浦国际机场
ITM 大阪伊丹机场
CTS 札幌新千岁机场
OKD 札幌丘珠机场
NGO 名古屋中部国际机场
NKM 名古屋小牧机场
GOI 果阿达博利姆机场
GOX 果阿莫帕机场
IKA 德黑兰伊玛目霍梅尼国际机场
THR 德黑兰梅赫拉巴德机场
DWC 迪拜阿勒马克图姆国际机场
AMM 安曼阿勒娅王后国际机场
ADJ 安曼马尔卡机场
SAW 伊斯坦布尔萨比哈·格克琴机场
COV 阿达纳楚库罗瓦国际机场
ADA 阿达纳萨基尔帕萨机场
LGW 伦敦盖特威克机场
STN 伦敦斯坦斯特德机场
LTN 伦敦卢顿机场
LCY 伦敦城市机场
SEN 伦敦绍森德机场
GLA 格拉斯哥国际机场
PIK 格拉斯哥普雷斯特威克机场
BFS 贝尔法斯特国际机场
BHD 贝尔法斯特城市机场
ORY 巴黎奥利机场
BVA 巴黎博韦机场
CIA 罗马钱皮诺机场
MXP 米兰马尔彭萨机场
LIN 米兰利纳特机场
BGY 米兰贝加莫机场
VCE 威尼斯马可·波罗机场
TSF 威尼斯特雷维索机场
ARN 斯德哥尔摩阿兰达机场
BMA 斯德哥尔摩布鲁玛机场
NYO 斯德哥尔摩斯卡夫斯塔机场
VST 斯德哥尔摩韦斯特罗斯机场
KEF 雷克雅未克凯夫拉维克国际机场
RKV 雷克雅未克国内机场
TFS 特内里费南机场
TFN 特内里费北机场
WAW 华沙肖邦机场
WMI 华沙莫德林机场
OTP 布加勒斯特奥托佩尼国际机场
BBU 布加勒斯特伯尼亚萨机场
KBP 基辅鲍里斯波尔国际机场
IEV 基辅茹良尼国际机场
DME 莫斯科多莫杰多沃国际机场
VKO 莫斯科伏努科沃国际机场
ZIA 莫斯科茹科夫斯基国际机场
ULV 乌里扬诺夫斯克巴拉塔耶夫卡机场
ULY 乌里扬诺夫斯克东方机场
CAI 开罗国际机场
SPX 开罗狮身人面像国际机场
HBE 亚历山大博尔格阿拉伯机场
ALY 亚历山大努扎机场
NBO 内罗毕乔莫·肯雅塔国际机场
WIL 内罗毕威尔逊机场
JNB 约翰内斯堡奥利弗·坦博国际机场
HLA 约翰内斯堡兰塞里亚机场
WDH 温得和克霍齐亚·库塔科国际机场
ERS 温得和克埃罗斯机场
EWR 纽约纽瓦克机场
LGA 纽约拉瓜迪亚机场
ORD 芝加哥奥黑尔国际机场
MDW 芝加哥中途国际机场
IAD 华盛顿杜勒斯国际机场
DCA 华盛顿里根国家机场
IAH 休斯敦乔治·布什洲际机场
HOU 休斯敦霍比机场
DFW 达拉斯-沃斯堡国际机场
DAL 达拉斯爱田机场
PHX 凤凰城天港国际机场
AZA 凤凰城梅萨机场
MCO 奥兰多国际机场
SFB 奥兰多桑福德国际机场
YTZ 多伦多比利·毕晓普机场
YUL 蒙特利尔特鲁多国际机场
YHU 蒙特利尔圣于贝尔机场
MEX 墨西哥城国际机场
NLU 墨西哥城费利佩·安赫莱斯国际机场
PTY 巴拿马城托库门国际机场
PAC 巴拿马城阿尔布鲁克机场
BLB 巴拿马城太平洋机场
GRU 圣保罗瓜鲁柳斯国际机场
CGH 圣保罗孔戈尼亚斯机场
VCP 圣保罗坎皮纳斯机场
GIG 里约热内卢加利昂国际机场
SDU 里约热内卢桑托斯·杜蒙特机场
EZE 布宜诺斯艾利斯埃塞萨国际机场
AEP 布宜诺斯艾利斯纽贝里机场
MDE 麦德林何塞·玛丽亚·科尔多瓦国际机场
EOH 麦德林奥拉亚·埃雷拉机场
VVI 圣克鲁斯维鲁维鲁国际机场
SRZ 圣克鲁斯特龙皮略机场
GEO 乔治敦切迪·贾根国际机场
OGL 乔治敦奥格尔机场
PBM 帕拉马里博赞德雷国际机场
ORG 帕拉马里博佐尔格恩胡普机场
BZE 伯利兹城国际机场
TZA 伯利兹城市立机场
UVF 圣卢西亚赫瓦诺拉国际机场
SLU 圣卢西亚乔治·查尔斯机场
AVV 墨尔本阿瓦隆机场
NOU 努美阿通图塔国际机场
GEA 努美阿马真塔机场`;

/**
 * Cut by position: three letters of code, one space, and the rest is the name, which may itself
 * contain spaces. If a code stood here twice, the later line would win.
 */
const names = new Map(
  table
    .trim()
    .split('\n')
    .map((line) => [line.slice(0, 3), line.slice(4)]),
);

/**
 * The cities decide what is listed and in which order; the table only supplies names. An airport
 * without a line there, in a city whose Name is 三明, is called 三明机场.
 */
export const airports = cities.flatMap((city) =>
  airportsOfCity(city).map(({ code }) => ({
    AirportCode: code,
    AirportName: names.get(code) ?? `${city.Name}机场`,
  })),
);

/**
 * Made from the list above instead of the table, so that it also has the names that are derived
 * from cities.
 */
const byCode = new Map(airports.map((one) => [one.AirportCode, one.AirportName]));
/**
 * An unknown code gives an empty text, not the code itself as airlineName does.
 */
export const airportName = (code: string) => byCode.get(code) ?? '';

/** Of airports that have several, the one that our flights use. */
const terminals: Record<string, string> = {
  CAN: 'T2',
  PEK: 'T3',
  SHA: 'T2',
  PVG: 'T1',
  CTU: 'T2',
  TFU: 'T2',
  HGH: 'T3',
  CKG: 'T3',
  XIY: 'T3',
  NKG: 'T2',
  WUH: 'T3',
  HND: 'T3',
  NRT: 'T1',
  ICN: 'T1',
  SIN: 'T3',
  LHR: 'T3',
  JFK: 'T4',
};

/**
 * Undefined for an airport without an entry, such as MFM; bookedFlight passes that on as the
 * terminal.
 */
export const terminalAt = (airport: string) => terminals[airport];
