/** Provinces, their cities, and the districts of these; some cities have none. */
const areas: Record<string, Record<string, string>> = {
  'CNGD 广东': {
    'CNCAN 广州':
      'CNCANTHQ 天河区,CNCANYXQ 越秀区,CNCANHZQ 海珠区,CNCANLWQ 荔湾区,CNCANBYQ 白云区,CNCANPYQ 番禺区',
    'CNSZX 深圳': 'CNSZXNSQ 南山区,CNSZXFTQ 福田区,CNSZXLHQ 罗湖区,CNSZXBAQ 宝安区',
    'CNZUH 珠海': 'CNZUHXZQ 香洲区,CNZUHDMQ 斗门区',
    'CNDGMT 东莞': '',
  },
  'CNBJ 北京市': {
    'CNBJS 北京': 'CNBJSCYQ 朝阳区,CNBJSHDQ 海淀区,CNBJSDCQ 东城区,CNBJSXCQ 西城区',
  },
  'CNSH 上海': {
    'CNSHA 上海': 'CNSHAPDX 浦东新区,CNSHAHPQ 黄浦区,CNSHAXHQ 徐汇区,CNSHAJAQ 静安区',
  },
  'CNZJ 浙江': {
    'CNHGH 杭州': 'CNHGHSCQ 上城区,CNHGHXHQ 西湖区,CNHGHYHQ 余杭区',
    'CNYIW 义乌': '',
  },
  'CNSC 四川': { 'CNCTU 成都': 'CNCTUJJQ 锦江区,CNCTUWHQ 武侯区,CNCTUQYQ 青羊区' },
  'CNJX 江西': { 'CNKHN 南昌': 'CNKHNDHQ 东湖区,CNKHNJXX 进贤县' },
};

const place = (text: string) => {
  const [value = '', label = ''] = text.split(' ');
  return { value, label };
};

/** The static list of provinces, cities and districts. */
export const areaList = Object.entries(areas).map(([province, cities]) => ({
  ...place(province),
  children: Object.entries(cities).map(([city, districts]) => ({
    ...place(city),
    children: districts.split(',').filter(Boolean).map(place),
  })),
}));

/** An address names its city and district by their codes alone. */
export function findArea(CityCode: string, DistrictCode = '') {
  for (const province of areaList) {
    const city = province.children.find(({ value }) => value === CityCode);
    const district = city?.children.find(({ value }) => value === DistrictCode);
    if (city && (district || !DistrictCode)) {
      return {
        ProvinceCode: province.value,
        ProvinceName: province.label,
        CityCode,
        CityName: city.label,
        DistrictCode,
        DistrictName: district?.label ?? '',
      };
    }
  }
  return undefined;
}
