const areas: Record<string, Record<string, string>> = {
  '110000 北京市': { '110100 北京市': '110101 东城区,110102 西城区,110105 朝阳区,110108 海淀区' },
  '310000 上海市': { '310100 上海市': '310101 黄浦区,310104 徐汇区,310115 浦东新区' },
  '440000 广东省': {
    '440100 广州市': '440103 荔湾区,440104 越秀区,440105 海珠区,440106 天河区',
    '440300 深圳市': '440303 罗湖区,440304 福田区,440305 南山区',
    '441900 东莞市': '',
  },
};

const place = (text: string) => ({ value: text.slice(0, 6), label: text.slice(7) });

/** The static list of provinces, cities and districts. */
export const areaList = Object.entries(areas).map(([province, cities]) => ({
  ...place(province),
  children: Object.entries(cities).map(([city, districts]) => ({
    ...place(city),
    children: districts.split(',').filter(Boolean).map(place),
  })),
}));
