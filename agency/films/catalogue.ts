/** One view of a film: its picture among those of the posters, and what stands under it. */
interface Shot {
  view: string;
  caption: string;
}

interface Film {
  id: string;
  title: string;
  /** What somebody sees in it. */
  intro: string;
  shots: Shot[];
  /** Filmed with the phone held upright. */
  upright?: boolean;
}

/** The films of the demo, as `make.ts` draws them. */
const told = `
kansai 枫叶与富士山 从大阪城的红叶走到富士山下的樱花，一路都有古塔和灯火。
OSA-1 大阪城，OSA-2 古塔红叶，TYO-1 富士山，TYO-2 东京的夜
maldives 海岛假日 水上屋、椰林和落日，再去稻田里听风。
MLE-1 马尔代夫，MLE-2 拖尾沙滩，HKT-2 普吉岛，HKT-1 长尾船，DPS-1 巴厘岛梯田，DPS-2 海神庙
coast 带孩子去看海 海滩、环岛路和对岸的小岛，孩子玩沙，大人看海。
SYX-1 三亚，SYX-2 椰梦长廊，XMN-1 鼓浪屿，XMN-2 环岛路
yunnan 雪山脚下 古城、湖边栈道和雪山，早晚温差大，带一件外套。
KMG-1 滇池的红嘴鸥，KMG-2 石林，LJG-1 丽江古城，LJG-2 泸沽湖，LXA-1 布达拉宫，LXA-2 高原圣湖
desert 沙漠以西 骆驼队翻过沙丘，在绿洲过夜，抬头就是银河。
DNH-1 鸣沙山的夜，DNH-2 月牙泉，CAI-1 金字塔，CAI-2 尼罗河，DXB-1 沙漠营地，DXB-2 迪拜，LAX-1 一号公路，LAX-2 纪念碑谷
europe 一条线，五座城 塔桥、铁塔和斗兽场，最后在爱琴海边看日落。
LON-2 伦敦塔桥，LON-1 大本钟，PAR-2 巴黎的春天，PAR-1 塞纳河，ROM-1 斗兽场，ROM-2 台伯河，IST-1 伊斯坦布尔，IST-2 热气球，JTR-2 圣托里尼，JTR-1 伊亚日落
aurora 等一场极光 冰灯、雪林和木屋，等到后半夜，天就绿了。
HRB-2 哈尔滨，HRB-1 冰雪大世界，KEF-2 雷克雅未克，KEF-1 冰河湖
rivers 山水之间 竹筏、荷塘和石拱桥，清晨的雾里最好看。
HGH-1 西湖，HGH-2 曲院风荷，KWL-1 漓江，KWL-2 兴坪，CTU-2 大熊猫，CTU-1 锦江夜色，BJS-1 角楼，BJS-2 长城
alps 车窗外的瑞士 红色小火车穿过雪山和湖泊，车窗就是画框。
ZRH-1 少女峰线，ZRH-2 雪村，SKY-1 返程
cities 从白天到入夜 天台、双塔和花园里的灯光秀，入夜才开始热闹。
SIN-2 滨海花园，SIN-1 新加坡，KUL-2 吉隆坡，KUL-1 双子塔，SEL-2 首尔，SEL-1 北村，SYD-1 悉尼，SYD-2 大洋路`
  .trim()
  .split('\n');

export const films = told.flatMap((line, index): Film[] => {
  if (index % 2) return [];
  const [id = '', title = '', intro = ''] = line.split(' ');
  const shots = told[index + 1]!.split('，').map((shot) => {
    const [view = '', caption = ''] = shot.split(' ');
    return { view, caption };
  });
  return [{ id, title, intro, shots, upright: id === 'coast' }];
});

/** Where the courses of the academy are put. */
export const folders = [
  { ID: 101, Name: '新人训练营' },
  { ID: 102, Name: '海岛专题' },
  { ID: 103, Name: '签证与出入境' },
  { ID: 104, Name: '年会回顾' },
  { ID: 105, Name: '海岛组内部资料', onlyFor: ['200002', '200012', '200013'] },
];

export const hotLabels = [
  { ID: 1901, Name: '目的地' },
  { ID: 1902, Name: '亲子' },
  { ID: 1903, Name: '蜜月' },
  { ID: 1904, Name: '邮轮' },
  { ID: 1905, Name: '淡季特惠' },
  { ID: 1906, Name: '服务技巧' },
];

export const classes = [
  '航空',
  '酒店',
  '保险',
  '签证',
  '退税',
  '欧铁',
  '船票',
  '贵宾室',
  '电话卡',
  'Wi-Fi',
  '租车',
  '接送机',
  '票价',
  '其它',
];

/**
 * What everybody at the agency may watch, the latest first: cover, class, labels, folder, title. A
 * cover is a view of the film to which it belongs. The lists have their boundaries here: classes,
 * labels and folders with 45, 5, 4 and no films, and 21 titles with "攻略".
 */
