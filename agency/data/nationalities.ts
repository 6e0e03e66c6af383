/**
 * Builds the list of nationalities once, when the module loads: each two-letter region code gets a
 * Chinese and an English name. The names come from the platform's Intl.DisplayNames, except for
 * the codes in this table, which go first.
 */
const own: Record<string, [string, string]> = {
  HK: ['中国香港', 'Hong Kong, China'],
  MO: ['中国澳门', 'Macao, China'],
  TW: ['中国台湾', 'Taiwan, China'],
};

/** Those asked for most, then the others by their codes. */
const codes =
  'CN HK MO TW US GB JP KR SG MY TH AU CA FR DE AD AE AF AG AL AM AO AR AT AZ BA BB BD BE BF BG BH ' +
  'BI BJ BN BO BR BS BT BW BY BZ CD CF CG CH CI CL CM CO CR CU CV CY CZ DJ DK DM DO DZ EC EE EG ER ' +
  'ES ET FI FJ FM GA GD GE GH GM GN GQ GR GT GW GY HN HR HT HU ID IE IL IN IQ IR IS IT JM JO KE KG ' +
  'KH KI KM KN KP KW KZ LA LB LC LI LK LR LS LT LU LV LY MA MC MD ME MG MH MK ML MM MN MR MT MU MV ' +
  'MW MX MZ NA NE NG NI NL NO NP NR NZ OM PA PE PG PH PK PL PS PT PW PY QA RO RS RU RW SA SB SC SD ' +
  'SE SI SK SL SM SN SO SR SS ST SV SY SZ TD TG TJ TL TM TN TO TR TT TV TZ UA UG UY UZ VA VC VE VN ' +
  'VU WS YE ZA ZM ZW';

const chinese = new Intl.DisplayNames('zh-CN', { type: 'region' });
const english = new Intl.DisplayNames('en', { type: 'region' });

/**
 * The list keeps the order of the codes. HK takes 中国香港 from the table, while US has no entry there
 * and is looked up in both languages.
 */
export const nationalities = codes.split(' ').map((Code) => ({
  Code,
  CName: own[Code]?.[0] ?? chinese.of(Code)!,
  EName: own[Code]?.[1] ?? english.of(Code)!,
}));
