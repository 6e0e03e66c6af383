/*
 * Checks the lookup tables through their loaders, so that a broken import shows up as well as a
 * changed record. City records are taken apart again, by ^ into places and by | into fields, while
 * airlines and regions are compared as objects. Most tests look for known rows; the last also goes
 * through all region rows.
 */
import { loadAirData, loadCityTable, loadRegionTable } from '.';

const records = async (type: 'flight' | 'hotel') =>
  (await loadCityTable(type)).cities.split('^').map((record) => record.split('|'));

describe('the tables that readers rely on', () => {
  test.each([
    ['flight', 'SG|新加坡|DN|东南亚|SGSIN|新加坡|Singapore|SIN|0'],
    ['flight', 'CN|中国|DN|东南亚|CNBJS|北京|BEIJING|BJS|1'],
    ['flight', 'CN|中国|DN|东南亚|CNHKG|香港|HONGKONG|HKG|0'],
    ['flight', 'GB|英国|AO|欧洲|GBLOND|伦敦|London|LON|0'],
    ['flight', 'US|美国|BM|北美洲|USBOS|波士顿||BOS|0'],
    ['flight', 'CN|中国|DN|东南亚|CNJYN|揭阳|JIEYANG|SWA|1'],
    ['flight', 'CN|中国|DN|东南亚|CNCKG|重庆|CHONGQING|CKG|1'],
    ['flight', 'NG|尼日利亚|FZ|非洲|NGLOS|拉各斯|Lagos|LOS|0'],
    ['hotel', 'CN|中国|DN|东南亚|CNNAQ|那曲|NAQU||1'],
  ] as const)('%s places have %s', async (type, record) => {
    // Fields are compared in order and empty ones count: the row for 那曲 must have an empty field
    // before its final 1.
    expect(await records(type)).toContainEqual(record.split('|'));
  });

  test('an airline without a name has none', async () => {
    const { AirDataList } = (await loadAirData()).NewDataSet;
    expect(AirDataList.find(({ carriercode }) => carriercode === 'CA')).toEqual({
      carriercode: 'CA',
      airwayname: '中国国际航空',
      shortname: '国航',
      englishname: 'AIR CHINA',
      country: '中国',
    });
    // This airline has neither an English name nor a country, and a field left as an empty string
    // would fail here.
    expect(AirDataList.at(-1)).toEqual({
      carriercode: 'GX',
      airwayname: '北部湾航空',
      shortname: '北部湾',
    });
  });

  test('regions: the first row, a city without districts, the last row', async () => {
    const { Area } = await loadRegionTable();
    expect(Area[0]).toEqual({
      ProvinceCode: 'CNZJ',
      ProvinceName: '浙江',
      CityCode: 'CNHGH',
      CityName: '杭州',
      DistrictCode: 'CNHGHSCQ',
      DistrictName: '上城区',
    });
    expect(Area).toContainEqual({
      ProvinceCode: 'CNZJ',
      ProvinceName: '浙江',
      CityCode: 'CNYIW',
      CityName: '义乌',
    });
    expect(Area).toContainEqual(expect.objectContaining({ DistrictCode: 'CNTSMTLNB' }));
    expect(Area.at(-1)).toMatchObject({ CityCode: 'CNKHN', DistrictName: '进贤县' });
  });

  test.each([
    ['潍坊', '山东'],
    ['池州', '安徽'],
    ['邢台', '河北'],
    ['株洲', '湖南'],
    ['刑台', undefined],
    ['株州', undefined],
  ])('%s is a city of %s alone', async (city, province) => {
    const { Area } = await loadRegionTable();
    // A city has a row for each of its districts, so its province can occur many times; the set
    // reduces it to one. The misspelt names must match no row and give an empty list.
    const provinces = Area.filter((row) => row.CityName === city).map((row) => row.ProvinceName);
    expect([...new Set(provinces)]).toEqual(province ? [province] : []);
  });

  test('a district belongs to the city of its code', async () => {
    const { Area } = await loadRegionTable();
    expect(Area.find((row) => row.DistrictName === '常山县')?.CityName).toBe('衢州');
    // Collects the rows that break the rule, so a failure shows them. CNHGHSCQ passes because it
    // starts with CNHGH; a row without a district falls back to its city code and passes too.
    expect(
      Area.filter((row) => !(row.DistrictCode ?? row.CityCode).startsWith(row.CityCode)),
    ).toEqual([]);
  });
});