export const published = `
MLE-2 航空 目的地,蜜月 新人训练营 马尔代夫航线攻略：转机怎么接水上飞机
OSA-1 航空 目的地 新人训练营 大阪直飞：关西机场落地三十分钟
SYX-1 航空 目的地,亲子 新人训练营 三亚航线攻略：带孩子选哪个时刻
PAR-2 航空 目的地 新人训练营 巴黎航线攻略：早到的行李寄存在哪
LJG-1 航空 目的地 新人训练营 丽江机场进古城的三种走法
KEF-1 航空 目的地,淡季特惠 新人训练营 雷克雅未克航线攻略：冬天转机留多久
SIN-2 航空 目的地 新人训练营 新加坡过境一晚，不出机场也好玩
DNH-2 航空 目的地 新人训练营 敦煌航线攻略：旺季加班机怎么抢
KWL-1 航空 目的地 新人训练营 桂林两江机场到阳朔，一站讲清
ZRH-1 航空 目的地 新人训练营 苏黎世航线攻略：落地直接坐火车
TYO-1 航空 目的地 新人训练营 东京成田还是羽田，三句话说给客户听
DPS-1 航空 目的地,蜜月 海岛专题 巴厘岛航线攻略：落地签排队避开两个钟点
SEL-2 航空 目的地 新人训练营 首尔航线攻略：仁川到市区
LON-2 航空 目的地 新人训练营 伦敦航线攻略：五个机场别订错
XMN-1 航空 目的地,亲子 海岛专题 厦门高崎机场：到鼓浪屿赶末班船
DXB-2 航空 目的地 新人训练营 迪拜航线攻略：凌晨转机去哪歇
LXA-1 航空 目的地 新人训练营 拉萨航线攻略：先到林芝再上高原
HGH-1 航空 目的地 新人训练营 杭州萧山机场到西湖，拖着箱子怎么走
HRB-1 航空 目的地 新人训练营 哈尔滨航线攻略：大雪天的改签
ZRH-2 航空 目的地 新人训练营 日内瓦和苏黎世，进出哪个更省
KUL-2 航空 目的地 新人训练营 吉隆坡航线攻略：两座航站楼
ROM-1 航空 目的地 新人训练营 罗马航线攻略：赶上教堂早场
CAI-1 航空 目的地 新人训练营 开罗转机：落地签和换钱一次办完
OSA-2 航空 目的地,淡季特惠 新人训练营 秋天的关西：红叶季的票价怎么看
HKT-2 航空 目的地,淡季特惠 海岛专题 普吉岛航线攻略：雨季也能飞
SYX-2 航空 目的地 新人训练营 冲绳还是三亚，按飞行时间挑
KMG-1 航空 目的地 新人训练营 昆明转机去大理，行李直挂怎么办
CTU-2 航空 目的地 新人训练营 成都双机场：天府还是双流
IST-1 航空 目的地 新人训练营 伊斯坦布尔转机送一日游
JTR-2 航空 目的地 新人训练营 圣托里尼：转小飞机还是坐船
SEL-1 航空 目的地 新人训练营 首尔深夜到达，还有车进城吗
KEF-2 航空 目的地 新人训练营 北欧联程攻略：一张票飞三座城
LAX-1 航空 目的地 新人训练营 洛杉矶航线攻略：入境单独排队
TYO-2 航空 目的地 新人训练营 东京羽田半夜落地怎么进城
SYD-1 航空 目的地 新人训练营 悉尼航线攻略：时差和防晒
XMN-2 航空 目的地 新人训练营 厦门环岛路离机场有多近
LJG-2 航空 目的地 新人训练营 泸沽湖的航班为什么总在上午
KWL-2 航空 目的地 新人训练营 桂林航线攻略：阴天值不值得飞
PAR-1 航空 目的地 新人训练营 巴黎夜航，靠窗能看见什么
KUL-1 航空 目的地 新人训练营 吉隆坡夜航攻略：赶上末班快线
HRB-2 航空 目的地 新人训练营 滑雪板托运，各家航司差多少
KMG-2 航空 目的地 新人训练营 石林玩半天，赶得上晚班机
CAI-2 航空 目的地 新人训练营 尼罗河游船和内陆航班怎么接
SYD-2 航空 目的地 新人训练营 墨尔本航线攻略：大洋路当天来回
HKT-1 航空 目的地 新人训练营 普吉机场到长尾船码头
MLE-1 酒店 亲子,淡季特惠 海岛专题 沙屋还是水屋，带孩子这样选
SYX-2 酒店 亲子 海岛专题 亚龙湾四家酒店的儿童乐园
ZRH-1 酒店 蜜月 - 雪山脚下看得见湖的房间
SIN-1 酒店 服务技巧 新人训练营 高楼层、连通房、延迟退房怎么谈
LJG-1 酒店 蜜月 - 古城客栈要提前问的五件事
TYO-1 签证 服务技巧 签证与出入境 日本单次签证材料一次收齐
ROM-2 签证 服务技巧 签证与出入境 申根签证先递哪个国家
BJS-1 签证 服务技巧 签证与出入境 北京过境免签的时间怎么算
CAI-1 签证 - 签证与出入境 埃及落地签现场填写示范
KEF-2 保险 服务技巧 - 冰上项目的意外险看哪一条
ZRH-1 欧铁 - - 瑞士通票和半价卡，五天行程算给你看
LAX-2 租车 亲子 新人训练营 一号公路自驾：儿童座椅和还车油量
OSA-2 其它 服务技巧 新人训练营 京都奈良两日精华`
  .trim()
  .split('\n');
