/*
 * Walks through the booking pages of flights, trains and hotels on a narrow screen, each walk
 * being one call of followFrom. A call gets the page, one of the three sections and one or more
 * pairs of strings, whose order is that of the walk. Within a test the walks run one after the
 * other on the same page. The two tests about orders sign in before their first walk; the others
 * go without.
 */
import { startSignedIn, test } from './app';
import { followFrom } from './everybody';

// Where controls stand closest to each other.
test.use({ viewport: { width: 360, height: 780 } });

test('flights and their fares are there for everybody', async ({ page }) => {
  await followFrom(page, 'flights', ['LegacyHomePage', '精准推荐'], ['查询历史', '暂无搜索记录']);
  await followFrom(page, 'flights', ['航班卡片', '航班无可订座位']);
  await followFrom(page, 'flights', ['DomesticFlightListPage', '起'], ['筛选', '清空已选']);
  await followFrom(page, 'flights', ['舱位', '在航班列表里'], ['国内', '任性，继续预订']);
});

test('flights abroad and what goes with them are there for everybody', async ({ page }) => {
  await followFrom(page, 'flights', ['国际航段', '前一天抵达；不可点'], ['产品详情', '安全指南']);
  // The pairs hang together: 确定 ends the first and begins the second, 上网 ends the fourth and
  // begins the fifth. Moving or removing one of them takes away what the next one starts from.
  await followFrom(
    page,
    'flights',
    ['IntlFlightListPage', '确定'],
    ['确定', '系统推荐的最佳选择航班'],
    ['含税', '全程含税价'],
    ['共享', '上网'],
    ['上网', '请选择 回程'],
  );
  await followFrom(page, 'flights', ['CabinSelectPage', '经济舱 特惠']);
  await followFrom(page, 'flights', ['ProductRecommendationPage', '退订说明']);
});

test('trains and what is left on them are there for everybody', async ({ page }) => {
  await followFrom(page, 'trains', ['TrainHomePage', '搜索'], ['高铁动车', '普通列车']);
  await followFrom(page, 'trains', ['车次', '示例清单']);
  await followFrom(page, 'trains', ['因公与多程', '多程'], ['多程', '添加航段']);
  await followFrom(page, 'trains', ['TrainListPage', '起'], ['筛选', '清空已选']);
  await followFrom(page, 'trains', ['TrainDetailPage', '二等座']);
});

test('orders of trains are there for everybody', async ({ page }) => {
  // The three walks below share the page that is signed in here, so this has to come before the
  // first of them.
  await startSignedIn(page);
  await followFrom(page, 'trains', ['订单', '选座：商务座']);
  await followFrom(page, 'trains', ['TrainOrderFillPage', '选择座位'], ['退改签', '确定']);
  await followFrom(page, 'trains', ['TrainChangeReturnPage', '确定']);
});

test('hotels and who sleeps there are there for everybody', async ({ page }) => {
  await followFrom(page, 'hotels', ['HotelSearchPage', '搜索'], ['搜索历史', '暂无搜索记录']);
  // Begins with the same pair as the walk above, because the search history and the guests of a
  // room are two branches of one page.
  await followFrom(page, 'hotels', ['HotelSearchPage', '搜索'], ['每间入住', '确定']);
  await followFrom(page, 'hotels', ['HotelListPage', '起'], ['筛选', '清空已选']);
  await followFrom(page, 'hotels', ['酒店列表', '违背差旅政策 ›']);
});

test('orders of rooms are there for everybody', async ({ page }) => {
  await startSignedIn(page);
  await followFrom(
    page,
    'hotels',
    ['HotelOrderFillPage', '选择旅客'],
    ['发票', '发票抬头'],
    ['其他要求', '高层楼/Higher-Floor'],
    ['下一步', '请输入姓名'],
  );
});

test('the rooms of a hotel are there for everybody', async ({ page }) => {
  await followFrom(
    page,
    'hotels',
    ['HotelDetailPage', '预订'],
    ['详情', '房型介绍：'],
    ['返回', '分享'],
    ['酒店简介', '返回'],
  );
});
