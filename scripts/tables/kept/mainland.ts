/** The places of the mainland that have an airport, by their IATA codes. */
export const mainlandNames = `
BJS 北京; SHA 上海; CAN 广州; SZX 深圳; CTU 成都; CKG 重庆; HGH 杭州; SIA 西安; KMG 昆明; NKG 南京; WUH 武汉; CSX 长沙
CGO 郑州; XMN 厦门; TAO 青岛; HAK 海口; SYX 三亚; TSN 天津; DLC 大连; SHE 沈阳; HRB 哈尔滨; CGQ 长春; TNA 济南; FOC 福州
KWE 贵阳; NNG 南宁; KWL 桂林; LHW 兰州; URC 乌鲁木齐; INC 银川; XNN 西宁; HET 呼和浩特; LXA 拉萨; KHN 南昌; HFE 合肥
TYN 太原; SJW 石家庄; NGB 宁波; WNZ 温州; ZUH 珠海; SWA 揭阳; LJG 丽江; WUX 无锡; YNT 烟台; JJN 泉州; JHG 西双版纳
AAT 阿勒泰; ACF 阿拉尔; ACX 兴义; AEB 百色; AHJ 红原; AKA 安康; AKU 阿克苏; AOG 鞍山; AQG 安庆; AVA 安顺; AXF 阿拉善左旗
BAR 琼海; BAV 包头; BFJ 毕节; BFU 蚌埠; BHY 北海; BPE 秦皇岛; BPL 博乐; BPX 昌都; BSD 保山; BZX 巴中
CDE 承德; CGD 常德; CHG 朝阳; CIF 赤峰; CIH 长治; CNI 长海; CQW 武隆; CWJ 沧源; CZX 常州; DAT 大同; DAX 达州; DBC 白城
DCY 稻城; DDG 丹东; DDR 定日; DIG 香格里拉; DLU 大理; DNH 敦煌; DOY 东营; DQA 大庆; DSN 鄂尔多斯; DTU 五大连池
DWS 莫力达瓦; DXJ 湘西; DYG 张家界; EHU 鄂州; EJN 额济纳旗; ENH 恩施; ENY 延安; ERL 二连浩特; FUG 阜阳; FUO 佛山
FYJ 抚远; FYN 富蕴; GMQ 果洛; GOQ 格尔木; GXH 夏河; GYS 广元; GYU 固原; GZG 甘孜; HBQ 祁连; HCJ 河池; HCZ 郴州
HDG 邯郸; HEK 黑河; HIA 淮安; HJB 巴音布鲁克; HJJ 怀化; HLD 呼伦贝尔; HLH 乌兰浩特; HMI 哈密; HNY 衡阳; HPG 神农架
HQL 塔什库尔干; HQQ 安阳; HSC 韶关; HSN 舟山; HTN 和田; HTT 花土沟; HUO 霍林郭勒; HUZ 惠州; HXD 德令哈; HYN 台州
HZA 菏泽; HZG 汉中; HZH 黎平; IQM 且末; IQN 庆阳; JBK 奇台; JDE 建德; JDZ 景德镇; JGD 加格达奇; JGN 嘉峪关; JGS 吉安
JIC 金昌; JIQ 黔江; JIU 九江; JMJ 澜沧; JMU 佳木斯; JNG 济宁; JNZ 锦州; JSJ 建三江; JUH 池州; JUZ 衢州; JXA 鸡西
JZH 九寨沟; KCA 库车; KGT 康定; KHG 喀什; KJH 凯里; KJI 喀纳斯; KOW 赣州; KRL 库尔勒; KRY 克拉玛依; LCX 龙岩; LDS 伊春
LFQ 临汾; LGZ 山南; LLB 荔波; LLF 永州; LLV 吕梁; LNJ 临沧; LNL 陇南; LPF 六盘水; LUM 芒市; LYA 洛阳
LYG 连云港; LYI 临沂; LZG 阆中; LZH 柳州; LZO 泸州; LZY 林芝; MDG 牡丹江; MIG 绵阳; MXZ 梅州; NAO 南充; NBS 长白山
NDG 齐齐哈尔; NGQ 阿里; NLH 宁蒗; NLT 那拉提; NNY 南阳; NTG 南通; NZH 满洲里; NZL 扎兰屯; OHE 漠河; OTO 鄂托克旗
OTQ 鄂托克前旗; PZI 攀枝花; QSZ 莎车; RHT 阿拉善右旗; RIZ 日照; RKZ 日喀则; RLK 巴彦淖尔; RQA 若羌; SHF 石河子
SHS 荆州; SQD 上饶; SQJ 三明; SYM 普洱; TCG 塔城; TCZ 腾冲; TEN 铜仁; TGO 通辽; THQ 天水; TLQ 吐鲁番; TNH 通化
TVS 唐山; TXN 黄山; UCB 乌兰察布; UYN 榆林; WDS 十堰; WEF 潍坊; WEH 威海; WGN 邵阳; WHA 芜湖; WNH 文山; WRH 乌尔禾
WSK 巫山; WSQ 乌审旗; WUA 乌海; WUS 武夷山; WUT 忻州; WUZ 梧州; WXN 万州; XAI 信阳; XFN 襄阳; XIC 西昌; XIL 锡林浩特
XUZ 徐州; YBP 宜宾; YCU 运城; YIC 宜春; YIE 阿尔山; YIH 宜昌; YIN 伊宁; YIW 义乌; YKH 营口; YLX 玉林; YNJ 延吉
YNZ 盐城; YSQ 松原; YTW 于田; YTY 扬州; YUS 玉树; YYA 岳阳; YZY 张掖; ZAT 昭通; ZFL 昭苏; ZHA 湛江; ZHY 中卫
ZKL 自贡; ZQZ 张家口; ZYI 遵义; TWC 图木舒克; XNT 邢台; SZH 朔州; XRQ 新巴尔虎右旗; WZQ 乌拉特中旗; HSF 绥芬河
APJ 普兰`;

