/** The provinces in the order in which people choose them, with the letters of their codes. */
export const provinceCodes = `
ZJ 浙江; BJ 北京市; SH 上海; GD 广东; JS 江苏; SD 山东; FJ 福建; SC 四川; CQ 重庆; TJ 天津; HB 河北; HU 湖北; HN 湖南; HA 河南
AH 安徽; SX 山西; SN 陕西; LN 辽宁; JL 吉林; HL 黑龙江; NM 内蒙古; GX 广西; GZ 贵州; YN 云南; HI 海南; GS 甘肃; QH 青海
NX 宁夏; XJ 新疆; XZ 西藏; HK 香港; MO 澳门; TW 台湾; JX 江西`;

/** Codes that the rules would make otherwise. */
export const cityCodes = 'JHMT 金华; NAQ 那曲';
export const districtCodes = 'LNB 路南区';

/** Cities that stand beside the one they belong to: 义乌 is better known than 金华. */
export const citiesOfTheirOwn = '义乌市';

/** Zones that stand in addresses as districts do. */
export const zonesToLiveIn = ['苏州工业园区', '兰州新区', '雄关区', '长城区', '镜铁区'];

/** The last city of the last province closes the table. */
export const lastCity = '南昌';

/** Where the cities and regions lie that the lists of towns know under another name. */
export const regionPositions = `
泰安 36.19 117.12; 新乡 35.30 113.92; 盘锦 41.12 122.07; 天门 30.66 113.17; 宣城 30.94 118.76; 延边 42.91 129.51; 兴安 46.08 122.04
红河 23.36 103.38; 三沙 16.83 112.33; 屯昌 19.35 110.10; 白沙 19.22 109.45; 陵水 18.51 110.04; 甘南 35.00 102.91; 海北 36.95 100.90
黄南 35.52 102.02; 海南 36.29 100.62; 海西 37.37 97.37; 双河 44.84 82.35; 昆玉 37.21 79.29; 新星 42.80 93.75; 白杨 46.50 83.60
凉山 27.88 102.27; 锡林郭勒 43.93 116.05; 阿拉善 38.85 105.73; 黔西南 25.09 104.90; 黔东南 26.58 107.98; 黔南 26.25 107.52
楚雄 25.04 101.55; 德宏 24.43 98.59; 怒江 25.82 98.85; 迪庆 27.82 99.70; 博尔塔拉 44.91 82.07; 巴音郭楞 41.76 86.15
五家渠 44.17 87.54; 铁门关 41.86 85.50; 可克达拉 43.94 80.99; 胡杨河 44.69 84.83; 大兴安岭 50.42 124.12`;
