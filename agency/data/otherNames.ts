/*
 * Parses a text table once into a map from IATA codes to further names, and gives a city without a
 * row an empty list.
 */
import type { City } from './cities';

/** What people also call a city, or fly there for, by its IATA code. */
const table = `
HRB Harbin
HET Hohhot 呼市
URC Urumqi
LXA Lhasa 西藏 Tibet
KHG Kashgar
HLD 海拉尔 Hailar
SWA 汕头 潮州 潮汕 Shantou
JGS 井冈山
WDS 武当山
JJN 晋江
WUX 苏州
LUM 德宏
NLH 泸沽湖
YIN 伊犁
SYM 思茅
HKG 九龙
MFM Macao
SPK 北海道 Hokkaido
OSA 京都 Kyoto
OKA 琉球
CJU 济州
SEL 汉城
SGN 西贡 Saigon
CXR 金兰
DAD 会安
TWU 仙本那
DPS 峇里岛 Denpasar 登巴萨
BKI 沙巴 Sabah
RGN Rangoon
BOM Bombay
DEL 德里
MAA Madras
CCU Calcutta
HNL 夏威夷 Hawaii 火奴鲁鲁
SFO 三藩市
PPT 塔希提
VVO 符拉迪沃斯托克
KHV 伯力
IEV Kiev
SVQ Sevilla
RAK Marrakech
MAN 曼城
NAV 卡帕多奇亚 Cappadocia 格雷梅
`;

/**
 * A single space parts the columns, so no name can contain one: LXA gets Lhasa, 西藏 and Tibet.
 */
const names = new Map(
  table
    .trim()
    .split('\n')
    .map((line) => line.split(' '))
    .map(([code, ...others]) => [code, others]),
);

export const otherNames = ({ IATACode }: City) => names.get(IATACode) ?? [];
