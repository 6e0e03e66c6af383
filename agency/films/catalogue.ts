/** The films of the demo by their ids, with what somebody sees in them. */
export const films = {
  kansai: '从大阪城的红叶走到富士山下的樱花，一路都有古塔和灯笼。',
  maldives: '水上屋、椰林和落日，再坐快艇出海看礁盘。',
  coast: '海滩、环岛路和骑楼老街，孩子玩沙，大人看海。',
  yunnan: '雪山脚下的古城和湖边木栈道，早晚温差大。',
  desert: '骆驼队翻过沙丘，在绿洲过夜，抬头就是银河。',
  europe: '塔桥、铁塔和斗兽场，一条线串起三个国家。',
  aurora: '木屋前等到的极光，还有冰灯和雪林。',
  rivers: '竹筏、荷塘和石拱桥，清晨的雾里最好看。',
  alps: '红色小火车穿过雪山和湖泊，车窗就是画框。',
  cities: '天台、双塔和花园里的灯光秀，入夜才开始热闹。',
} as const;

export type FilmID = keyof typeof films;
export const filmIDs = Object.keys(films) as FilmID[];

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
 * What everybody at the agency may watch, the latest first: film, class, labels, folder, title. The
 * lists have their boundaries here: classes, labels and folders with 45, 5, 4 and no films, and 21
 * titles with "攻略".
 */
export const published = `
maldives 航空 目的地,蜜月 新人训练营 马尔代夫航线攻略：转机怎么接水上飞机
kansai 航空 目的地 新人训练营 大阪直飞：关西机场落地三十分钟
coast 航空 目的地,亲子 新人训练营 三亚航线攻略：带孩子选哪个时刻
europe 航空 目的地 新人训练营 巴黎航线攻略：早到的行李寄存在哪
yunnan 航空 目的地 新人训练营 丽江机场进古城的三种走法
aurora 航空 目的地,淡季特惠 新人训练营 雷克雅未克航线攻略：冬天转机留多久
cities 航空 目的地 新人训练营 新加坡过境一晚，不出机场也好玩
desert 航空 目的地 新人训练营 敦煌航线攻略：旺季加班机怎么抢
rivers 航空 目的地 新人训练营 桂林两江机场到阳朔，一站讲清
alps 航空 目的地 新人训练营 苏黎世航线攻略：落地直接坐火车
kansai 航空 目的地 新人训练营 东京成田还是羽田，三句话说给客户听
maldives 航空 目的地,蜜月 海岛专题 巴厘岛航线攻略：落地签排队避开两个钟点
cities 航空 目的地 新人训练营 首尔航线攻略：仁川到市区
europe 航空 目的地 新人训练营 伦敦航线攻略：五个机场别订错
coast 航空 目的地,亲子 新人训练营 厦门高崎机场：到鼓浪屿赶末班船
desert 航空 目的地 新人训练营 迪拜航线攻略：凌晨转机去哪歇
yunnan 航空 目的地 新人训练营 拉萨航线攻略：先到林芝再上高原
rivers 航空 目的地 新人训练营 杭州萧山机场到西湖，拖着箱子怎么走
aurora 航空 目的地 新人训练营 哈尔滨航线攻略：大雪天的改签
alps 航空 目的地 新人训练营 日内瓦和苏黎世，进出哪个更省
cities 航空 目的地 新人训练营 吉隆坡航线攻略：两座航站楼
europe 航空 目的地 新人训练营 罗马航线攻略：赶上教堂早场
desert 航空 目的地 新人训练营 开罗转机：落地签和换钱一次办完
kansai 航空 目的地,淡季特惠 新人训练营 冬天的关西：票价最低的三个星期
maldives 航空 目的地,淡季特惠 海岛专题 普吉岛航线攻略：雨季也能飞
coast 航空 目的地 新人训练营 冲绳还是三亚，按飞行时间挑
yunnan 航空 目的地 新人训练营 昆明转机去大理，行李直挂怎么办
rivers 航空 目的地 新人训练营 成都双机场：天府还是双流
europe 航空 目的地 新人训练营 伊斯坦布尔转机送一日游
alps 航空 目的地 新人训练营 慕尼黑进、苏黎世出的开口票
cities 航空 目的地 新人训练营 香港机场快线和行李预办
aurora 航空 目的地 新人训练营 北欧联程攻略：一张票飞三座城
desert 航空 目的地 新人训练营 洛杉矶航线攻略：入境单独排队
kansai 航空 目的地 新人训练营 名古屋小机场，下机十五分钟上电车
maldives 航空 目的地 新人训练营 悉尼航线攻略：时差和防晒
coast 航空 目的地 新人训练营 青岛胶东机场，看海先去哪一边
yunnan 航空 目的地 新人训练营 香格里拉航班为什么总在上午
rivers 航空 目的地 新人训练营 张家界航线攻略：阴天值不值得飞
europe 航空 目的地 新人训练营 马德里夜航，靠窗能看见什么
cities 航空 目的地 新人训练营 曼谷双机场攻略：别跑错
alps 航空 目的地 新人训练营 滑雪板托运，各家航司差多少
aurora 航空 目的地 新人训练营 漠河支线航班，一周只有四班
desert 航空 目的地 新人训练营 银川机场到沙坡头的直通车
kansai 航空 目的地 新人训练营 札幌新千岁机场攻略：逛吃两小时
coast 航空 目的地 新人训练营 北海机场到涠洲岛码头
maldives 酒店 亲子,淡季特惠 海岛专题 沙屋还是水屋，带孩子这样选
coast 酒店 亲子 海岛专题 亚龙湾四家酒店的儿童乐园
alps 酒店 蜜月 - 雪山脚下看得见湖的房间
cities 酒店 服务技巧 新人训练营 高楼层、连通房、延迟退房怎么谈
yunnan 酒店 蜜月 - 古城客栈要提前问的五件事
kansai 签证 服务技巧 签证与出入境 日本单次签证材料一次收齐
europe 签证 服务技巧 签证与出入境 申根签证先递哪个国家
cities 签证 服务技巧 签证与出入境 过境免签的二十四小时怎么算
desert 签证 - 签证与出入境 埃及落地签现场填写示范
aurora 保险 服务技巧 - 冰上项目的意外险看哪一条
alps 欧铁 - - 瑞士通票和半价卡，五天行程算给你看
coast 租车 亲子 海岛专题 环岛自驾：儿童座椅和还车油量
kansai 其它 服务技巧 新人训练营 京都奈良两日精华`
  .trim()
  .split('\n');
