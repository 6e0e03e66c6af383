/**
 * By country: names of places as travellers know them, where the packages have none, or the form of
 * another region. What follows in Latin letters goes in place of the packages' name.
 */
export const namesAbroad: Record<string, string> = {
  US: `
NYC 纽约 New York; WAS 华盛顿 Washington; LAX 洛杉矶; SAN 圣迭戈; SJC 圣何塞; AUS 奥斯汀; ABQ 阿尔伯克基; SMF 萨克拉门托
ANC 安克雷奇; ELP 埃尔帕索; OKC 俄克拉何马城; BUF 布法罗; LIT 小石城; SDF 路易斯维尔; LBB 卢伯克; SYR 锡拉丘兹; TLH 塔拉哈西
SAV 萨凡纳; FSD 苏福尔斯; STS 圣罗莎; PVU 普罗沃; HVN 纽黑文; LFT 拉斐特; LEX 列克星敦; BIL 比灵斯; CHS 查尔斯顿 Charleston
GRB 格林贝; PHF 纽波特纽斯; HPN 怀特普莱恩斯; RSW 迈尔斯堡; CHO 夏洛茨维尔; DAB 代托纳比奇; MCE 默塞德; SUX 苏城
SBP 圣路易斯-奥比斯波; OGG 毛伊岛 Maui; LIH 考艾岛 Kauai; KOA 科纳 Kona; ITO 希洛; MKK 莫洛凯岛 Molokai; LNY 拉奈岛 Lanai
BDL 哈特福德 Hartford; BZN 博兹曼; HLN 海伦娜; LEB 莱巴嫩; EAU 欧克莱尔; JAC 杰克逊霍尔 Jackson Hole; GCN 大峡谷
KTN 凯奇坎; HHH 希尔顿黑德岛; MVY 玛莎葡萄园岛 Martha's Vineyard; ACK 楠塔基特岛; ISP 艾斯利普; PIE 圣彼得斯堡 St Petersburg
TRI 布里斯托尔 Bristol; XNA 费耶特维尔 Fayetteville; VLD 瓦尔多斯塔; JLN 乔普林; STC 圣克劳德; SGU 圣乔治; UIN 昆西; MBS 萨吉诺
SCE 斯泰特科利奇; GTR 哥伦布 Columbus; EGE 韦尔 Vail; SUN 太阳谷 Sun Valley; MMH 猛犸湖; AKN 金萨蒙; DUT 荷兰港
SCC 普拉德霍湾; DBQ 迪比克; PGV 格林维尔; EWN 新伯尔尼; OAJ 杰克逊维尔; SLN 萨莱纳; RDM 雷德蒙德; IAG 尼亚加拉瀑布城
FCA 卡利斯佩尔; YKM 亚基马; DRO 杜兰戈; PWM 波特兰; SWF 纽堡 Newburgh; MYR 默特尔比奇; EYW 基韦斯特; FLL 劳德代尔堡
BLV 贝尔维尔; HVR 哈弗; LWB 刘易斯堡; GRK 基林 Killeen; PIB 哈蒂斯堡 Hattiesburg; MEI 默里迪恩; HYA 海恩尼斯; BHB 巴港
CLL 大学站; MOB 莫比尔; CMX 汉考克; HOB 霍布斯; ATW 阿普尔顿; ALO 滑铁卢; TKF 特拉基; PSM 朴次茅斯; ACV 阿克塔
FAR 法戈; PIH 波卡特洛; MRY 蒙特雷; LAW 劳顿; TTN 特伦顿; ROC 罗切斯特; RST 罗切斯特; BTR 巴吞鲁日; ECP 巴拿马城海滩`,
  CA: `
YQY 悉尼; QBC 贝拉库拉 Bella Coola
YHM 汉密尔顿; YLW 基洛纳; YXX 阿伯茨福德; YZF 黄刀镇; YYG 夏洛特敦; YWS 惠斯勒; YTP 托菲诺; YAZ 托菲诺; YYQ 丘吉尔
YQB 魁北克城 Quebec City; YXT 特勒斯; YEV 伊努维克; YFB 伊卡卢伊特; YZV 七岛; YDF 鹿湖; YQQ 科莫克斯; YHZ 哈利法克斯
YKF 基奇纳 Kitchener; YAM 苏圣玛丽; YXS 乔治王子城; YPR 鲁珀特王子港; YMM 麦克默里堡; YQU 大草原城; YQT 桑德贝
YGR 马德莱娜群岛; YYR 鹅湾 Goose Bay; YEK 阿维亚特; YHY 海里弗; YRT 兰金因莱特; YYF 彭蒂克顿`,
  AU: `
BNE 布里斯班; ADL 阿德莱德; CBR 堪培拉; HBA 霍巴特; CNS 凯恩斯; ROK 罗克汉普顿; PQQ 麦夸里港; MCY 阳光海岸 Sunshine Coast
AYQ 乌鲁鲁 Uluru; HTI 汉密尔顿岛; PPP 普罗瑟派恩; ALH 奥尔巴尼; BWT 伯尼; CNJ 克朗克里; LRE 朗里奇; KNX 库努纳拉
PHE 黑德兰港; KTA 卡拉萨; BHQ 布罗肯希尔; BNK 巴利纳; KGC 袋鼠岛 Kangaroo Island; LEA 埃克斯茅斯; ZNE 纽曼; EMD 埃默拉尔德
DBO 达博; EPR 埃斯佩兰斯; CPD 库伯佩迪; CVQ 卡那封; WEI 韦帕; GOV 纽伦拜; DPO 德文波特; NTL 纽卡斯尔; GLT 格拉德斯通
LDH 豪勋爵岛; KNS 金岛; FLS 弗林德斯岛; TCA 滕南特克里克; GFF 格里菲斯; MRZ 莫里; OOL 黄金海岸`,
  NZ: `
AKL 奥克兰; CHC 基督城; HLZ 汉密尔顿; ROT 罗托鲁瓦; NSN 纳尔逊; WAG 旺阿努伊; WRE 旺格雷; DUD 达尼丁; NPE 纳皮尔 Napier
HKK 霍基蒂卡; WHK 瓦卡塔尼; BHE 布莱尼姆; TIU 蒂马鲁; PMR 北帕默斯顿; WSZ 韦斯特波特; CHT 查塔姆群岛`,
  BR: `
CAU 卡鲁阿鲁; TOW 托莱多
RIO 里约热内卢 Rio de Janeiro; SAO 圣保罗 Sao Paulo; CWB 库里蒂巴; REC 累西腓; NAT 纳塔尔; BVB 博阿维斯塔; VIX 维多利亚; PMW 帕尔马斯
NVT 纳韦甘蒂斯; FEN 费尔南多-迪诺罗尼亚岛; JOI 若因维利; SJP 里奥普雷图河畔圣若泽; BYO 博尼图; RBR 里奥布兰科; CMG 科伦巴
GVR 瓦拉达里斯州长市; TBT 塔巴廷加; VDC 维多利亚达孔基斯塔; LDB 隆德里纳; FLN 弗洛里亚诺波利斯; BHZ 贝洛奥里藏特`,
  RU: `
MOW 莫斯科 Moscow; GOJ 下诺夫哥罗德; KJA 克拉斯诺亚尔斯克; VOZ 沃罗涅日; KHV 哈巴罗夫斯克; VVO 海参崴; BQS 布拉戈维申斯克
YKS 雅库茨克; MCX 马哈奇卡拉; STW 斯塔夫罗波尔; BZK 布良斯克; ARH 阿尔汉格尔斯克; GRV 格罗兹尼; UUS 南萨哈林斯克
NAL 纳尔奇克; HMA 汉特-曼西斯克; NUX 新乌连戈伊; NOJ 诺亚布尔斯克; PKC 堪察加彼得罗巴甫洛夫斯克; ITU 库里尔斯克
DEE 南库里尔斯克; NER 涅留恩格里 Neryungri; IKS 季克西; NSK 诺里尔斯克; HTG 哈坦加; NNM 纳里扬马尔; IAA 伊加尔卡`,
  ID: `
DJB 占碑 Jambi; DUM 杜迈; GTO 哥伦打洛; BWX 外南梦; JBB 任抹; LSW 洛司马威
JKT 雅加达 Jakarta; DPS 巴厘岛 Bali; BTH 巴淡岛; UPG 望加锡; BDJ 马辰; JOG 日惹; SOC 梭罗; LOP 龙目岛 Lombok; MDC 美娜多
BKS 明古鲁; TRK 打拉根; PGK 邦加槟港; TTE 特尔纳特; SOQ 索龙; PLW 帕卢; BIK 比亚克; AAP 三马林达; TKG 楠榜; DJJ 查亚普拉
LBJ 拉布安巴焦 Labuan Bajo; TIM 蒂米卡 Timika; TJQ 勿里洞; KTG 吉打邦; WMX 瓦梅纳; DTB 多巴湖; NTX 纳土纳; SXK 萨姆劳基`,
  IN: `
KLH 戈尔哈布尔; CDP 卡达帕; DBR 达尔班加
DEL 新德里 New Delhi; AMD 艾哈迈达巴德; MAA 金奈; BDQ 瓦多达拉; PAT 巴特那; VNS 瓦拉纳西; TRZ 蒂鲁吉拉帕利; COK 科钦; GOI 果阿 Goa
IXB 西里古里 Siliguri; BBI 布巴内斯瓦尔; GAU 古瓦哈提; UDR 乌代布尔; GAY 格雅; RAJ 拉杰果德; IXU 奥兰加巴德; IMF 英帕尔
IXE 芒格洛尔; JSA 杰伊瑟尔梅尔; HJR 克久拉霍; KNU 坎普尔; HBX 胡布利; IXJ 查谟; GWL 瓜廖尔; KUU 库卢; CNN 坎努尔
RJA 拉贾蒙德里; JRH 焦尔哈德; DMU 迪马布尔; BHJ 普杰; JGA 贾姆讷格尔; IXR 兰契; PNY 本地治里; NMI 新孟买 Navi Mumbai`,
  JP: `
TYO 东京 Tokyo; OSA 大阪 Osaka; SPK 札幌 Sapporo; NGO 名古屋 Nagoya; UKB 神户 Kobe; KOJ 鹿儿岛; NGS 长崎; HNA 花卷; FUJ 五岛
SHM 白滨; MMB 女满别 Memanbetsu; RIS 利尻; IBR 茨城 Ibaraki; HAC 八丈岛; KKX 喜界岛; KTD 北大东岛; KUM 屋久岛; MMD 南大东岛
MYE 三宅岛; NTQ 能登 Noto; OIM 大岛; OIR 奥尻岛; OKE 冲永良部岛; OKI 隐岐; RNJ 与论岛; SHI 下地岛; TKN 德之岛; TNE 种子岛
UEO 久米岛; ISG 石垣岛; ASJ 奄美大岛; IWJ 石见 Iwami; SYO 庄内 Shonai; TJH 但马 Tajima; ONJ 大馆能代; OGN 与那国岛; TRA 多良间岛
OBO 带广; AGJ 粟国岛; HTR 波照间岛; IEJ 伊江岛; KJP 庆良间; FSZ 静冈`,
  KR: `
SEL 首尔 Seoul; PUS 釜山; TAE 大邱; KWJ 光州; CJU 济州岛 Jeju; CJJ 清州 Cheongju; KPO 浦项; WJU 原州; HIN 晋州; RSU 丽水; KUV 群山
MWX 务安; YNY 襄阳; USN 蔚山`,
  KP: 'FNJ 平壤; WOS 元山; RGO 清津; DSO 宣德',
  FR: `
DLE 多勒
PAR 巴黎 Paris; MPL 蒙彼利埃; PGF 佩皮尼昂; AVN 阿维尼翁; LIG 利摩日; PUF 波城; LDE 卢尔德 Lourdes; FSC 菲加里; EGC 贝尔热拉克
CMF 尚贝里; BZR 贝济耶; RNS 雷恩; LPY 勒皮昂韦莱; DOL 多维尔`,
  GB: `
LON 伦敦 London; CWL 加的夫; NCL 纽卡斯尔 Newcastle; HUY 赫尔 Hull; INV 因弗内斯; MME 蒂赛德 Teesside; LDY 伦敦德里; EMA 东米德兰兹 East Midlands
NQY 纽基; LSI 设得兰群岛 Shetland; SYY 斯托诺韦; ILY 艾莱岛; KOI 柯克沃尔; BRS 布里斯托尔; NOC 诺克`,
  MX: `
PAZ 波萨里卡
MEX 墨西哥城 Mexico City; BJX 莱昂; MAM 马塔莫罗斯; CPE 坎佩切; CZM 科苏梅尔; SJD 洛斯卡沃斯 Los Cabos; LAP 拉巴斯; SLP 圣路易斯波托西
OAX 瓦哈卡; HUX 瓦图尔科; CLQ 科利马; CUU 奇瓦瓦; TQO 图卢姆 Tulum; CEN 奥夫雷贡城; PDS 彼德拉斯内格拉斯`,
  CO: 'SMR 圣玛尔塔; PEI 佩雷拉; ADZ 圣安德烈斯; MTR 蒙特里亚; NVA 内瓦; PSO 帕斯托; AXM 亚美尼亚; RCH 里奥阿查; FLA 弗洛伦西亚',
  ES: `
VLC 瓦伦西亚; BIO 毕尔巴鄂; PMI 马略卡岛帕尔马 Palma de Mallorca; SCQ 圣地亚哥-德孔波斯特拉; EAS 圣塞巴斯蒂安; SDR 桑坦德
TCI 特内里费岛 Tenerife; IBZ 伊维萨岛; GRO 赫罗纳; XRY 赫雷斯; LEN 莱昂; ACE 兰萨罗特岛 Lanzarote; FUE 富埃特文图拉岛
MAH 梅诺卡岛; LPA 大加那利岛 Gran Canaria; RMU 穆尔西亚 Murcia; SPC 拉帕尔马岛 La Palma; REU 雷乌斯; BJZ 巴达霍斯; VIT 维多利亚 Vitoria
GMZ 戈梅拉岛 La Gomera; VDE 耶罗岛 El Hierro; HSK 韦斯卡; CDT 卡斯特利翁; ILD 莱里达; SLM 萨拉曼卡`,
  TR: `
BAL 巴特曼; VAN 凡城; CKZ 恰纳卡莱; BJV 博德鲁姆 Bodrum; DLM 达拉曼; HTY 哈塔伊; GNY 尚勒乌尔法; OGU 奥尔杜; RZV 里泽 Rize
GZP 加济帕夏; YEI 布尔萨; TEQ 泰基尔达; NKT 舍尔纳克 Sirnak; KZR 屈塔希亚; MZH 阿马西亚`,
  NO: `
SVG 斯塔万格; HFT 哈默菲斯特; KSU 克里斯蒂安松; EVE 哈尔斯塔; KKN 希尔克内斯; TRF 桑讷菲尤尔 Sandefjord; LKN 莱克内斯; VDS 瓦德瑟; VAW 瓦尔德
BDU 巴杜弗斯; MQN 摩城; SSJ 桑讷舍恩; RVK 勒尔维克`,
  SE: 'STO 斯德哥尔摩 Stockholm; KRN 基律纳; KLR 卡尔马; BLE 博伦厄; MXX 穆拉',
  SJ: 'LYR 朗伊尔城',
  IT: `
ROM 罗马 Rome; MIL 米兰 Milan; PMO 巴勒莫; CTA 卡塔尼亚; PMF 帕尔马; RMI 里米尼; PSR 佩斯卡拉; BDS 布林迪西; OLB 奥尔比亚
SUF 拉默齐亚; TPS 特拉帕尼; AHO 阿尔盖罗; CUF 库内奥; FRL 弗利; QSR 萨莱诺; FOG 福贾; CIY 科米索; LMP 兰佩杜萨岛
PNL 潘泰莱里亚岛; EBA 厄尔巴岛; VRN 维罗纳`,
  AR: `
TUC 图库曼 Tucuman; JUJ 胡胡伊 Jujuy; BRC 巴里洛切 Bariloche; SDE 圣地亚哥-德尔埃斯特罗; SFN 圣菲; FMA 福莫萨; FTE 埃尔卡拉法特
IGR 伊瓜苏港; BUE 布宜诺斯艾利斯 Buenos Aires`,
  DE: `
CGN 科隆 Cologne; FRA 法兰克福 Frankfurt; GWT 叙尔特岛 Sylt; HHN 哈恩; NUE 纽伦堡 Nuremberg; HAJ 汉诺威 Hanover; DUS 杜塞尔多夫 Dusseldorf
FMO 明斯特 Munster; LBC 吕贝克 Lubeck; FDH 腓特烈港; SCN 萨尔布吕肯 Saarbrucken; HDF 黑灵斯多夫; MHG 曼海姆`,
  IR: `
THR 德黑兰 Tehran; SRY 萨里; HDM 哈马丹; OMH 乌尔米耶; ADU 阿尔达比勒; KIH 基什岛; GSM 格什姆岛; BUZ 布什尔; KKS 卡尚; ZAH 扎黑丹`,
  PH: `
SJI 圣何塞
DVO 达沃; CEB 宿务 Cebu; BCD 巴科洛德 Bacolod; ILO 伊洛伊洛; GES 桑托斯将军城; CRK 克拉克 Clark; KLO 卡利博 Kalibo; MPH 长滩岛 Boracay
TAG 薄荷岛 Bohol; PPS 公主港; LAO 拉瓦格; TAC 塔克洛班; DGT 杜马格特; BXU 武端; BAG 碧瑶; USU 科隆 Coron; IAO 锡亚高岛 Siargao; ENI 爱妮岛
SFS 苏比克湾 Subic Bay; BSO 巴斯科; WNP 那牙; TUG 土格加劳; DRP 黎牙实比 Legazpi; RXS 罗哈斯; CBO 哥打巴托; PAG 帕加迪安; SUG 苏里高
CGY 卡加延德奥罗; ZAM 三宝颜`,
  PG: 'HGU 芒特哈根; MAG 马当; RAB 拉包尔; GKA 戈罗卡',
  PF: `
PPT 大溪地 Tahiti; BOB 博拉博拉岛; MOZ 莫雷阿岛 Moorea; HUH 胡阿希内岛 Huahine; RGI 朗伊罗阿环礁; RFP 赖阿特阿岛 Raiatea; TIH 提克豪环礁
FAV 法卡拉瓦环礁; NHV 努库希瓦岛`,
  GR: `
HER 伊拉克利翁 Heraklion; RHO 罗得岛 Rhodes; CHQ 哈尼亚; JMK 米科诺斯岛; JTR 圣托里尼岛 Santorini; CFU 科孚岛; KGS 科斯岛; ZTH 扎金索斯岛
SMI 萨摩斯岛; KLX 卡拉马塔; JSI 斯基亚索斯岛; AXD 亚历山德鲁波利斯; EFL 凯法利尼亚岛; PVK 普雷韦扎; AOK 卡尔帕索斯岛
JKH 希俄斯岛; VOL 沃洛斯; PAS 帕罗斯岛; JNX 纳克索斯岛; MLO 米洛斯岛; LXS 利姆诺斯岛; JIK 伊卡里亚岛; KIT 基西拉岛`,
  TH: `
BKK 曼谷 Bangkok; HKT 普吉岛; USM 苏梅岛 Koh Samui; KKC 孔敬; UBP 乌汶; UTP 芭堤雅 Pattaya; NST 洛坤; LPT 南邦; TST 董里; HHQ 华欣; PXR 素林; LOE 黎府
KOP 那空帕农; NNT 难府; TDX 达叻; SNO 色军; MAQ 湄索; ROI 黎逸; THS 素可泰; CJM 春蓬; NAW 那拉提瓦; UNN 拉廊; BFV 武里南
UTH 乌隆; HGN 夜丰颂; PRH 帕府; PHY 碧差汶; KKM 华富里`,
  MY: `
TGG 瓜拉丁加奴; PEN 槟城 Penang; LGK 兰卡威 Langkawi; LBU 纳闽; MZV 姆鲁; LMN 林梦; TOD 刁曼岛; RDN 热浪岛; PKG 邦咯岛; BKM 巴贡`,
  SA: `
ELQ 布赖代; TIF 塔伊夫; HAS 哈伊勒; EAM 奈季兰; YNB 延布; GIZ 吉赞; HOF 胡富夫; ULH 欧拉 AlUla; NUM 尼奥姆; RSI 红海 Red Sea
RAE 阿尔阿尔; BHH 比沙`,
  DZ: 'ORN 奥兰; BJA 贝贾亚',
  ET: 'DIR 德雷达瓦; JIM 季马; AXU 阿克苏姆; LLI 拉利贝拉; AWA 阿瓦萨; AMH 阿尔巴门奇; GMB 甘贝拉',
  PE: 'PCL 普卡尔帕; CUZ 库斯科',
  VN: `
HPH 海防; VCA 芹苴; HUI 顺化; VKG 迪石; UIH 归仁; DLI 大叻; VDH 洞海 Dong Hoi; VII 荣市; BMV 邦美蜀; CXR 芽庄 Nha Trang; PXU 波来古
CAH 金瓯; TBB 绥和; PQC 富国岛 Phu Quoc; VCS 昆岛; VDO 云屯 Van Don; THD 清化; VCL 茱莱`,
  PK: 'LYP 费萨拉巴德; BHV 巴哈瓦尔布尔; GIL 吉尔吉特; KDU 斯卡都; CJL 吉德拉尔',
  VE: 'CCS 加拉加斯; CZE 科罗',
  KZ: `
CIT 希姆肯特
KGF 卡拉干达; UKK 乌斯季卡缅诺戈尔斯克; PPK 彼得罗巴甫洛夫斯克; SCO 阿克套 Aktau; HSA 突厥斯坦; DZN 杰兹卡兹甘; BXH 巴尔喀什; URA 乌拉尔斯克
KSN 科斯塔奈; AKX 阿克托别; TDK 塔尔迪库尔干`,
  KG: 'FRU 比什凯克 Bishkek; OSS 奥什; IKU 伊塞克湖 Issyk-Kul',
  MM: `
NYT 内比都; KET 景栋; THL 大其力; HEH 海霍; NYU 蒲甘 Bagan; SNW 丹兑; KYP 皎漂; LIW 垒固; MGZ 墨吉; PBU 葡萄`,
  ZA: 'CPT 开普敦; PLZ 伊丽莎白港; PTG 波洛夸内; RCB 理查兹湾; BFN 布隆方丹; MQP 内尔斯普雷特',
  NG: 'GMO 贡贝; LOS 拉各斯; QUO 乌约; QOW 奥韦里',
  CD: 'KWZ 科卢韦齐; FIH 金沙萨; MJM 姆布吉马伊; FDU 班顿杜',
  CL: 'IPC 复活节岛; ARI 阿里卡; MHC 卡斯特罗; ZOS 奥索尔诺; BBA 巴尔马塞达; ESR 萨尔瓦多',
  NP: 'BHR 巴拉特普尔; BWA 蓝毗尼 Lumbini; LUA 卢卡拉; KEP 尼泊尔根杰; BIR 比拉特纳加尔; JKR 贾纳克布尔',
  PT: 'OPO 波尔图; FAO 法鲁; TER 特塞拉岛 Terceira; PXO 圣港岛; PIX 皮库岛; SMA 圣玛丽亚岛; FLW 弗洛里斯岛 Flores; HOR 法亚尔岛 Faial',
  EG: `
MUH 马特鲁港
CAI 开罗 Cairo; ALY 亚历山大 Alexandria; LXR 卢克索; HRG 赫尔格达; SSH 沙姆沙伊赫; RMF 马萨阿拉姆; ABS 阿布辛贝; ATZ 艾斯尤特; TCP 塔巴`,
  TZ: 'ZNZ 桑给巴尔; JRO 乞力马扎罗; SEU 塞伦盖蒂; MYW 姆特瓦拉',
  KE: 'MRE 马赛马拉; ASV 安博塞利; UKA 乌昆达',
  MH: 'MAJ 马朱罗',
  FJ: 'NAN 楠迪; LBS 兰巴萨; TVU 塔韦乌尼岛; SVU 萨武萨武',
  RO: `
BUH 布加勒斯特 Bucharest; CLJ 克卢日-纳波卡; TSR 蒂米什瓦拉; GHV 布拉索夫; BCM 巴克乌; ARW 阿拉德; TGM 特尔古穆列什; BAY 巴亚马雷`,
  MG: 'NOS 贝岛; DIE 安齐拉纳纳; SMS 圣玛丽岛; FTU 陶拉纳鲁',
  UA: 'IEV 基辅 Kyiv; LWO 利沃夫; DNK 第聂伯; ODS 敖德萨; IFO 伊万诺-弗兰科夫斯克; NLV 尼古拉耶夫',
  MA: `
CAS 卡萨布兰卡 Casablanca; RBA 拉巴特; FEZ 非斯; TNG 丹吉尔; OZZ 瓦尔扎扎特; TTU 得土安; RAK 马拉喀什; OUD 乌季达; EUN 阿尤恩; VIL 达赫拉`,
  CU: 'BYM 巴亚莫; SCU 圣地亚哥; CMW 卡马圭; CCC 科科岛; CYO 长岛; VTU 拉斯图纳斯',
  PA: 'DAV 大卫; PTY 巴拿马城 Panama City; ONX 科隆',
  EC: 'ESM 埃斯梅拉达斯; GPS 巴尔特拉岛 Baltra; SCY 圣克里斯托瓦尔岛; UIO 基多',
  BO: 'SRZ 圣克鲁斯 Santa Cruz; LPB 拉巴斯',
  MV: 'MLE 马累 Male; GAN 甘岛; HAQ 哈尼马杜岛; VAM 马米基里岛; NMF 马法鲁岛; DRV 达拉万杜岛; IFU 伊福鲁岛; KDM 卡德杜岛; KDO 卡杜岛',
  AO: 'CAB 卡宾达; MEG 马兰热',
  UZ: 'TMJ 铁尔梅兹 Termez; UGC 乌尔根奇 Urgench; NVI 纳沃伊',
  MN: 'ULN 乌兰巴托 Ulaanbaatar; DLZ 达兰扎德嘎德; MXV 木伦 Murun; HVD 科布多; ULG 乌列盖; UGA 布尔干',
  LK: 'CMB 科伦坡; HRI 汉班托塔; BTC 拜蒂克洛',
  IS: 'REK 雷克雅未克 Reykjavik; HFN 赫本',
  BD: 'BZL 巴里萨尔; ZYL 锡尔赫特; RAU 朗布尔; CXB 科克斯巴扎尔; JSR 杰索尔; RJH 拉杰沙希; SPD 赛伊德布尔',
  IE: 'SNN 香农; KIR 凯里; NOC 诺克 Knock; CFN 多尼戈尔',
  GT: 'GUA 危地马拉城; FRS 弗洛雷斯',
  AE: 'DXB 迪拜; SHJ 沙迦; RKT 哈伊马角 Ras Al Khaimah; FJR 富查伊拉 Fujairah; AAN 艾因 Al Ain',
  AT: 'VIE 维也纳; SZG 萨尔茨堡; INN 因斯布鲁克; KLU 克拉根福 Klagenfurt',
  CH: 'GVA 日内瓦 Geneva; BSL 巴塞尔 Basel; ACH 圣加仑 St Gallen',
  HN: 'TGU 特古西加尔巴; RTB 罗阿坦岛 Roatan; XPL 科马亚瓜',
  TN: 'DJE 杰尔巴岛 Djerba; NBE 昂菲达',
  NA: 'WVB 沃尔维斯湾',
  CR: 'SJO 圣何塞 San Jose',
  DO: 'STI 圣地亚哥; PUJ 蓬塔卡纳; SDQ 圣多明各; POP 普拉塔港; LRM 拉罗马纳',
  KH: 'PNH 金边 Phnom Penh; REP 暹粒 Siem Reap; KOS 西哈努克港',
  LA: 'XKH 丰沙湾; LXG 琅南塔; ODY 乌多姆赛; ZVK 沙湾拿吉; PKZ 巴色',
  HR: 'RJK 里耶卡; OSI 奥西耶克',
  BE: 'LGG 列日; OST 奥斯坦德; ANR 安特卫普 Antwerp',
  CV: 'RAI 普拉亚; SID 萨尔岛; BVC 博阿维斯塔岛; VXE 圣维森特岛',
  AF: 'MZR 马扎里沙里夫',
  BW: 'GBE 哈博罗内',
  TM: 'MYP 马雷; CRZ 土库曼纳巴特',
  IQ: 'EBL 埃尔比勒; ISU 苏莱曼尼亚 Sulaymaniyah; NJF 纳杰夫',
  OM: 'SLL 塞拉莱; KHS 海塞卜; DQM 杜库姆',
  YE: 'HOD 荷台达 Hodeidah; TAI 塔伊兹; SCT 索科特拉岛; GXF 赛云; RIY 穆卡拉',
  EE: 'TAY 塔尔图; EPU 派尔努 Parnu; KDL 凯尔德拉 Kardla',
  FI: 'JYV 于韦斯屈莱 Jyvaskyla; KTT 基蒂莱 Kittila; IVL 伊瓦洛; KAO 库萨莫',
  JM: 'KIN 金斯敦; MBJ 蒙特哥贝',
  BA: 'SJJ 萨拉热窝',
  BY: 'MVQ 莫吉廖夫',
  SK: 'TAT 波普拉德',
  GE: 'KUT 库塔伊西; SUI 苏呼米',
  AZ: 'LLK 连科兰; BAK 巴库 Baku; NAJ 纳希切万; GBB 加巴拉 Gabala',
  CY: 'PFO 帕福斯; ECN 北尼科西亚 Ercan',
  MD: 'KIV 基希讷乌 Chisinau',
  RS: 'INI 尼什',
  ME: 'TIV 蒂瓦特',
  MK: 'OHD 奥赫里德',
  ZW: 'VFA 维多利亚瀑布城',
  ZM: 'LUN 卢萨卡; MFU 姆富韦',
  LY: 'MRA 米苏拉塔; TIP 的黎波里 Tripoli',
  GU: 'GUM 关岛 Guam',
  MP: 'SPN 塞班岛; ROP 罗塔岛; TIQ 天宁岛',
  MW: 'LLW 利隆圭; BLZ 布兰太尔',
  GF: 'CAY 卡宴',
  SN: 'DKR 达喀尔 Dakar; CSK 卡普斯基灵',
  AM: 'EVN 埃里温; LWN 久姆里',
  RW: 'KGL 基加利',
  BJ: 'COO 科托努',
  MU: 'MRU 毛里求斯 Mauritius; RRG 罗德里格斯岛',
  SC: 'SEZ 马埃岛 Mahe; PRI 普拉兰岛',
  RE: 'RUN 圣但尼; ZSE 圣皮埃尔',
  LU: 'LUX 卢森堡',
  DJ: 'JIB 吉布提',
  SO: 'HGA 哈尔格萨',
  SS: 'JUB 朱巴',
  CG: 'PNR 黑角',
  GH: 'TML 塔马利; TKD 塔科拉迪',
  BB: 'BGI 布里奇敦',
  BN: 'BWN 斯里巴加湾市',
  BZ: 'BZE 伯利兹城 Belize City',
  PW: 'ROR 科罗尔',
  AW: 'AUA 阿鲁巴',
  TC: 'PLS 普罗维登夏莱斯岛',
  BS: 'FPO 自由港; GGT 乔治敦; MHH 马什港; BIM 比米尼群岛',
  GP: 'PTP 皮特尔角城 Pointe-a-Pitre',
  GD: 'GND 圣乔治',
  AG: 'ANU 安提瓜岛',
  TT: 'TAB 多巴哥岛',
  VI: 'STT 圣托马斯岛; STX 圣克罗伊岛',
  KN: 'NEV 尼维斯岛 Nevis',
  MF: 'SFG 格兰德凯斯',
  FO: 'FAE 法罗群岛 Vagar',
  IM: 'IOM 马恩岛 Isle of Man',
  JE: 'JER 泽西岛 Jersey',
  GG: 'GCI 根西岛 Guernsey; ACI 奥尔德尼岛',
  AX: 'MHQ 玛丽港',
  FM: 'TKK 丘克 Chuuk; PNI 波纳佩; YAP 雅浦; KSA 科斯雷',
  KI: 'TRW 塔拉瓦; CXI 圣诞岛',
  TV: 'FUN 富纳富提',
  NR: 'INU 瑙鲁 Nauru',
  NF: 'NLK 诺福克岛',
  CX: 'XCH 圣诞岛',
  CC: 'CCK 科科斯群岛',
  CK: 'RAR 拉罗汤加岛 Rarotonga; AIT 艾图塔基岛',
  TO: 'VAV 瓦瓦乌群岛',
  VU: 'TAH 坦纳岛',
  NC: 'NOU 努美阿 Noumea; ILP 松树岛; LIF 利富岛',
  FK: 'PSY 斯坦利; MPN 芒特普莱森特 Mount Pleasant',
  UM: 'AWK 威克岛',
  AN: 'SXM 圣马丁岛; BON 博奈尔岛 Bonaire; CUR 库拉索 Curacao; EUX 圣尤斯特歇斯岛 St Eustatius; SAB 萨巴岛',
  MC: 'MCM 摩纳哥',
  PR: 'SJU 圣胡安 San Juan; VQS 别克斯岛',
  KY: 'GCM 大开曼岛 Grand Cayman; CYB 开曼布拉克岛',
  KM: 'AJN 昂儒昂岛',
  ST: 'PCP 普林西比岛',
  GL: 'SFJ 康克鲁斯瓦格; KUS 库鲁苏克; UAK 纳萨尔苏瓦克',
  SY: 'KAC 卡米什利',
  TL: 'DIL 帝力',
  BH: 'BAH 麦纳麦',
  QA: 'DOH 多哈',
  KW: 'KWI 科威特城',
  WS: 'APW 阿皮亚',
  LR: 'ROB 蒙罗维亚 Monrovia',
  MR: 'NDB 努瓦迪布',
  LC: 'SLU 圣卢西亚 Saint Lucia',
  IL: 'ETM 埃拉特',
  WF: 'WLS 瓦利斯岛; FUT 富图纳岛',
  DM: 'DOM 多米尼克 Dominica',
  MS: 'MNI 蒙特塞拉特 Montserrat',
  BM: 'BDA 汉密尔顿',
  TJ: 'TJU 库洛布; KQT 博赫塔尔',
  VG: 'EIS 托尔托拉岛',
  SD: 'EBD 欧拜伊德; ELF 法希尔',
};