/** Names that the dictionary of the Pinyin package reads otherwise than their people. */
export const spokenPinyin = { 喀什: 'ka shi', 昌都: 'chang du', 塔什: 'ta shi' };

/** The mainland places with another code within the country than their airport's. */
export const localCodes = 'SWA:JYN TVS:TSMT LON:LOND';

/** Hong Kong, Macau and Taiwan: 日月潭 has no airport any more, and its code is ours. */
export const nearbyPlaces = `
HKG 香港 22.319 114.169 HONGKONG
MFM 澳门 22.199 113.544 Macau
TPE 台北 25.033 121.565 Taipei
KHH 高雄 22.627 120.301 Kaohsiung
RMQ 台中 24.148 120.674 Taichung
TNN 台南 22.999 120.227 Tainan
KNH 金门 24.432 118.317 Kinmen
HUN 花莲 23.977 121.604 Hualien
TTT 台东 22.758 121.144 Taitung
RYT 日月潭 23.857 120.916 Sun Moon Lake
CYI 嘉义 23.480 120.449 Chiayi`;

/** Small towns of the mainland that many travellers sleep in, and where they lie. */
export const countyTowns = `
昆山 31.378 120.954; 常熟 31.654 120.752; 张家港 31.865 120.539; 江阴 31.911 120.263; 宜兴 31.361 119.820
太仓 31.448 121.094; 慈溪 30.176 121.246; 余姚 30.050 121.149; 诸暨 29.719 120.242; 桐乡 30.633 120.561
安吉 30.638 119.680; 德清 30.545 119.960; 淳安 29.609 119.042; 晋江 24.820 118.574; 石狮 24.742 118.636
霞浦 26.882 120.000; 平潭 25.499 119.790; 阳朔 24.781 110.490; 凤凰 27.936 109.600; 婺源 29.248 117.861
井冈山 26.748 114.289; 都江堰 30.988 103.647; 峨眉山 29.601 103.485; 平遥 37.203 112.178; 华阴 34.565 110.092
曲阜 35.597 116.991; 建水 23.635 102.827; 瑞丽 24.013 97.855`;