/** By country: towns without an airport that many travellers sleep in. */
export const townsToStay: Record<string, string> = {
  JP: `
京都 Kyoto; 奈良 Nara; 横滨 Yokohama; 箱根 Hakone; 镰仓 Kamakura; 日光 Nikko; 热海 Atami; 伊东 Ito; 金泽 Kanazawa
河口湖 Fujikawaguchiko; 高山 Takayama; 小樽 Otaru; 登别 Noboribetsu; 富良野 Furano; 别府 Beppu; 由布 Yufu; 姬路 Himeji; 伊势 Ise`,
  KR: '仁川 Incheon; 水原 Suwon; 庆州 Gyeongju; 全州 Jeonju; 江陵 Gangneung; 束草 Sokcho; 平昌 Pyeongchang',
  TH: '大城 Ayutthaya; 拜县 Pai',
  VN: '会安 Hoi An; 沙坝 Sa Pa; 下龙 Ha Long; 头顿 Vung Tau',
  MY: '马六甲 Malacca; 仙本那 Semporna',
  ID: '乌布 Ubud',
  LK: '加勒 Galle; 努沃勒埃利耶 Nuwara Eliya',
  SA: '麦加 Mecca',
  IL: '耶路撒冷 Jerusalem',
  JO: '佩特拉 Petra',
  TR: '棉花堡 Pamukkale; 塞尔丘克 Selcuk',
  EG: '吉萨 Giza',
  GB: '牛津 Oxford; 剑桥 Cambridge; 巴斯 Bath; 约克 York; 布莱顿 Brighton; 温莎 Windsor',
  FR: '戛纳 Cannes; 凡尔赛 Versailles; 霞慕尼 Chamonix; 科尔马 Colmar',
  DE: '海德堡 Heidelberg; 波恩 Bonn; 菲森 Fussen; 波茨坦 Potsdam',
  AT: '哈尔施塔特 Hallstatt',
  CH: '卢塞恩 Luzern; 因特拉肯 Interlaken; 采尔马特 Zermatt; 洛桑 Lausanne; 蒙特勒 Montreux',
  IT: '锡耶纳 Siena; 五渔村 Monterosso; 阿马尔菲 Amalfi; 索伦托 Sorrento',
  ES: '托莱多 Toledo; 科尔多瓦 Cordoba; 龙达 Ronda',
  PT: '辛特拉 Sintra',
  NL: '海牙 The Hague; 代尔夫特 Delft',
  BE: '布鲁日 Brugge; 根特 Gent',
  CZ: '克鲁姆洛夫 Cesky Krumlov',
  SI: '布莱德 Bled',
  US: '阿纳海姆 Anaheim',
  CA: '班夫 Banff; 贾斯珀 Jasper; 尼亚加拉瀑布城 Niagara Falls',
  ZA: '比勒陀利亚 Pretoria',
};

/** What people call a country, where its official name is longer or unknown to them. */
export const countryNames: Record<string, string> = {
  AE: '阿联酋',
  AN: '库拉索（荷属安的列斯）',
  BA: '波黑',
  CC: '科科斯群岛',
  CN: '中国',
  DO: '多米尼加',
  CF: '中非',
  UM: '美国本土外小岛屿',
  PF: '法属波利尼西亚',
};

/** Countries whose airports a package files under another one, or under a code of their own. */
export const countryOfAirport = 'BSL:CH MLH:CH BON:AN CUR:AN EUX:AN SAB:AN SXM:AN';

/** The tabs of the pickers, in their order. */
export const continents = {
  DN: '东南亚',
  DB: '东北亚',
  AO: '欧洲',
  BM: '北美洲',
  NM: '南美洲',
  DY: '大洋洲',
  YA: '中亚',
  FZ: '非洲',
};
/** Continents as travel agencies sort them; all others follow the packages. */
export const continentOfCountry: Record<string, string> = {
  DN: 'CN SG TH MY ID VN PH KH LA MM BN TL',
  DB: 'JP KR KP',
  AO: 'TR CY',
  DY: 'CX CC',
  YA: 'EG',
};
